/*
 * Draws a prize wheel and runs one draw at a time. The page loads the wheel's pictures and rules
 * first; a press then asks the server for an award while the wheel is already turning. The same
 * answer is used twice, first to pick the angle where the wheel stops and then, once it rests, to
 * tell the result. A ref marks the draw as running and holds back the start button and both links
 * until the wheel has stopped.
 */
import { useRef, useState } from 'react';
import { Animated, Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { toast, withLoading } from '@/core/events';
import { CallFailure } from '@/core/HttpClient';
import { calledOff } from '@/core/records';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { ServiceTenThousand, type TenThousandAwardInfo } from '@/service/ServiceTenThousand';
import { Button } from '@/widget/Button';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { ImageButton } from '@/widget/ImageButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ReloadBanner } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Counter } from '../draw/GameBar';
import { PrizeResultModal } from '../draw/PrizeResultModal';
import { RuleModal } from '../draw/RuleDialog';
import { gamePicture } from '../pictures';
import { useWheel } from './useWheel';

/**
 * What differs between the wheels that share this page. `background` is a picture name for
 * `gamePicture`, not an address.
 */
interface PrizeWheelProps {
  title: string;
  background: string;
  hasCounter?: boolean;
  /** Tells the end of a draw. Without it every draw that has taken place shows its prize. */
  report?: (award: TenThousandAwardInfo, showPrize: () => void) => unknown;
}

/**
 * Returning undefined lets a `catch` with this handler turn a failed call into a missing value. A
 * call that ended with the `calledOff` code stays silent.
 */
function alertFailure(failure: unknown): undefined {
  if (failure instanceof CallFailure && failure.code === calledOff) return;
  showAlert('错误', failure instanceof Error ? failure.message : String(failure));
}

/**
 * After a failure the alert has been shown and the promise resolves with undefined, so the page
 * must do without `activity`.
 */
const _getTurntableUInfo = () =>
  withLoading(() => new ServiceTenThousand().callGetTenThousand()).catch(alertFailure);

/** Nothing when the call has failed, or its answer names no sector. */
async function _getAwardInfo() {
  // The failure is caught here, so the promise still resolves and the wheel gets an angle to stop
  // at. A negative `bingo_corner_start` counts as no award.
  const award = await new ServiceTenThousand().callTenThousandClick().catch(alertFailure);
  return award && award.bingo_corner_start >= 0 ? award : undefined;
}

/**
 * Picks an angle within the award's sector: from 30 to 60 with a random 0.5 gives 30 + 0.5 * 30 =
 * 45. Without an award the whole circle is open, so the wheel still comes to rest somewhere.
 */
function _getRandom(award: TenThousandAwardInfo | undefined) {
  const { bingo_corner_start: from = 0, bingo_corner_end: to = 360 } = award ?? {};
  return from + Math.random() * (to - from);
}

/** A wheel that stops in the sector that the server draws. */
export function PrizeWheel({ title, background, hasCounter, report }: PrizeWheelProps) {
  useHeader({ title });
  const loaded = useLoaded(_getTurntableUInfo);
  const activity = loaded.data;
  const [prizeName, setPrizeName] = useState('');
  const [showRule, setShowRule] = useState(false);
  // A ref and not state, because a press must see the present value at once, without waiting for a
  // render.
  const lottery = useRef(false);
  const result = useRef<ModalHandle>(null);
  const wheel = useWheel();

  // Wraps a press handler so that during a draw it shows a toast instead. The check happens at the
  // press, not when the handler is made.
  const atRest = (action: () => unknown) => () =>
    lottery.current ? toast('正在抽奖中...') : void action();

  async function spin() {
    // Set before anything is awaited, so a second press cannot start another draw.
    lottery.current = true;
    // Not awaited here: the wheel has to turn while the server is still answering.
    const answer = _getAwardInfo();
    const hasStopped = await wheel.runTo(answer.then(_getRandom));
    lottery.current = false;
    // The wheel was stopped before its end, as when the screen closes, so no result is shown.
    if (!hasStopped) return;
    // This is settled by now, since the wheel cannot come to rest before it knows its angle.
    const award = await answer;
    if (!award) return toast('获取信息失败');
    // The name is set before the dialog is shown, which reads it as its message.
    setPrizeName(award.prize_name);
    const showPrize = () => result.current?.show();
    // A `report` takes over the whole ending, including the toast for used-up chances, and decides
    // whether `showPrize` is called. Without one, `have_over` with an empty `prize_id` gives the
    // toast, and other awards open the dialog.
    if (report) report(award, showPrize);
    else if (award.have_over && !award.prize_id) toast('抽奖机会已用完');
    else showPrize();
  }

  return (
    <PageContainer>
      <Image source={gamePicture(background)} style={StyleSheet.absoluteFill} />
      {loaded.isFailed ? <ReloadBanner of={loaded} text="加载失败，点击重试" /> : null}
      <ScrollView contentContainerStyle={styles.stage}>
        <Image source={gamePicture('lotteryBackground2.png')} style={styles.frame} />
        {activity?.back ? (
          <Animated.Image
            source={{ uri: activity.back }}
            accessibilityLabel="转盘"
            style={[styles.wheel, { transform: [{ rotate: wheel.rotate }] }]}
          />
        ) : null}
        <Pressable role="button" aria-label="开始抽奖" style={styles.start} onPress={atRest(spin)}>
          {activity?.button ? (
            <Image source={{ uri: activity.button }} style={StyleSheet.absoluteFill} />
          ) : null}
        </Pressable>
        <View style={styles.links}>
          <ImageButton
            source={gamePicture('CommodityBank.png')}
            label="商品库"
            style={styles.link}
            onPress={atRest(NavigationService.gotoCommodityRecommend)}
          />
          <ImageButton
            source={gamePicture('PrizesList.png')}
            label="奖品列表"
            style={styles.link}
            onPress={atRest(NavigationService.gotoPrizesList)}
          />
        </View>
        {hasCounter ? (
          <View style={styles.counter}>
            <Counter count={1} picture="frequency.png" />
          </View>
        ) : null}
        <Button
          kind="plain"
          size="small"
          name="规则>"
          style={styles.rules}
          onPress={() => setShowRule(!showRule)}
        />
      </ScrollView>
      {showRule ? (
        <RuleModal ruler={activity?.text ?? ''} closeModal={() => setShowRule(false)} />
      ) : null}
      <PrizeResultModal
        ref={result}
        showAnimationType="timing"
        messageText={prizeName}
        gotoOtherPage={() => NavigationService.gotoCouponsThird()}
      />
    </PageContainer>
  );
}

/**
 * `as const` keeps 'absolute' a literal type, which the style types require. No left or right is
 * given, so the stage's `alignItems` centres the square across.
 */
const square = (size: number, top: number) =>
  ({ position: 'absolute', top, width: size, height: size }) as const;

/**
 * The squares are absolute and take no room in the layout, so the links need their own top margin:
 * the wheel ends at 31 + 290 = 321, and they begin at 340.
 */
const styles = StyleSheet.create({
  stage: { height: 480, alignItems: 'center' },
  frame: square(380, 30),
  wheel: square(290, 31),
  start: square(120, 108),
  links: { marginTop: 340, rowGap: 16 },
  link: { width: 234, height: 48 },
  counter: { position: 'absolute', top: 8, left: 12 },
  rules: { position: 'absolute', top: 8, right: 12 },
});
