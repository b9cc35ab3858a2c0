/*
 * Lays a small picture over the corner of an `ImageButton`, which receives every prop except
 * `styleIcon`.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { ImageButton, type ImageButtonProps } from '../ImageButton';

interface CornerMarkImageButtonProps extends ImageButtonProps {
  /**
   * Applied after the mark's own style, so it can override the 20 by 20 size.
   */
  styleIcon?: StyleProp<ImageStyle>;
}

/** A picture to press with a small mark over its lower right corner. */
export const CornerMarkImageButton = ({ styleIcon, ...button }: CornerMarkImageButtonProps) => (
  <View>
    <ImageButton {...button} />
    <View style={styles.corner}>
      <Image
        source={{ uri: `${ImageRoots.CHAT_ICON}ConerMark.png` }}
        accessible={false}
        style={[styles.mark, styleIcon]}
      />
    </View>
  </View>
);

/**
 * The negative offsets push the mark 4 points beyond the corner, and `pointerEvents` lets taps on
 * it reach the button.
 */
const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  mark: { width: 20, height: 20 },
});
