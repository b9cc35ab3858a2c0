/*
 * Shows one demand from the market with its terms and pictures, and lets a provider take it on.
 * The page loads the demand by its id, and the bar at the foot starts `provide`. That reads the
 * demand afresh and passes this new reading, not the one on the page, to `DemandAcceptDialog`,
 * which makes the actual acceptance.
 */
import { UserMarketPaymentState } from '@/core/enumerations';
import { EventNames, toast, withLoading } from '@/core/events';
import { yuan } from '@/core/money';
import { hopeText, limitText } from '@/core/offerTerms';
import type { MarketDemandDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { askInSheet } from '@/widget/dialog/askInSheet';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { DemandAcceptDialog } from './DemandAcceptDialog';
import { OfferBar } from './OfferBar';
import { BillBlock, ConcessionLine, Remark, ShopHeading } from './offerParts';

/** Somebody's demand, which a provider can take on. */
export default function MarketDemandDetail({
  route,
}: ScreenProps<Partial<MarketDemandDetailParam>>) {
  const { paymentID = '' } = route.params;
  // Listens for the event that `DemandAcceptDialog` names for its submission, so an acceptance
  // made from this page concerns the data held here.
  const demand = useLoaded(
    () => new ServiceMarketPayment().callGetDemandDetailByPaymentId({ payment_id: paymentID }),
    { events: [EventNames.paymentRelease] },
  );
  useHeader({ title: '详情' });

  async function provide() {
    // What the sheet shows is frozen without a further question, so it has to be of this moment.
    const now = await withLoading(demand.reload);
    // Without a fresh reading there are no amounts to confirm, so the sheet stays shut.
    if (!now) return;
    // Relies on the numeric order of the states: whatever lies above the released one counts as
    // taken or stopped. `OfferBar` disables its button by the same comparison, but on the older
    // reading, so a demand taken in the meantime is caught here.
    if (now.status > UserMarketPaymentState.UserMarketPaymentState_Release) {
      return toast('该需求已被接单或已停止');
    }
    await askInSheet<void>((close) => (
      <DemandAcceptDialog paymentId={paymentID} demand={now} close={close} />
    ));
  }

  return (
    <LoadedPage
      of={demand}
      isGrey
      footer={(detail) => (
        <OfferBar paymentId={paymentID} offer={detail} name=" 提供代付" onPress={provide} />
      )}
    >
      {(detail) => (
        <>
          <ShopHeading of={detail} below={detail.address_detail} />
          <InfoRows
            rows={[
              ['优惠信息:', detail.concessional_name],
              ['订单总金额:', yuan(detail.total_amount)],
              ['时间限制:', limitText(detail.limit_end_time)],
            ]}
          />
          <ConcessionLine text={hopeText(detail.hope_concessional_type, detail.max_concessional)} />
          <Remark title="备注内容" text={detail.remark || '无'} />
          <BillBlock ids={detail.image_ids} />
        </>
      )}
    </LoadedPage>
  );
}
