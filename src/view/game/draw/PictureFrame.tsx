import type { ReactNode } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { gamePicture } from '../pictures';

/** The pictures at the left, in the middle and at the right. */
type Strip = readonly [string, string, string];

interface PictureFrameProps {
  top?: Strip;
  middle: Strip;
  bottom: Strip;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const Tile = ({ name, style }: { name: string; style: StyleProp<ImageStyle> }) => (
  <Image source={gamePicture(name)} resizeMode="stretch" style={style} />
);

const Band = ({ of: [left, middle, right], children }: { of: Strip; children?: ReactNode }) => (
  <View style={styles.band}>
    <Tile name={left} style={styles.edge} />
    <View style={styles.inside}>
      <Tile name={middle} style={StyleSheet.absoluteFill} />
      {children}
    </View>
    <Tile name={right} style={styles.edge} />
  </View>
);

/** A frame of pictures that grows with what it holds. */
export const PictureFrame = ({ top, middle, bottom, style, children }: PictureFrameProps) => (
  <View style={style}>
    {top ? <Band of={top} /> : null}
    <Band of={middle}>{children}</Band>
    <Band of={bottom} />
  </View>
);

// The pictures overlap by a point, so that no seam shows between them.
const styles = StyleSheet.create({
  band: { minHeight: 24, marginTop: -1, flexDirection: 'row' },
  edge: { width: 24 },
  inside: { flex: 1, marginHorizontal: -1, alignItems: 'center' },
});
