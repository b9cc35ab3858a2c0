import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { code128 } from '@/core/code128';
import { SelectableText } from '../SelectableText';

interface BarcodeProps {
  /** Letters, digits and signs of a plain keyboard. */
  value: string;
  height: number;
  /** The width of the thinnest bar; less when the code would not fit. */
  barWidth: number;
}

/** A text as a Code 128 barcode, with the text below. */
export function Barcode({ value, height, barWidth }: BarcodeProps) {
  const { outline, width } = useMemo(() => draw(value), [value]);
  return (
    <View style={styles.code}>
      <Svg
        role="img"
        accessibilityLabel="条形码"
        viewBox={`0 0 ${width} 1`}
        preserveAspectRatio="none"
        style={{ width: width * barWidth, maxWidth: '100%', height }}
      >
        <Path d={outline} fill="#000" />
      </Svg>
      <SelectableText style={styles.text}>{value}</SelectableText>
    </View>
  );
}

function draw(value: string) {
  let width = 0;
  let outline = '';
  code128(value).forEach((part, at) => {
    if (at % 2 === 0) outline += `M${width} 0h${part}v1h-${part}z`;
    width += part;
  });
  return { outline, width };
}

const styles = StyleSheet.create({
  code: { width: '100%', alignItems: 'center', rowGap: 4 },
  // Else a long number, which has no place to break, runs off the page.
  text: { maxWidth: '100%', textAlign: 'center' },
});
