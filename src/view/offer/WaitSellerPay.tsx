/*
 * Shows the amounts of one request and a ring with its state and the time left. `Waiting` turns
 * the loaded `effective_time` into an end and counts down to it. If the count runs out while no
 * seller has taken the request, a dialog offers to go on. Agreeing asks the service for more time
 * and reloads, and the new end starts the count again.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { twoDigits } from '@/core/dateFormat';

import { toast } from '@/core/events';
import { shortYuan } from '@/core/money';
import { readTime } from '@/core/offerTerms';
import { OrderState } from '@/core/orderStates';
import type { WaitSellerPayParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type ApplyInfo, ServicePayForAnother } from '@/service/ServicePayForAnother';
import { ModalAlertDialog } from '@/widget/dialog/ModalAlertDialog';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { TextStyles } from '@/widget/theme';
import { useCountdown } from '@/widget/useCountdown';
import { Ring } from './Ring';

/** By `order_status`, which this service numbers in its own way. */
const stateTexts = [
  ...['等待付款', '交易关闭', '等待接单', '等待结算', '交易成功', '交易完成'],
  ...['订单超时', '退款中', '退款完成', '提现失败', '订单超时'],
];
/**
 * The index of 等待接单 in `stateTexts`, so it has to move with that list.
 */
const waitsForSeller = 2;

/** A request that waits for a seller to grab it, with the time that it has left. */
export default function WaitSellerPay({ route }: ScreenProps<Partial<WaitSellerPayParam>>) {
  const { orderID: order_id = '' } = route.params;
  const request = useLoaded(() => new ServicePayForAnother().callGetApplyInfo({ order_id }));
  useHeader({ title: '代付详情' });

  const extend = () =>
    submitOnce(() => succeeding(new ServicePayForAnother().callAddMateTime({ order_id })), {
      onSuccess() {
        toast('已增加15分钟');
        // Without the reload the old end would stay, and with it a count of zero and the dialog.
        return request.reload();
      },
    });

  return (
    <LoadedPage of={request} isGrey>
      {(info) => (
        <>
          <InfoRows
            hasLines
            rows={[
              ['总金额', `￥${shortYuan(info.original_amount)}`, styles.total],
              ['优惠金额', `￥${shortYuan(info.reduce_amount)}`],
              ['服务费', `￥${shortYuan(info.service_price)}`],
              ['实付', `￥${shortYuan(info.actually_paid)}`, TextStyles.price],
              ['备注:', info.remark],
            ]}
          />
          <Waiting info={info} onExtend={extend} />
        </>
      )}
    </LoadedPage>
  );
}

/**
 * Hours are neither padded nor wrapped: 3725 seconds give 1:02:05.
 */
const clockOf = (seconds: number) =>
  `${Math.floor(seconds / 3600)}:${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;

function Waiting({ info, onExtend }: { info: ApplyInfo; onExtend: () => void }) {
  const { order_status: state, effective_time } = info;
  const { secondsLeft, start } = useCountdown();
  // Later states have no time running. NaN serves for that twice: the effect skips it, and being
  // falsy it makes the clock read 00:00.
  const end = state > OrderState.OrderToBeSend ? Number.NaN : readTime(effective_time);
  // Counts from the present moment to the end, in seconds, and starts over when a reload brings
  // another end.
  useEffect(() => {
    if (!Number.isNaN(end)) start((end - Date.now()) / 1000);
  }, [end, start]);

  // Compared with 0 strictly, because the value is undefined before the count starts and the
  // dialog must not open then.
  const isOver = secondsLeft === 0;
  return (
    <>
      <Ring
        text={isOver && state === OrderState.OrderToBeSend ? '订单超时' : stateTexts[state]}
        clock={secondsLeft && end ? clockOf(secondsLeft) : '00:00'}
      />
      {isOver && state === waitsForSeller ? (
        <NoTakerDialog onClick={(goesOn) => goesOn && onExtend()} />
      ) : null}
    </>
  );
}

/**
 * It is open as soon as it is mounted, so the condition in `Waiting` decides when it appears. Only
 * a true answer leads on to `onExtend`.
 */
const NoTakerDialog = ({ onClick }: { onClick: (goesOn: boolean) => void }) => (
  <ModalAlertDialog
    startsOpen
    messageText="暂无人抢单"
    messageTextSize={17}
    positiveText="继续匹配"
    negativeText="取消匹配"
    onPress={onClick}
  />
);

const styles = StyleSheet.create({ total: { fontWeight: '600' } });
