import {
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { ImageButton } from '@/widget/ImageButton';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface Impression {
  title: string;
  count: string;
}

interface Styled {
  style?: StyleProp<ViewStyle>;
}

/** What people say of goods, and how many do. */
export const ImpressionLabel = ({ title, count, style }: Impression & Styled) => (
  <View style={[styles.row, style]}>
    <ZText style={styles.title}>{title}</ZText>
    <ZText numberOfLines={1} style={TextStyles.note}>
      {count}
    </ZText>
  </View>
);

/** One that can be chosen. */
export const ImpressionCell = (props: Styled & { data: Impression; onPress: () => void }) => (
  <Pressable role="button" style={[styles.cell, props.style]} onPress={props.onPress}>
    <ImpressionLabel {...props.data} />
  </Pressable>
);

interface RecommendLabelProps {
  picture: ImageSourcePropType;
  title: string;
  recommend: string;
  onPress: () => void;
}

/** A small button, and beside it how many recommend something. */
export const RecommendLabel = ({ picture, title, recommend, onPress }: RecommendLabelProps) => (
  <View style={styles.row}>
    <ImageButton source={picture} label={title} style={styles.button} onPress={onPress} />
    <ImpressionLabel title={title} count={recommend} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  title: { fontSize: 13 },
  cell: { alignItems: 'center', justifyContent: 'center' },
  button: { width: 20, height: 20 },
});
