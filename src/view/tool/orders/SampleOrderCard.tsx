/*
 * Draws a made-up order as a card: shop and status on top, the dish and the total in the middle,
 * buttons and a grey band below. The status given to SampleOrderItem drives the card: it is
 * printed as it stands, picks the buttons from buttonsOf and sets the colour of its own text. The
 * other fields of an item are fixed defaults.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

export class SampleOrderItem {
  restaurantName = '巷口小馆';
  foodName = '招牌牛肉面';
  foodNum = '1';
  foodCountNum = '4';
  foodCountPrice = '87';
  foodImage = `${ImageRoots.EXPLORE_ICON}shareBike.jpg`;

  /**
   * Only a key of buttonsOf is accepted, so the lookup in SampleOrderCard finds a list for each
   * allowed status. The table is declared further down, which is fine because this is a type
   * reference and needs no value at run time.
   */
  constructor(readonly orderStatus: keyof typeof buttonsOf) {}
}

const buttonsOf = {
  订单已完成: ['相似商家', '再来一单'],
  代付款: ['相似商家', '待支付'],
  已完成退款: ['相似商家', '再来一单', '退款详情'],
} as const;

/**
 * Without a picture the card falls back to the address in data.foodImage. That default can read
 * data because data is destructured before it.
 */
interface SampleOrderCardProps {
  data: SampleOrderItem;
  /** In place of the order's own. */
  picture?: ImageSourcePropType;
}

/** The look of an order, with the band below it. Its buttons do nothing. */
export function SampleOrderCard({ data, picture = { uri: data.foodImage } }: SampleOrderCardProps) {
  const { orderStatus } = data;
  // For 已完成退款 this gives three buttons, of which only 退款详情 is filled. For the others the
  // comparison yields false, which a style array ignores.
  const buttons = buttonsOf[orderStatus].map((name) => ({
    name,
    style: [styles.button, name === '退款详情' && styles.filled],
  }));
  // Only 订单已完成 is printed in grey; the other two statuses come out orange. The counts and the
  // price are ready-made strings, not computed from each other, so the card reads ×1 above a total
  // of 4 items for 87.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Image source={picture} accessible={false} style={styles.picture} />
        <ZText style={styles.shop}>{data.restaurantName}</ZText>
        <ZText style={{ color: orderStatus === '订单已完成' ? '#ccc' : '#f80' }}>
          {orderStatus}
        </ZText>
      </View>
      <View style={styles.goods}>
        <View style={styles.line}>
          <ZText style={styles.food}>{data.foodName}</ZText>
          <ZText style={styles.food}>×{data.foodNum}</ZText>
        </View>
        <ZText style={styles.sum}>
          共{data.foodCountNum}件商品,实付￥{data.foodCountPrice}
        </ZText>
      </View>
      <ButtonBar isOnCard buttons={buttons} style={styles.buttons} />
      <Band />
    </View>
  );
}

/**
 * Also stands at the head of the order lists, above the first card.
 */
export const Band = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.surface },
  band: { height: 20, backgroundColor: '#eee' },
  head: {
    height: 50,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
  },
  picture: { width: 40, height: 40, borderRadius: 20 },
  shop: { flex: 1, fontSize: 18, color: '#666' },
  goods: {
    paddingLeft: '16%',
    paddingRight: 15,
    paddingVertical: 12,
    rowGap: 10,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: '#eee',
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  food: { fontSize: 16, color: '#999' },
  sum: { fontSize: 14, textAlign: 'right' },
  buttons: { columnGap: 20 },
  button: { width: 100, borderRadius: 8, borderColor: Colors.disabled, color: Colors.muted },
  filled: { borderColor: '#0cf', backgroundColor: '#0cf', color: Colors.surface },
});
