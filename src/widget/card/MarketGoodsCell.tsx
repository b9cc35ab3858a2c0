/*
 * Shows one market listing as a row: its picture, a name of up to two lines, then seller and
 * price. A listing without a picture gets the one that `kindPicture` has for its card type. A
 * press passes on what the list has loaded already, so nothing is fetched here.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageUrl } from '@/service/ImageUrl';
import type { MarketsGoodsList } from '@/service/ServiceMarket';
import { Picture } from '../picture/Picture';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { kindPicture } from './cardPicture';

/** Something on sale on the market; it leads to its page. */
export function MarketGoodsCell({ data }: { data: MarketsGoodsList }) {
  const { good_image, goods_name } = data;
  // `goodImage` is the bare field, not the address built for the row, so it stays empty when the
  // row shows the picture of the kind.
  const open = () =>
    NavigationService.gotoOrvaneCardDetail({
      id: data.store_id,
      title: goods_name,
      timeBucket: data.time_bucket,
      goodImage: good_image,
      showBotton: true,
    });
  return (
    <Pressable role="button" style={styles.row} onPress={open}>
      <Picture
        uri={good_image ? ImageUrl.getStoreImage(good_image) : kindPicture(data.card_type)}
        size={100}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <ZText numberOfLines={2} style={styles.name}>
          {goods_name}
        </ZText>
        <View style={styles.offer}>
          <ZText numberOfLines={1} style={styles.seller}>
            {data.shop_name}
          </ZText>
          <ZText style={styles.price}>{shortYuan(data.good_price)}￥</ZText>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The height of 120 less 10 of padding above and below leaves just the 100 of the picture, so
 * these numbers change together.
 */
const styles = StyleSheet.create({
  row: {
    height: 120,
    paddingVertical: 10,
    paddingHorizontal: 15,
    flexDirection: 'row',
    columnGap: 12,
    backgroundColor: Colors.surface,
  },
  picture: { backgroundColor: Colors.brand },
  texts: { flex: 1, paddingVertical: 2, justifyContent: 'space-between' },
  name: { fontSize: 22, lineHeight: 28 },
  offer: { flexDirection: 'row', alignItems: 'baseline', columnGap: 10 },
  seller: { ...TextStyles.detail, flex: 1 },
  price: { ...TextStyles.price, fontSize: 18 },
});
