/*
 * Shows the name of an order's state and, for the states in `outcomes`, the time left until
 * something happens by itself. `OrderStatusCountdown` chooses the texts, while `Countdown` holds
 * the present time in its state, passes it to `timeLeft` on each render and ticks once a second
 * until the text comes back empty.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { OrderState, stateTextOf } from '@/core/orderStates';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { timeLeft } from './timeLeft';

interface OrderStatusCountdownProps {
  orderStatus: number;
  refundFlowStatus: number;
  /** The deadline of this state, as a local time. */
  surplusTime: string;
}

/** What happens by itself when a state's time is up. */
const outcomes: Record<number, string> = {
  [OrderState.OrderToBePay]: '自动取消 ',
  [OrderState.OrderToBeReceived]: '自动确认 ',
  [OrderState.OrderToBeSend]: '自动取消并退款 ',
  [OrderState.OrderRefunding]: '自动退款 ',
};

/** The banner over an order's details. */
export function OrderStatusCountdown(props: OrderStatusCountdownProps) {
  const { orderStatus, refundFlowStatus, surplusTime } = props;
  const outcome = outcomes[orderStatus];
  const title = stateTextOf(orderStatus, refundFlowStatus);
  // Without this, an empty banner would still take up its minimum height.
  if (!title && !(outcome && surplusTime)) return null;
  return (
    <View style={styles.banner}>
      {title ? <ZText style={styles.title}>{title}</ZText> : null}
      {outcome ? <Countdown key={surplusTime} deadline={surplusTime} outcome={outcome} /> : null}
    </View>
  );
}

/**
 * Keyed by its deadline above, so a new deadline mounts it afresh, with the present time read
 * again.
 */
function Countdown({ deadline, outcome }: { deadline: string; outcome: string }) {
  const [now, setNow] = useState(Date.now);
  const left = timeLeft(deadline, now);
  const isRunning = left !== '';
  // Depends on `isRunning` and not on `left`, so one interval serves the whole countdown. When the
  // time is up, the cleanup stops it.
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return isRunning ? <ZText style={styles.countdown}>{`订单还剩${left}${outcome}`}</ZText> : null;
}

const styles = StyleSheet.create({
  banner: {
    minHeight: 84,
    padding: 15,
    justifyContent: 'center',
    rowGap: 6,
    backgroundColor: Colors.brandTint,
  },
  title: { ...TextStyles.heading, fontSize: 20, color: Colors.link },
  countdown: { ...TextStyles.detail, fontVariant: ['tabular-nums'] },
});
