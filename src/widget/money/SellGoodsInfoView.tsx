/*
 * Lays out what is known of a card on sale: a tinted band with a picture-like card, a block with
 * names and price, and a section for the description. It holds no state and reports nothing; what
 * it shows comes straight from its props. Shop and card name appear twice, once in the band and
 * once beside the price.
 */
import { StyleSheet, View } from 'react-native';

import { yuan } from '@/core/money';
import { Section } from '../row/Section';
import { SelectableText } from '../SelectableText';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';

/**
 * Every field may be missing. The view then draws an empty text, a price of 0 or no line at all,
 * depending on the field.
 */
interface SellGoodsInfo {
  shopName?: string;
  cardName?: string;
  timeBucket?: string;
  /** In fen. */
  price?: number;
  /** The price is in points instead. */
  isPoints?: boolean;
  /**
   * Shown only when `is_need_logistics` is set; otherwise the whole line is left out, even if a
   * place is given.
   */
  placeDelivery?: string;
  is_need_logistics?: boolean;
  product_description?: string;
}

/** The top of the page of a card that is on sale. */
export function SellGoodsInfoView(info: SellGoodsInfo) {
  // The default keeps a missing price from reaching the output as "undefined".
  const { shopName, cardName, timeBucket, price = 0 } = info;
  // The unit decides how the price is read: 1250 is "1250积分" as points, unconverted, but "￥12.50"
  // as fen. The heading of the description stays even when there is no text to put under it.
  return (
    <View>
      <View style={styles.band}>
        <View style={styles.card}>
          <SelectableText style={TextStyles.body}>{shopName}</SelectableText>
          <View style={styles.cardName}>
            <SelectableText numberOfLines={1} style={styles.large}>
              {cardName}
            </SelectableText>
          </View>
          <SelectableText style={TextStyles.note}>{timeBucket}</SelectableText>
        </View>
      </View>
      <View style={styles.block}>
        <View style={styles.offer}>
          <View style={styles.names}>
            <SelectableText style={TextStyles.heading}>{shopName}</SelectableText>
            <SelectableText style={TextStyles.body}>{cardName}</SelectableText>
          </View>
          <ZText style={styles.price}>{info.isPoints ? `${price}积分` : `￥${yuan(price)}`}</ZText>
        </View>
        {info.is_need_logistics ? (
          <SelectableText style={TextStyles.detail}>发货地：{info.placeDelivery}</SelectableText>
        ) : null}
      </View>
      <Section>
        <SelectableText style={styles.title}>产品简介</SelectableText>
        {info.product_description ? (
          <ZText style={styles.description}>{info.product_description}</ZText>
        ) : null}
      </Section>
    </View>
  );
}

/**
 * In the band the card name has one line in a fixed height of 60, so its length does not move the
 * rest. Beside the price, `names` takes the width that is left and may wrap.
 */
const styles = StyleSheet.create({
  band: { paddingHorizontal: 36, paddingVertical: 20, backgroundColor: Colors.brandTint },
  card: {
    padding: 16,
    rowGap: 8,
    borderRadius: 12,
    backgroundColor: Colors.surface,
    boxShadow: '0 4px 14px rgba(11, 111, 184, 0.16)',
  },
  cardName: { height: 60, justifyContent: 'center' },
  large: { ...TextStyles.heading, fontSize: 22, textAlign: 'center' },
  block: { padding: 15, rowGap: 10, backgroundColor: Colors.surface },
  title: { ...TextStyles.body, fontWeight: '600', paddingHorizontal: 15, paddingVertical: 12 },
  description: { ...TextStyles.detail, lineHeight: 20, paddingHorizontal: 15, paddingVertical: 12 },
  offer: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  names: { flex: 1, rowGap: 4 },
  price: { ...TextStyles.price, fontSize: 24 },
});
