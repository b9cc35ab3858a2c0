/*
 * Shows a refusal in a refund: the goods, the order's sum, the reason with its details, and the
 * pictures given as proof. `goodsProps` turns the order into the goods line, `InfoRows` shows the
 * texts, and the pictures go to a `PhotoPickerGrid` that is told not to show its add button.
 */
import { StyleSheet, View } from 'react-native';
import { shortYuan } from '@/core/money';
import type { GoodsLine } from '@/navigation/params/order';
import { ImageUrl } from '@/service/ImageUrl';
import type { CheckRefuseReasonData } from '@/service/ServiceRefund';
import { PhotoPickerGrid } from '../form/PhotoPickerGrid';
import { InfoRows } from '../record/InfoRows';
import { Colors, TextStyles } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';
import { Evidence } from './Evidence';
import { goodsProps } from './goodsLine';
import { OrderGoodsItem } from './OrderGoodsItem';

interface RefundStatementProps {
  /**
   * Any part may be missing. Missing numbers count as 0 below, so the sum doesn't turn into NaN.
   */
  order: Partial<GoodsLine & { productPrice: number; productNum: number; postage: number }>;
  statement: CheckRefuseReasonData;
}

/** What one side of a refund has said, under the goods that it is about. For a grey page. */
export function RefundStatement({ order, statement }: RefundStatementProps) {
  const { productPrice = 0, productNum = 0, postage = 0 } = order;
  // Postage is added once, not per piece: a price of 20, 3 pieces and a postage of 5 make 65.
  // Unlike `refundAmountOf`, this is not capped at what was paid.
  const total = shortYuan(productPrice * productNum + postage);
  // Must be an array, empty without pictures. Its joined entries are the grid's key, so other
  // pictures mount a new grid.
  const pictures = statement.voucher_image;
  return (
    <>
      <OrderGoodsItem {...goodsProps(order)} />
      <View style={styles.white}>
        <ZSplitLine />
        <ZText style={styles.total}>
          {`共${productNum}件商品: ￥${total}(含运费 ￥${shortYuan(postage)})`}
        </ZText>
      </View>
      <InfoRows
        hasLines
        style={styles.apart}
        rows={[
          ['拒绝原因', statement.refuse_reson],
          ['具体说明:', statement.refuse_detail],
        ]}
      />
      {pictures.length === 0 ? (
        <InfoRows hasLines style={styles.apart} rows={[['相关凭证', '无']]} />
      ) : (
        <Evidence title="相关凭证">
          <PhotoPickerGrid
            key={pictures.join()}
            isShowAdd={false}
            imageUrl={pictures.map(ImageUrl.getRefuseImage)}
          />
        </Evidence>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: Colors.surface },
  apart: { marginTop: 10 },
  total: { ...TextStyles.body, fontSize: 14, padding: 15, textAlign: 'right' },
});
