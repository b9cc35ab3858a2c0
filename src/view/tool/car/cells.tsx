/*
 * Two small cells for the car pages: a bordered tag with a count in brackets, and a picture with a
 * caption beneath. Both put the caller's styles after their own, so a caller can override single
 * values and keep the rest.
 */
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { ImageButton } from '@/widget/ImageButton';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface TagCountCellProps {
  text: string;
  /** How often it was given. */
  label: string;
  textStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/**
 * The brackets are added here, so a label of "55" is shown as "(55)" and callers pass the bare
 * count.
 */
export const TagCountCell = ({ text, label, textStyle, labelStyle }: TagCountCellProps) => (
  <View style={styles.tag}>
    <ZText style={[styles.tagText, textStyle]}>{text}</ZText>
    <ZText style={[styles.tagText, labelStyle]}>({label})</ZText>
  </View>
);

interface IconTextCellProps {
  text: string;
  image: ImageSourcePropType;
  imgStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
  dlBoxStyle?: StyleProp<ViewStyle>;
}

/**
 * By default the tile is 60 high and the picture 40, leaving 20 for caption and gaps. Whoever
 * enlarges the picture through `imgStyle` should enlarge the tile through `dlBoxStyle` as well.
 */
export const IconTextCell = (props: IconTextCellProps) => (
  <View style={[styles.tile, props.dlBoxStyle]}>
    <ImageButton label="" source={props.image} style={[styles.icon, props.imgStyle]} />
    <ZText style={[styles.tileText, props.textStyle]}>{props.text}</ZText>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    width: 90,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.disabled,
  },
  tagText: { fontSize: 13, color: Colors.muted },
  tile: { width: 42, height: 60, alignItems: 'center', justifyContent: 'space-evenly' },
  icon: { width: 40, height: 40 },
  tileText: { color: Colors.success },
});
