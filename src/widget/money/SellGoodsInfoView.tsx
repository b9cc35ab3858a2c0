import { StyleSheet, View } from 'react-native';

import { yuan } from '@/core/money';
import { SelectableText } from '../SelectableText';
import { Colors, TextStyles } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';

interface SellGoodsInfo {
  shopName?: string;
  cardName?: string;
  timeBucket?: string;
  /** In fen. */
  price?: number;
  /** The price is in points instead. */
  isPoints?: boolean;
  placeDelivery?: string;
  is_need_logistics?: boolean;
  product_description?: string;
}

/** The top of the page of a card that is on sale. */
export function SellGoodsInfoView(info: SellGoodsInfo) {
  const { shopName, cardName, timeBucket, price = 0 } = info;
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
      <View style={[styles.block, styles.apart]}>
        <SelectableText style={TextStyles.heading}>产品简介</SelectableText>
        <ZSplitLine />
        <ZText style={TextStyles.detail}>{info.product_description}</ZText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 36, paddingVertical: 20, backgroundColor: Colors.brandTint },
  card: { padding: 16, rowGap: 8, borderRadius: 12, backgroundColor: Colors.surface },
  cardName: { height: 60, justifyContent: 'center' },
  large: { ...TextStyles.heading, fontSize: 22, textAlign: 'center' },
  block: { padding: 15, rowGap: 10, backgroundColor: Colors.surface },
  apart: { marginTop: 10 },
  offer: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  names: { flex: 1, rowGap: 4 },
  price: { ...TextStyles.price, fontSize: 24 },
});
