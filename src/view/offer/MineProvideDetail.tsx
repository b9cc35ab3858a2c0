/*
 * Shows a provider's own offer and lets it be stopped, edited or published again. After a
 * successful stop or publication the page does not wait for another reading: `become` writes the
 * new status into the loaded data, and the footer picks its buttons from that status. It therefore
 * has to run only after the service has confirmed the change.
 */
import { UserMarketPaymentState } from '@/core/enumerations';
import { EventNames, toast } from '@/core/events';
import { yuan } from '@/core/money';
import { concessionText, limitText } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentIdParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { ServiceMarketPaymentProvide } from '@/service/ServiceMarketPaymentProvide';
import { useHeader } from '@/widget/page/useHeader';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { submitChange } from './changes';
import { isOfferAt } from './lookups';
import { ConcessionLine, Remark, ShopHeading } from './offerParts';
import { ProviderOrderActions } from './orderActions';

const { UserMarketPaymentState_Release: released, UserMarketPaymentState_Stop: stopped } =
  UserMarketPaymentState;

/**
 * Publishing turns the first row into view and stopping the second. The texts must match the keys
 * of `actions` below.
 */
const buttons: Record<number, ('停止发布' | '编辑' | '发布')[]> = {
  [released]: ['停止发布'],
  [stopped]: ['编辑', '发布'],
};

/** A provider's own offer, to be stopped, edited and published again. */
export default function MineProvideDetail({ route }: ScreenProps<Partial<PaymentIdParam>>) {
  const { paymentId: payment_id = '' } = route.params;
  // Also listens for the release event, which brings in changes made elsewhere, such as on the
  // edit page, when they announce it.
  const offer = useLoaded(
    () => new ServiceMarketPayment().callGetProvideDetailByPaymentId({ payment_id }),
    { events: [EventNames.paymentRelease] },
  );
  useHeader({ title: '代付管理' });

  // Replaces the status alone and copies the other fields, so the terms on the page stay as
  // loaded. Starting from a released offer, `become(stopped, …)` swaps the stop button for the
  // edit and publish buttons.
  const become = (status: number, done: string) => {
    offer.setData((held) => ({ ...held, status }));
    toast(done);
  };
  const stop = async () => {
    // A falsy result, as after a stop that did not go through, leaves both status and message
    // alone.
    if (await ProviderOrderActions.stopProvide(payment_id)) become(stopped, '取消成功');
  };
  const publish = async () => {
    // The lookup is registered through `ifLost` before the call is made. It asks about the
    // released state, the one this call is meant to bring about.
    const start = () =>
      new ServiceMarketPaymentProvide()
        .ifLost(() => isOfferAt(payment_id, false, released))
        .callStartPayment({ payment_id });
    // No message is passed to `submitChange`, because `become` shows its own; a second one would
    // repeat the news.
    if (await submitChange(start)) become(released, '发布成功');
  };

  return (
    <LoadedPage
      of={offer}
      isGrey
      footer={(proviceDetail) => (
        <ButtonBar
          buttons={buttons[proviceDetail.status]}
          actions={{
            停止发布: stop,
            // The loaded detail goes along, so the edit page is given the current terms.
            编辑: () =>
              NavigationService.gotoUpdateProvide({ paymentID: payment_id, proviceDetail }),
            发布: publish,
          }}
        />
      )}
    >
      {(detail) => (
        <>
          <ShopHeading of={detail} below={detail.concessional_name} />
          <InfoRows
            rows={[
              ['信誉金额:', `${detail.margin}%`],
              [
                '金额限制:',
                `${yuan(detail.concessional_lower)}￥--${yuan(detail.concessional_upper)}￥`,
              ],
              ['时间限制:', limitText(detail.limit_end_time)],
            ]}
          />
          <ConcessionLine text={concessionText(detail)} />
          <Remark title="备注内容" text={detail.remark} />
        </>
      )}
    </LoadedPage>
  );
}
