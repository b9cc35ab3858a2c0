/*
 * Shows short opinions of goods with their counts, as plain labels, as a radio group or beside a
 * small picture button. One label component draws the words in all of these, so a change to it
 * reaches each form. The choice keeps no state: a press hands an id upward, and the mark moves
 * only when the caller passes rows with a different `isChosen`.
 */
import {
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import type { CommodityImpression } from '@/service/BargainRecommendApi';
import { ImageButton } from '@/widget/ImageButton';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * The count is text and is drawn as it comes, held to one line.
 */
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

interface ImpressionCellProps extends Styled {
  data: CommodityImpression;
  onPress: () => void;
}

/** One that can be chosen. */
const ImpressionCell = ({ data, style, onPress }: ImpressionCellProps) => (
  <Pressable
    role="radio"
    aria-checked={data.isChosen}
    style={[styles.cell, style]}
    onPress={onPress}
  >
    <ThumbRoom />
    <ImpressionLabel title={data.title} count={data.count} />
  </Pressable>
);

/**
 * `of` holds the rows in display order. Their ids serve as React keys, so they must differ.
 */
interface ImpressionChoiceProps {
  of: CommodityImpression[];
  onChoose: (id: string) => void;
}

/**
 * An empty list draws nothing, not even an empty radio group. `styles.chosen` stands after `pill`
 * because the later style wins: it replaces the border colour and adds a tint, while the height
 * and the radius stay.
 */
export const ImpressionChoice = ({ of, onChoose }: ImpressionChoiceProps) =>
  of.length === 0 ? null : (
    <View role="radiogroup" style={styles.choice}>
      {of.map((data) => (
        <ImpressionCell
          key={data.id}
          data={data}
          style={[pill, data.isChosen && styles.chosen]}
          onPress={() => onChoose(data.id)}
        />
      ))}
    </View>
  );

/**
 * `title` is used twice, as the button's label and as the visible words. Only the button takes the
 * press, not the text beside it.
 */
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

/** The frame around a few small words. */
export const pill = {
  height: 28,
  paddingHorizontal: 10,
  borderWidth: 1,
  borderRadius: 14,
  borderColor: Colors.line,
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  title: { fontSize: 13 },
  cell: { alignItems: 'center', justifyContent: 'center' },
  choice: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 16 },
  chosen: { borderColor: Colors.brand, backgroundColor: Colors.brandTint },
  button: { width: 20, height: 20 },
});
