/*
 * Changes an order's price and postage, or adds a remark to it. The form starts from the amounts
 * in the route, and `isEditing` decides whether the edited or the received amounts count. The
 * total is derived from the pair in use, so it can't differ from the prices sent with it. A
 * request carries both prices, their sum and the remark, even if only one of them was changed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { shortYuan, yuan } from '@/core/money';
import type { OrderSummaryParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceMineStoreOrderManagement } from '@/service/ServiceMineStoreOrderManagement';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { goodsPicture } from '@/widget/order/goodsLine';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { InfoRows } from '@/widget/record/InfoRows';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { orderChanged } from './sellerActions';

/** Changes what an unpaid order costs, or leaves a remark on it. */
export default function ModificationOrder({ route }: ScreenProps<Partial<OrderSummaryParam>>) {
  const { orderId, orderNumber = '', totleAmount = 0, postage = 0, ...order } = route.params;
  const { isNeedLogistics: isParcel, imageTitle, imageContext, goodsTitle, goodsContext } = order;
  const [isEditing, setIsEditing] = useState(false);
  // Amounts stay plain numbers here and become text only for display, through `yuan` or
  // `shortYuan`. The field names are those of the request, into which the pair is spread.
  const received = { product_price: totleAmount, postage_price: postage };
  const form = useForm({ ...received, seller_remark: '' });
  // Taking the remark out leaves `edited` with the same two fields as `received`, so either can
  // stand for `prices`.
  const { seller_remark, ...edited } = form.values;
  // Edited prices count only while their rows are open. With 500 and 100 received and the price
  // edited to 300, the total is 400; once the rows are closed it is 600 again, though the form
  // still holds the 300.
  const prices = isEditing ? edited : received;
  const total = prices.product_price + prices.postage_price;

  // The total is checked only while editing. Outside it the received prices are sent unchanged, so
  // a remark is what makes the request worth sending.
  const submit = () => {
    // The cashier takes no payment of nothing.
    if (isEditing && total < 1) return toast('请输入正确的价格');
    if (!isEditing && !seller_remark) return toast('您未做任何修改');
    const request = { order_id: orderId, ...prices, pay_total_amount: total, seller_remark };
    return submitOnce(
      () => new ServiceMineStoreOrderManagement().callModificationOrder(request),
      orderChanged('修改成功'),
    );
  };

  // Serves both price rows: `name` selects the field that is shown and that receives the number
  // from `MoneyInput`.
  const amountRow = (title: string, name: keyof typeof edited, placeholder: string) => (
    <FormLine title={title}>
      <MoneyInput
        label={title}
        placeholder={placeholder}
        value={yuan(edited[name])}
        style={styles.amount}
        onActualMoney={form.field(name).onChange}
      />
    </FormLine>
  );

  // The received amounts stay visible above the edited ones for comparison. Postage has a row only
  // for a parcel, but the sums include it in either case.
  return (
    <FormPage action="确定" onSubmit={submit}>
      <Section>
        <Row title={`订单编号：${orderNumber}`} titleStyle={TextStyles.detail} />
        <OrderGoodsItem
          imageUrl={goodsPicture(order.imageUrl)}
          {...{ imageTitle, imageContext, goodsTitle, goodsContext }}
        />
      </Section>
      <Section>
        <Row
          title="价格"
          arrow={`${ImageRoots.MINE_ICON}edit_them.png`}
          onPress={() => setIsEditing(!isEditing)}
        />
        <InfoRows
          rows={[
            ['商品原价', `￥${shortYuan(totleAmount)}`],
            isParcel && ['运费', `￥${shortYuan(postage)}`],
            ['合计', `￥${shortYuan(totleAmount + postage)}`],
          ]}
        />
        {isEditing ? (
          <>
            {amountRow('修改后商品价格', 'product_price', '请输入售价')}
            {isParcel ? amountRow('修改后商品运费', 'postage_price', '请输入运费') : null}
            <Row title="修改后合计:" value={yuan(total)} valueStyle={TextStyles.price} />
          </>
        ) : null}
      </Section>
      <Section>
        {isParcel ? (
          <InfoRows
            rows={[
              ['联系方式', order.phone ?? ''],
              ['收货地址', order.address ?? ''],
            ]}
          />
        ) : null}
        <FormRow title="备注" placeholder="请输入备注" {...form.text('seller_remark')} />
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  // A box, which tells these amounts from those above that are only read.
  amount: {
    width: 120,
    height: 36,
    alignSelf: 'flex-end',
    paddingHorizontal: 10,
    borderRadius: 6,
    textAlign: 'right',
    backgroundColor: Colors.ground,
  },
});
