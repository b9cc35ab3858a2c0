/*
 * Shows the guard score as a ring and a number that climb together, with the licence plate or a
 * button to scan it laid over the ring's lower edge. `useCountUp` drives the climb, while colours
 * come from the final score. During guarding, a line with moving dots and two emergency buttons
 * are added. Those buttons work without the score: one dials at once, the other goes through
 * `raiseAlarm`, which holds the state of a running alarm outside the component.
 */
import { useEffect, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { dial } from '@/platform/openAddress';
import { Button } from '@/widget/Button';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { raiseAlarm } from './alarm';
import { GuardScoreRing } from './GuardScoreRing';

interface ScoreBoxProps {
  score: number;
  /**
   * Decides whether the moving dots and the emergency buttons are shown.
   */
  isGuarding: boolean;
  /**
   * When empty, the button that calls `scanPlate` takes its place.
   */
  plate: string;
  scanPlate: () => void;
  toggleTasks: () => void;
}

const red = '#fc484c';
const orange = '#fda845';

/** The guard score, and what helps at once. */
export function ScoreBox(props: ScoreBoxProps) {
  const { score, isGuarding, plate, scanPlate, toggleTasks } = props;
  // The ring takes 40% of the shorter side, so turning the phone does not change its size: a
  // window of 400 by 800 gives 160 either way.
  const { width, height } = useWindowDimensions();
  // Only the ring and the number use the running count. The colour is taken from `score`, so 80 is
  // orange from the first frame instead of starting red.
  const points = useCountUp(score);
  return (
    <View style={[styles.box, { minHeight: height / 2 }]}>
      <View>
        <GuardScoreRing diameter={Math.min(width, height) * 0.4} marks={points}>
          <ZText style={[styles.points, { color: score < 50 ? red : orange }]}>{points}分</ZText>
          {isGuarding ? <Tip color={score > 50 ? orange : red} /> : null}
        </GuardScoreRing>
        <View style={styles.chipPlace}>
          {plate ? (
            <ZText style={[styles.chip, styles.plate]} numberOfLines={1}>
              {plate}
            </ZText>
          ) : (
            <Pressable role="button" onPress={scanPlate}>
              <ThumbRoom />
              <ZText style={styles.chip}>扫车牌</ZText>
            </Pressable>
          )}
        </View>
      </View>
      <Button name="提升守护指数" onPress={toggleTasks} />
      {isGuarding ? <EmergencyButtons /> : null}
    </View>
  );
}

export function EmergencyButtons() {
  const [isSending, setIsSending] = useState(false);
  // The flag changes only the label, and the button stays pressable. A second press starts no
  // second alarm, because `raiseAlarm` returns the promise already running. That promise waits
  // about 200 ms for the device report and up to 5 s for an answer.
  const alarm = async () => {
    setIsSending(true);
    await raiseAlarm();
    setIsSending(false);
  };
  return (
    <View style={styles.help}>
      <HelpButton
        text="一键急救"
        picture={ExploreImages.goodListambulanceWhite}
        onPress={() => dial('120')}
      />
      <HelpButton
        text={isSending ? '正在报警…' : '一键报警'}
        picture={ExploreImages.goodListpoliceWhite}
        onPress={alarm}
      />
    </View>
  );
}

interface HelpButtonProps {
  text: string;
  picture: ImageSourcePropType;
  onPress: () => void;
}

/**
 * The text names the button for screen readers, so the picture stays out of their way.
 */
const HelpButton = ({ text, picture, onPress }: HelpButtonProps) => (
  <Pressable role="button" style={styles.helpButton} onPress={onPress}>
    <Image source={picture} accessible={false} style={styles.helpPicture} />
    <ZText style={styles.helpText}>{text}</ZText>
  </Pressable>
);

/** Counts from nothing to the first whole number that reaches the score. */
function useCountUp(score: number): number {
  const [points, setPoints] = useState(0);
  useEffect(() => {
    // Ends the chain of timers. With a score of 2.5 the count goes 0, 1, 2, 3 and stops there,
    // after about 150 ms.
    if (points >= score) return;
    const timer = setTimeout(() => setPoints(points + 1), 50);
    // Drops the pending step when the score changes or the box goes away, so two timers never
    // count at once.
    return () => clearTimeout(timer);
  }, [points, score]);
  return points;
}

/** Shows by its dots that the guardian is awake. */
function Tip({ color }: { color: string }) {
  const [dots, setDots] = useState(1);
  useEffect(() => {
    // Runs 1, 2, 3, 4 and back to 1, since 4 % 4 + 1 is 1. The updater receives the current value,
    // which lets one interval serve for as long as the component is mounted.
    const timer = setInterval(() => setDots((now) => (now % 4) + 1), 500);
    return () => clearInterval(timer);
  }, []);
  return <ZText style={[styles.tip, { color }]}>守护中{'.'.repeat(dots)}</ZText>;
}

/**
 * In `chip`, the line height of 28 is the height of 30 less the two borders of 1, which centres
 * the text vertically.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 24, rowGap: 28, alignItems: 'center', justifyContent: 'center' },
  points: { fontSize: 25, fontWeight: 'bold' },
  // The dots come and go without moving the word.
  tip: { width: 90, marginLeft: 30, fontSize: 18 },
  chipPlace: { position: 'absolute', bottom: -6, width: '100%', alignItems: 'center' },
  chip: {
    minWidth: 98,
    height: 30,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: '#83c3fd',
    borderRadius: 15,
    overflow: 'hidden',
    lineHeight: 28,
    fontSize: 15,
    textAlign: 'center',
    color: '#83c3fd',
    backgroundColor: Colors.surface,
  },
  plate: { color: Colors.surface, backgroundColor: '#83c3fd' },
  help: { width: '100%', paddingHorizontal: 20, flexDirection: 'row', columnGap: 15 },
  helpButton: {
    flex: 1,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 10,
    borderRadius: 6,
    backgroundColor: Colors.red,
  },
  helpPicture: { width: 28, height: 28 },
  helpText: { fontSize: 17, color: Colors.surface },
});
