/*
 * Shows a demander's own demand with the buttons that fit its state: stopping it, or editing and
 * publishing it once it is stopped. Stopping asks first and then reads the demand again, because a
 * provider may have accepted it since the page was loaded. Publishing creates an order and goes on
 * to its payment.
 */
import { UserMarketPaymentState } from '@/core/enumerations';
import { toast, withLoading } from '@/core/events';
import { yuan } from '@/core/money';
import { hopeText, limitText } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import type { MineDemandDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { changeEvents } from './changes';
import { BillBlock, ConcessionLine, ShopHeading } from './offerParts';
import { createOrder, DemandOrderActions, payOrder } from './orderActions';

const {
  UserMarketPaymentState_Release: released,
  UserMarketPaymentState_Process: accepted,
  UserMarketPaymentState_Stop: stopped,
} = UserMarketPaymentState;

/**
 * The texts are also the keys of `actions` in the footer, so a button renamed here must be renamed
 * there. A state without an entry yields undefined, hence no list of buttons.
 */
const buttons: Record<number, ('停止发布' | '编辑' | '发布')[]> = {
  [released]: ['停止发布'],
  [accepted]: ['停止发布'],
  [stopped]: ['编辑', '发布'],
};

/** A demander's own demand. Publishing it again means paying for it. */
export default function MineDemandDetail({ route }: ScreenProps<Partial<MineDemandDetailParam>>) {
  const { payMentId: payment_id = '' } = route.params;
  // Reloads on the shared `changeEvents`, as the state also changes through the order actions and
  // not only through this page.
  const demand = useLoaded(
    () => new ServiceMarketPayment().callGetDemandDetailByPaymentId({ payment_id }),
    { events: changeEvents },
  );
  useHeader({ title: '代付管理' });

  // `shownState` is the state at the press of the button. It has to be passed in, since the reload
  // below may replace what the page shows.
  async function stop(shownState: number) {
    if (!(await ask('确定停止该需求吗?', yesOrNo))) return;
    // Whoever stops it wants the money back, and of an accepted one only the demand would end.
    const now = await withLoading(demand.reload);
    // If the current state cannot be read, nothing is stopped.
    if (!now) return;
    // Blocks only a change the user has not seen. A demand shown as released and now accepted ends
    // in the toast, while one already shown as accepted goes on to be stopped.
    if (now.status === accepted && shownState !== accepted) {
      return toast('该需求已被接单，订单正在进行中');
    }
    await DemandOrderActions.stopDemand(payment_id);
  }

  return (
    <LoadedPage
      of={demand}
      isGrey
      footer={(demandDetail) => (
        <ButtonBar
          buttons={buttons[demandDetail.status]}
          actions={{
            停止发布: () => stop(demandDetail.status),
            // Hands over the loaded detail along with the id, so the edit page receives the terms
            // as they stand here.
            编辑: () => NavigationService.gotoUpdateDemand({ paymentId: payment_id, demandDetail }),
            // Payment sits in `next`, so it starts from the order that `createOrder` has
            // delivered.
            发布: () =>
              submitOnce(() => createOrder({ payment_id }), { next: (order) => payOrder(order) }),
          }}
        />
      )}
    >
      {(detail) => (
        <>
          <ShopHeading of={detail} below={detail.concessional_name} />
          <InfoRows
            rows={[
              ['订单总金额', yuan(detail.total_amount)],
              ['时间限制', limitText(detail.limit_end_time)],
            ]}
          />
          <ConcessionLine text={hopeText(detail.hope_concessional_type, detail.max_concessional)} />
          <BillBlock ids={detail.image_ids} />
        </>
      )}
    </LoadedPage>
  );
}
