/*
 * Lays a small labelled image over an Avatar: the badge's own props are split off, and all others
 * go on to the Avatar unchanged.
 */
import type { ComponentProps } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { Avatar } from '@/widget/people/Avatar';

interface CornerIconImageProps extends ComponentProps<typeof Avatar> {
  cornerIconSource: ImageSourcePropType;
  /** What the badge says. */
  cornerLabel: string;
  styleIcon: StyleProp<ImageStyle>;
}

/** A head picture with a badge in its upper right corner. */
export function CornerIconImage(props: CornerIconImageProps) {
  const { cornerIconSource, cornerLabel, styleIcon, ...picture } = props;
  return (
    <View>
      <Avatar {...picture} />
      <Image
        source={cornerIconSource}
        accessibilityLabel={cornerLabel}
        style={[styles.corner, styleIcon]}
      />
    </View>
  );
}

/**
 * Out of the flow, the badge adds nothing to the size of the View; styleIcon is applied after this
 * and can override it.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, right: 0 } });
