import { StyleSheet } from 'react-native';

import { shortYuan } from '@/core/money';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';

interface OrderTotalTextProps {
  productNum: number;
  totalProductAmount: number;
  postage: number;
  totalPayAmount: number;
}

/** What an order costs, and below it what is paid for it. */
export function OrderTotalText(props: OrderTotalTextProps) {
  const { productNum, totalProductAmount, postage, totalPayAmount } = props;
  return (
    <ZText style={styles.total}>
      {productNum ? `共${productNum}件商品:` : ''}￥{shortYuan(totalProductAmount)}
      {postage ? `(运费￥${shortYuan(postage)})` : ''}
      {'\n'}
      <ZText style={styles.paid}>{` 实际支付￥${shortYuan(totalPayAmount)}`}</ZText>
    </ZText>
  );
}

/** For the `ButtonBar` below it, which needs no second margin. */
export const orderButtonsStyle = { paddingTop: 2 };

const styles = StyleSheet.create({
  total: {
    ...TextStyles.detail,
    fontSize: 13,
    lineHeight: 22,
    paddingHorizontal: 15,
    paddingVertical: 8,
    textAlign: 'right',
    backgroundColor: Colors.surface,
  },
  paid: { ...TextStyles.body, fontWeight: '600' },
});
