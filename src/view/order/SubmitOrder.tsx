/*
 * Lets the buyer name a delivery address and leave a remark for a prize order that already exists.
 * loadAddress finds the address, useLoaded holds it, and submit sends its id together with the
 * remark. A pick in the address book does not change the shown address directly: it only stores an
 * id, which the load on the return turns into a full record.
 */
import { useRef, useState } from 'react';

import { toast, withLoading } from '@/core/events';
import type { OrderProductParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { ServiceReceiveAddress } from '@/service/ServiceReceiveAddress';
import { submitOnce } from '@/widget/form/submitOnce';
import { goodsPicture } from '@/widget/order/goodsLine';
import { lookAtOrder, refreshBuyerLists } from '@/widget/order/OrderActions';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { OrderSellerHeader } from '@/widget/order/OrderSellerHeader';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ReloadBanner } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { AddressBlock, CheckoutPage, RemarkRow } from './checkoutRows';

/** The one picked from the address book, as it stands there now; else, or once it is deleted, the default. */
async function loadAddress(pickedId: string): Promise<ReceiveAddressInfo | undefined> {
  // With a picked id there are three outcomes. If the list holds it, its current record is used.
  // If the list arrives without it, the default address is fetched. If the list cannot be loaded,
  // the answer is undefined and not the default, so a failure does not swap the buyer's choice for
  // another address.
  const service = new ServiceReceiveAddress();
  if (pickedId) {
    const { success, data } = await service.callGetReceiveAddress({});
    // The list is searched before success is looked at, so this relies on a failed reply still
    // carrying a list.
    const picked = data.receive_address_list.find(({ id }) => id === pickedId);
    if (picked || !success) return picked;
  }
  const { success, data } = await service.callGetDefaultReceiveAddress();
  return success ? data : undefined;
}

/** Where a prize is to be sent. Its order exists already. */
export default function SubmitOrder({ route }: ScreenProps<Partial<OrderProductParam>>) {
  // The goods fields gathered in product get no defaults and may be undefined. They are read only
  // when there is an order id.
  const {
    orderId = '',
    storeId = '',
    sellerImageId = '',
    sellerName = '',
    ...product
  } = route.params;
  // A ref, because the loader must read the latest pick at the moment it runs, and storing one
  // needs no render. It lasts as long as the page stays mounted.
  const pickedId = useRef('');
  const loaded = useLoaded(() => withLoading(() => loadAddress(pickedId.current)), {
    reloadsOnReturn: true,
  });
  const [remark, setRemark] = useState('');
  // Until an address is loaded, or when there is none, an empty record stands in, so that the
  // address block and submit have fields to read.
  const address = loaded.data ?? new ReceiveAddressInfo();
  useHeader({ title: '确认订单' });

  /** The address book closes next, and what it holds is read on the return. */
  function pick({ id }: ReceiveAddressInfo) {
    pickedId.current = id;
  }

  function submit() {
    // Without an address id nothing is sent. A missing order id needs no check here, since the
    // page's submit is disabled then.
    if (address.id === '') return toast('请选择正确的收货地址');
    const request = { order_id: orderId, receiver_address_id: address.id, buyer_remark: remark };
    // Judges from the order itself whether the address has arrived: one that carries a phone
    // number counts as taken. barProps looks at the same field when it decides whether an address
    // is still lacking.
    const isTaken = lookAtOrder(request.order_id, (order) => !!order.receive_address.phone_number);
    void submitOnce(
      () => new ServiceOrderList().ifLost(isTaken).callSetRandomAndWishAddress(request),
      {
        // The buyer's lists were loaded before the order had its address, so they have to be
        // refreshed to stop offering 填写收货地址.
        onSuccess() {
          refreshBuyerLists();
          toast('修改成功');
        },
        back: 1,
      },
    );
  }

  // A failed load adds a banner to retry but leaves the rest of the page in place, so a remark
  // already typed is kept.
  return (
    <PageContainer isGrey>
      {loaded.isFailed ? <ReloadBanner of={loaded} text="地址加载失败，点击重试" /> : null}
      <CheckoutPage disabled={!orderId} onSubmit={submit}>
        <AddressBlock value={address} onChange={pick} />
        <Section>
          {orderId ? (
            <>
              <OrderSellerHeader
                storeID={storeId}
                shopImage={sellerImageId}
                shopName={sellerName}
              />
              <OrderGoodsItem
                imageUrl={goodsPicture(product.productImageId)}
                imageTitle={product.productImageTitle}
                imageContext={product.productImageContext}
                goodsTitle={product.productTitle}
                goodsContext={product.productContext}
              />
            </>
          ) : null}
          <RemarkRow placeholder="选填：填写内容" value={remark} onChange={setRemark} />
        </Section>
      </CheckoutPage>
    </PageContainer>
  );
}
