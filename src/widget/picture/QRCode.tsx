import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { encode } from 'uqr';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';

interface QRCodeProps {
  value: string;
  size?: number;
  /** What a scan of the code leads to, for people who cannot see it. */
  label?: string;
}

/** A text as a QR code, black on white. No text, or one too long for any code, is told in words. */
export function QRCode({ value, size = 200, label = '二维码' }: QRCodeProps) {
  const code = useMemo(() => draw(value), [value]);
  if (!code) {
    return (
      <View style={[styles.missing, { width: size, height: size }]}>
        <ZText style={styles.reason}>{value ? '内容过长，无法生成二维码' : '暂无二维码'}</ZText>
      </View>
    );
  }
  const { outline, width } = code;
  return (
    <Svg
      role="img"
      accessibilityLabel={label}
      width={size}
      height={size}
      viewBox={`0 0 ${width} ${width}`}
      style={{ backgroundColor: '#fff' }}
    >
      <Path d={outline} fill="#000" />
    </Svg>
  );
}

/** The bytes that the largest code holds. */
const capacity = 2953;

/** All dark modules as one path. They overlap a little, or thin lines would show between them. */
function draw(value: string) {
  if (!value || new TextEncoder().encode(value).length > capacity) return undefined;
  const { data, size: width } = encode(value);
  const outline = data
    .flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1.05v1.05h-1.05z` : '')))
    .join('');
  return { outline, width };
}

const styles = StyleSheet.create({
  missing: { padding: 8, justifyContent: 'center', backgroundColor: Colors.ground },
  reason: { ...TextStyles.detail, textAlign: 'center' },
});
