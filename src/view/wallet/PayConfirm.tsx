/*
 * Counts seconds on a turning dial, and when the wait is over asks the server for the order and
 * puts the outcome in place of the dial. One effect drives both phases: `seconds` feeds `isDue`,
 * and `isDue` switches the effect from ticking to asking. The button goes back at any moment,
 * whether or not an answer has come.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import type { PayConfirmParam } from '@/navigation/params/wallet';
import type { ScreenProps } from '@/navigation/stack';
import { OrderStatusInterface } from '@/service/OrderStatusInterface';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** Time for the channel to tell the server. */
const secondsToWait = 9;

/** Waits after a payment, then asks once for the order. */
export default function PayConfirm({ route }: ScreenProps<Partial<PayConfirmParam>>) {
  const orderId = route.params.payInfo?.orderID ?? '';
  const [seconds, setSeconds] = useState(0);
  const [outcome, setOutcome] = useState<string>();
  // The effect depends on this flag and not on `seconds`, so it is not set up anew each second.
  // The flag is false for 0 to 8 and turns true at 9.
  const isDue = seconds >= secondsToWait;
  useHeader({ title: '支付确认中', left: null });

  useEffect(() => {
    if (!isDue) {
      // The updater form is needed because this closure lives through all the ticks: `seconds + 1`
      // would keep adding to the 0 it first saw and stay at 1.
      const timer = setInterval(() => setSeconds((past) => past + 1), 1000);
      // Runs when the page goes, and also when `isDue` turns true, so the count stops before the
      // order is asked for.
      return () => clearInterval(timer);
    }
    new OrderStatusInterface().callGetOrderStatus(orderId).then(
      () => setOutcome('查询成功'),
      (error) => {
        console.log('PayConfirm._getOrderStatus = ', error);
        setOutcome('获取失败,请查看订单详情');
      },
    );
  }, [isDue, orderId]);

  return (
    <PageContainer style={styles.page}>
      {outcome ? <ZText style={TextStyles.heading}>{outcome}</ZText> : <Clock seconds={seconds} />}
      <Button name="确定" onPress={NavigationService.goBack} />
      <ZText style={TextStyles.detail}>联系客服</ZText>
    </PageContainer>
  );
}

function Clock({ seconds }: { seconds: number }) {
  // The initializer makes one animated value for the life of the clock. A new value at each render
  // would restart the effect below every second.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The value runs evenly from 0 to 1 in 15 seconds and starts over. As 360 degrees looks the
    // same as 0, the restart shows no jump; a quarter turn takes 3.75 seconds.
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 15_000,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.clock}>
      <Animated.Image source={dial} style={[styles.dial, { transform: [{ rotate }] }]} />
      <ZText style={styles.seconds}>{seconds}秒</ZText>
    </View>
  );
}

const dial = require('@assets/icons/pay/text.jpeg');

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', rowGap: 24, paddingBottom: 120 },
  clock: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  dial: { position: 'absolute', width: 50, height: 50, borderRadius: 25 },
  seconds: { fontSize: 12, fontWeight: '600' },
});
