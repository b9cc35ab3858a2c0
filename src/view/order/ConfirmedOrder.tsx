/*
 * Loads what a purchase needs from the server, lets the buyer set address, count, coupon and
 * remark, and hands the finished request to checkout. The price and the count limit come from the
 * route, while the address, postage and coupons come from the loaded view, which is read again on
 * a return to the page. The address choice sits in a ref and takes effect through that reload,
 * whereas the form values change the total at the next render.
 */
import { useRef } from 'react';

import { toast } from '@/core/events';
import { yuan } from '@/core/money';
import { isOutcomeUnknown } from '@/core/records';
import type { ConfirmedOrderParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import type { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import { type GetExpressFee, ServiceCreateOrder } from '@/service/ServiceCreateOrder';
import { useForm } from '@/widget/form/useForm';
import { goodsPicture } from '@/widget/order/goodsLine';
import { OrderSellerHeader } from '@/widget/order/OrderSellerHeader';
import { ProductImageItem } from '@/widget/order/ProductImageItem';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import {
  AddressBlock,
  CheckoutPage,
  CountRow,
  PostageRow,
  PurchaseLine,
  RemarkRow,
  TicketChooser,
} from './checkoutRows';
import { orderTotal } from './orderTotal';
import { useCheckout } from './useCheckout';

/** Turns something that the market offers into an order. */
export default function ConfirmedOrder({ route }: ScreenProps<Partial<ConfirmedOrderParam>>) {
  const { storeId = '', goodsName = '', goodsContext = '', timeBucket = '', image } = route.params;
  const { price = 0, maxGoodsCount = 1, isNeedLogistics } = route.params;
  const form = useForm({ count: 1, remark: '', ticketId: '' });
  const { count, remark, ticketId } = form.values;
  // A ref, because load reads it again after an await and must see the latest pick, not the one
  // from the render that started it.
  const pickedId = useRef('');
  const checkout = useCheckout();
  useHeader({ title: '确认订单' });

  const askFor = (address_id: string) =>
    new ServiceCreateOrder().callGetCreateOrderViewData({ store_id: storeId, address_id });
  async function load() {
    const id = pickedId.current;
    let reply = await askFor(id);
    // An unknown outcome proves nothing about the address, so that reply is returned as it is and
    // the pick is kept. On a plain refusal the ref is compared first: if A is refused after the
    // user has picked B, it no longer equals A, and B survives for the next load.
    if (id && !reply.success && !isOutcomeUnknown(reply)) {
      // It may have been deleted from the address book.
      if (pickedId.current === id) pickedId.current = '';
      reply = await askFor('');
    }
    if (!reply.success) toast('获取信息失败');
    return reply;
  }
  const viewData = useLoaded(load, { reloadsOnReturn: true });

  /** The address book closes next, and what it holds is read on the return. */
  function pick(address: ReceiveAddressInfo) {
    pickedId.current = address.id;
  }

  function content(view: GetExpressFee) {
    const address = view.receive_address;
    // The coupon is looked up in the latest view. One that a reload no longer lists gives
    // undefined, so it takes no part in the total and is sent as an empty card_bag_id, although
    // ticketId still names it in the form.
    const ticket = view.discount_data.find(({ card_id }) => card_id === ticketId);
    const total = orderTotal(price, count, view.express_fee, ticket);

    function submit() {
      // The address is demanded just for goods that need shipping; for the others no AddressBlock
      // is shown, and the id goes out as the view gave it.
      if (isNeedLogistics && address.id === '') return toast('请选择收货地址');
      const request = {
        receiver_address_id: address.id,
        store_id: storeId,
        card_bag_id: ticket?.card_id ?? '',
        buy_count: count,
        buyer_remark: remark,
      };
      void checkout(storeId, total, (service) => service.callCreateOrder(request));
    }

    // The button is off during a reload, since the address, postage and coupons that submit would
    // send may be about to change.
    return (
      <CheckoutPage total={yuan(total)} disabled={viewData.isLoading} onSubmit={submit}>
        {isNeedLogistics ? <AddressBlock value={address} onChange={pick} /> : null}
        <Section>
          <OrderSellerHeader
            storeID={storeId}
            shopImage={view.seller_personal_info_image}
            shopName={view.shop_name}
          />
          <PurchaseLine
            picture={
              <ProductImageItem
                imageUrl={goodsPicture(image)}
                imageTitle={goodsContext}
                imageContext={goodsName}
              />
            }
            title={goodsContext}
            lines={[`卡的内容：${goodsName}`, `有效期至：${timeBucket}`]}
            price={price}
            count={count}
          />
          <CountRow maximum={maxGoodsCount} onChange={form.field('count').onChange} />
          <PostageRow fee={view.express_fee} />
          <RemarkRow {...form.field('remark')} />
        </Section>
        <TicketChooser tickets={view.discount_data} {...form.field('ticketId')} />
      </CheckoutPage>
    );
  }

  return (
    <LoadedPage of={viewData} isGrey scrolls={false}>
      {content}
    </LoadedPage>
  );
}
