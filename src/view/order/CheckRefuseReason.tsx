/*
 * Loads the seller's refusal for one order and shows it under the shop's header, with a footer
 * button that starts a new refund request. The route params serve three readers: the shop fields
 * go to the header, the untouched object goes to the statement, and the rest goes to the refund
 * action.
 */
import type { RefuseReasonParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceRefund } from '@/service/ServiceRefund';
import { OrderActions } from '@/widget/order/OrderActions';
import { OrderSellerHeader } from '@/widget/order/OrderSellerHeader';
import { RefundStatement } from '@/widget/order/RefundStatement';
import { useHeader } from '@/widget/page/useHeader';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { ZSplitLine } from '@/widget/ZSplitLine';

/** Why the seller has refused a refund. */
export default function CheckRefuseReason({ route }: ScreenProps<RefuseReasonParam>) {
  // order keeps whatever is not named here, orderId included; both the request below and
  // applyAgain depend on that.
  const { sellerShopName, sellerShopImage, storeId, productPrice, productNum, postage, ...order } =
    route.params;
  const refusal = useLoaded(
    () => new ServiceRefund().callBuyerCheckRefuseReason({ order_id: order.orderId }),
    { keys: [order.orderId] },
  );
  useHeader({ title: '拒绝原因' });

  // onOrderRefund takes the price and the count under other names, so productPrice is passed as
  // unitPrice and productNum as amount.
  const applyAgain = () =>
    OrderActions.onOrderRefund({ ...order, unitPrice: productPrice, amount: productNum });

  return (
    <LoadedPage
      of={refusal}
      isGrey
      footer={() => <ButtonBar buttons={['再次申请']} actions={{ 再次申请: applyAgain }} />}
    >
      {(statement) => (
        <>
          <OrderSellerHeader
            shopImage={sellerShopImage}
            shopName={sellerShopName}
            storeID={storeId}
          />
          <ZSplitLine />
          <RefundStatement order={route.params} statement={statement} />
        </>
      )}
    </LoadedPage>
  );
}
