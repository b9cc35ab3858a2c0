/*
 * Draws a column of letters that answers both taps and drags. A tap hands its letter straight to
 * `onPress`; an upright drag goes through `slideTo`, which reports a letter when it changes and
 * keeps it in `touched` for the large display. The drag belongs to the slot where it began, and
 * finds the letter under the finger from that slot's place in `letters` and its measured height.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDrag } from '../gesture/useDrag';
import { thumbSize } from '../ThumbRoom';
import { Colors } from '../theme';
import { ZText } from '../ZText';

const letters = [...'#ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

export const letterIndexWidth = thumbSize;

interface LetterIndexProps {
  onPress: (letter: string) => void;
}

/**
 * The letters over the side of a long list: each leads to the rows under it. They stand closer
 * than a thumb is high, so one that has missed slides on to the right letter, which is shown large.
 */
export function LetterIndex({ onPress }: LetterIndexProps) {
  const [touched, setTouched] = useState<string>();
  // A drag sends many moves within one slot, so a letter equal to `touched` is not reported again.
  // Without a letter the large display goes, and the next drag may report the same letter anew.
  const slideTo = (letter?: string) => {
    if (letter && letter !== touched) onPress(letter);
    setTouched(letter);
  };
  return (
    <View style={styles.bar}>
      {letters.map((letter) => (
        <Letter key={letter} letter={letter} onPress={onPress} slideTo={slideTo} />
      ))}
      {touched ? (
        <View role="status" style={styles.large}>
          <ZText style={styles.largeText}>{touched}</ZText>
        </View>
      ) : null}
    </View>
  );
}

interface LetterProps extends LetterIndexProps {
  letter: string;
  /** Without a letter: the finger has lifted. */
  slideTo: (letter?: string) => void;
}

function Letter({ letter, onPress, slideTo }: LetterProps) {
  // Holds the cap until the layout is measured: on a low screen the slots shrink below it, and the
  // steps of a drag must shrink with them.
  const height = useRef(tallest);
  const drag = useDrag({
    claims: (dx, dy) => Math.abs(dy) > Math.abs(dx),
    onMove: (_dx, dy) => {
      // With slots 20 high, a drag from C (index 3) by 45 gives 3 + round(2.25) = 5, which is E.
      const at = letters.indexOf(letter) + Math.round(dy / height.current);
      // Past either end the finger stays on # or Z. An index outside the array would give
      // undefined, which `slideTo` takes for a lifted finger.
      slideTo(letters[Math.min(Math.max(at, 0), letters.length - 1)]);
    },
    onEnd: () => slideTo(),
  });
  return (
    <View
      {...drag}
      style={styles.slot}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
      }}
    >
      <Pressable
        role="button"
        accessibilityLabel={`跳到${letter}`}
        style={styles.letter}
        onPress={() => onPress(letter)}
      >
        <ZText style={styles.text}>{letter}</ZText>
      </Pressable>
    </View>
  );
}

/**
 * The 27 slots thus take up at most 594; in a higher bar they stand together in the middle.
 */
const tallest = 22;
const largeSize = 64;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: letterIndexWidth,
    paddingVertical: 10,
    justifyContent: 'center',
  },
  slot: { flex: 1, maxHeight: tallest },
  letter: { flex: 1, alignItems: 'flex-end', justifyContent: 'center' },
  text: { width: 26, textAlign: 'center', fontSize: 11, color: Colors.muted },
  large: {
    position: 'absolute',
    top: '50%',
    right: letterIndexWidth + 20,
    width: largeSize,
    height: largeSize,
    marginTop: -largeSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    pointerEvents: 'none',
  },
  largeText: { fontSize: 32, color: Colors.surface },
});
