import { useMemo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { encode } from 'uqr';

interface QRCodeProps {
  value: string;
  size?: number;
  /** What a scan of the code leads to, for people who cannot see it. */
  label?: string;
}

/** A text as a QR code, black on white. */
export function QRCode({ value, size = 200, label = '二维码' }: QRCodeProps) {
  const { outline, width } = useMemo(() => draw(value), [value]);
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

/** All dark modules as one path. They overlap a little, or thin lines would show between them. */
function draw(value: string) {
  const { data, size: width } = encode(value);
  const outline = data
    .flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1.05v1.05h-1.05z` : '')))
    .join('');
  return { outline, width };
}
