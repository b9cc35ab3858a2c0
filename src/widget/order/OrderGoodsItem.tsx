/*
 * Lays out a picture or tile, the goods' texts and a price in a row. The props that the component
 * doesn't take out by name go on to `ProductImageItem`, and the same content is wrapped in a plain
 * view or a pressable one, depending on `onPress`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { shortYuan } from '@/core/money';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { ProductImageItem } from './ProductImageItem';

export interface OrderGoodsItemProps {
  imageUrl?: string;
  imageTitle?: string;
  imageContext?: string;
  /**
   * Each entry starts a new line of the same text: two titles stand one above the other.
   */
  goodsTitle?: string[];
  goodsContext?: string[];
  /** Without it neither price nor count is shown. */
  unitPrice?: number;
  /**
   * A count of 0 is left out like a missing one, and a price of 0 hides both.
   */
  count?: number;
  /** The whole line takes the press. */
  onPress?: () => void;
}

/** The goods of an order in one line. `goodsProps` makes its properties from a record. */
export function OrderGoodsItem(props: OrderGoodsItemProps) {
  // `onPress` is taken out here so that it doesn't reach the picture, which would otherwise become
  // a second button inside the line.
  const { goodsTitle = [], goodsContext = [], unitPrice, count, onPress, ...image } = props;
  const content = (
    <>
      <ProductImageItem {...image} />
      <View style={styles.texts}>
        {goodsTitle.length > 0 ? <ZText style={styles.title}>{goodsTitle.join('\n')}</ZText> : null}
        {goodsContext.length > 0 ? (
          <ZText style={styles.context}>{goodsContext.join('\n')}</ZText>
        ) : null}
      </View>
      {unitPrice ? (
        <View style={styles.price}>
          <ZText style={styles.title}>￥{shortYuan(unitPrice)}</ZText>
          {count ? <ZText style={styles.context}>{` X${count}`}</ZText> : null}
        </View>
      ) : null}
    </>
  );
  if (!onPress) return <View style={styles.line}>{content}</View>;
  return (
    <Pressable role="button" style={styles.line} onPress={() => onPress()}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: {
    paddingHorizontal: 15,
    paddingVertical: 12,
    flexDirection: 'row',
    columnGap: 12,
    backgroundColor: Colors.surface,
  },
  texts: { flex: 1, rowGap: 4 },
  title: { ...TextStyles.body, lineHeight: 21 },
  context: { ...TextStyles.note, lineHeight: 18 },
  price: { alignItems: 'flex-end', rowGap: 4 },
});
