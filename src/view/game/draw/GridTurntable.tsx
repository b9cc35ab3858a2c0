/*
 * Draws a three by three board and runs a highlight round its ring until it rests on the prize
 * drawn. A press on the middle button is just reported through turntableStart; the owner starts
 * the run by calling start on the ref. From then on nextStep drives it: an effect sets a timer,
 * the timer calls step, and step moves the highlight and counts on. At the end nextStep goes back
 * to 0 and turntableStop tells the owner.
 */
import { memo, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageUrl } from '@/service/ImageUrl';
import type {
  ResponseGetRuleDataGood,
  ResponsePayAndGetGoodQueueData,
} from '@/service/records/draws';
import { useIsInFront } from '@/widget/camera/useIsInFront';
import { ImageButton } from '@/widget/ImageButton';
import { Picture } from '@/widget/picture/Picture';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { cellCount, delayBefore, isLastStep } from './timing';

export interface BoardHandle {
  /** Runs the highlight until it rests on the prize of `goodQueue`. */
  start(): void;
}

interface GridTurntableProps {
  goods: ResponseGetRuleDataGood[];
  /**
   * Compared by store_id at each step, so it must hold the new prize before the run can end.
   */
  goodQueue: ResponsePayAndGetGoodQueueData;
  ruleContext: string;
  btnImageUrl: string;
  /** The start button was pressed. The board does not start by itself. */
  turntableStart: (isRunning: boolean) => void;
  turntableStop: () => void;
  color: string;
  ref: Ref<BoardHandle>;
}

/**
 * Lies outside the indexes of goods, so it cannot be mistaken for a prize.
 */
const centre = -1;
/**
 * The numbers are indexes into goods and go clockwise from the top left, so that adding 1 leads to
 * the neighbouring cell. 7 lies right below 0, which closes the ring.
 */
const rows = [
  [0, 1, 2],
  [7, centre, 3],
  [6, 5, 4],
];

/** Eight prizes in a ring around the start button. */
export function GridTurntable(props: GridTurntableProps) {
  const { goods, goodQueue, ruleContext, btnImageUrl, turntableStart, turntableStop } = props;
  const [lit, setLit] = useState(0);
  /** Counted from 1; 0 while the board rests. */
  const [nextStep, setNextStep] = useState(0);
  /** The prize was on no cell: none may look as if it had won. */
  const [hasMissed, setMissed] = useState(false);
  const isInFront = useIsInFront();
  const isRunning = nextStep > 0;
  // Any larger, it would make its row higher than the others.
  const startSize = Math.min(82, useWindowDimensions().width * 0.21);

  // Without a dependency list the handle is renewed at each render, so start sees the current
  // isRunning. A start during a run just shows a toast and leaves the run alone.
  useImperativeHandle(props.ref, () => ({
    start() {
      if (isRunning) return toast('抽奖中。。。');
      setMissed(false);
      setNextStep(1);
    },
  }));

  // As an effect event it reads the latest lit, goods and goodQueue when the timer fires, without
  // making them dependencies that would restart the timer.
  const step = useEffectEvent(() => {
    // With eight cells, 3 leads to 4 and 7 leads back to 0.
    const reached = (lit + 1) % cellCount;
    const isOnPrize = goods[reached]?.store_id === goodQueue.store_id;
    setLit(reached);
    // The changed nextStep makes the effect set the next timer.
    if (!isLastStep(nextStep, isOnPrize)) return setNextStep(nextStep + 1);
    // The end is reached on a hit or a miss alike, and turntableStop is called in both cases. lit
    // keeps its place, so the next run goes on from there.
    setNextStep(0);
    setMissed(!isOnPrize);
    turntableStop();
  });

  // Out of sight the run waits, so that its result opens over no other screen.
  useEffect(() => {
    // When the screen is covered, the cleanup drops the waiting timer but nextStep stays. On
    // return the same step is timed again with its full delay.
    if (nextStep === 0 || !isInFront) return;
    const timer = setTimeout(() => step(), delayBefore(nextStep));
    return () => clearTimeout(timer);
  }, [nextStep, isInFront]);

  const middle = (
    <View key={centre} style={styles.centre}>
      <ImageButton
        source={{ uri: btnImageUrl }}
        label="开始抽奖"
        style={{ width: startSize, height: startSize }}
        onPress={() => turntableStart(isRunning)}
      />
      <ZText
        style={styles.rules}
        onPress={() => NavigationService.gotoShoppingRulerPage({ ruler: ruleContext })}
      >
        {'规 则>'}
      </ZText>
    </View>
  );

  return (
    <View style={[styles.board, { backgroundColor: props.color }]}>
      {rows.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((at) =>
            at === centre ? (
              middle
            ) : (
              <Cell
                key={at}
                prize={goods[at]}
                isFilled={goods.length === cellCount}
                isLit={at === lit && !hasMissed}
              />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

interface CellProps {
  prize: ResponseGetRuleDataGood | undefined;
  /**
   * True when goods has exactly one prize for each cell. With seven prizes the cells show no
   * picture or name at all.
   */
  isFilled: boolean;
  isLit: boolean;
}

/**
 * A step changes isLit on two cells, so memo spares the other six a render while their prize
 * objects stay the same.
 */
const Cell = memo(({ prize, isFilled, isLit }: CellProps) => (
  <Pressable
    role="button"
    aria-current={isLit}
    disabled={!prize?.can_click}
    style={[styles.cell, isLit && styles.lit]}
    onPress={() =>
      prize && NavigationService.gotoOrvaneCardDetail({ id: prize.store_id, showBotton: true })
    }
  >
    {prize && isFilled ? (
      <>
        <Picture uri={ImageUrl.getStoreImage(prize.image)} style={styles.picture} />
        <ZText numberOfLines={1} style={styles.name}>
          {prize.name}
        </ZText>
      </>
    ) : null}
    {isLit ? <View style={styles.frame} /> : null}
  </Pressable>
));

const styles = StyleSheet.create({
  board: { marginHorizontal: 12, padding: 10, rowGap: 8, borderRadius: 20 },
  row: { flexDirection: 'row', columnGap: 8 },
  cell: {
    flex: 1,
    aspectRatio: 0.94,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 6,
    borderRadius: 12,
    backgroundColor: Colors.surface,
  },
  lit: { backgroundColor: '#FFF4CF' },
  picture: { width: '64%', aspectRatio: 1, borderRadius: 8 },
  name: { maxWidth: '90%', fontSize: 13 },
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 5,
    borderRadius: 12,
    borderColor: '#FFD23F',
  },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  rules: {
    paddingHorizontal: 20,
    paddingVertical: 5,
    marginBottom: -6,
    fontSize: 14,
    fontWeight: '600',
    color: Colors.surface,
    textDecorationLine: 'underline',
  },
});
