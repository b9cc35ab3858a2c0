/*
 * Shows a provider's offer with its margin, time limit and concession, and leads on to the page
 * for applying to it. The offer is loaded once by its id, and the foot of the page hands its terms
 * to the navigation, so the next page starts from what was shown here.
 */
import { concessionText, isProvided, limitText } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentIdParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { OfferBar } from './OfferBar';
import { ConcessionLine, Remark, ShopHeading } from './offerParts';

/** A provider's offer as everybody sees it. */
export default function MarketProvideDetail({ route }: ScreenProps<Partial<PaymentIdParam>>) {
  const { paymentId = '' } = route.params;
  // Names no events to reload on, unlike the page of a demand.
  const offer = useLoaded(() =>
    new ServiceMarketPayment().callGetProvideDetailByPaymentId({ payment_id: paymentId }),
  );
  useHeader({ title: '代付订单详情' });

  // The footer takes the two concession fields out of the detail for the navigation and leaves the
  // rest to `OfferBar`, which reads `is_mine` and `status` from it. The payment id travels on
  // under the name `StoreId`. The button's text depends on `isProvided`, but its action is the
  // same in both cases.
  return (
    <LoadedPage
      of={offer}
      isGrey
      footer={({ concessional_money, concessional_discount, ...detail }) => (
        <OfferBar
          paymentId={paymentId}
          offer={detail}
          name={isProvided(detail.user_market_payment_type) ? '邀请代付' : '提供代付'}
          onPress={() =>
            NavigationService.gotoApplyOtherPay({
              StoreId: paymentId,
              concessional_money,
              concessional_discount,
            })
          }
        />
      )}
    >
      {(detail) => (
        <>
          <ShopHeading of={detail} below={detail.address_detail} />
          <InfoRows
            rows={[
              ['保证金:', `${detail.margin}%`],
              ['时间限制:', limitText(detail.limit_end_time)],
            ]}
          />
          <ConcessionLine text={concessionText(detail)} />
          <Remark title="备注内容:" text={detail.remark} />
        </>
      )}
    </LoadedPage>
  );
}
