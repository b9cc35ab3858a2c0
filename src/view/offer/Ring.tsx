/*
 * Draws a fixed-size circle in one of two forms. With a press handler it is a filled button that
 * holds the text alone. Without one it is an outlined view that stacks an optional text over an
 * optional clock.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface RingProps {
  text?: string;
  /** A countdown, below the text. */
  clock?: string;
  /** Makes it a button, and fills it. */
  onPress?: () => void;
}

/** The round badge that tells where an order stands. */
export function Ring({ text, clock, onPress }: RingProps) {
  // The handler alone picks the form, and this branch returns before `clock` is looked at, so a
  // button never shows a countdown.
  if (onPress) {
    return (
      <Pressable role="button" style={[styles.ring, styles.filled]} onPress={onPress}>
        <ZText style={[styles.text, styles.filledText]}>{text}</ZText>
      </Pressable>
    );
  }
  return (
    <View style={styles.ring}>
      {text ? <ZText style={styles.text}>{text}</ZText> : null}
      {clock ? (
        <ZText role="timer" style={styles.clock}>
          {clock}
        </ZText>
      ) : null}
    </View>
  );
}

/**
 * The radius of 68 is half of the 136 by 136 square, which is what makes it round, so the three
 * change together.
 */
const styles = StyleSheet.create({
  ring: {
    width: 136,
    height: 136,
    marginVertical: 40,
    padding: 16,
    rowGap: 4,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderRadius: 68,
    borderColor: Colors.brand,
    backgroundColor: Colors.surface,
  },
  filled: { borderColor: Colors.button, backgroundColor: Colors.button },
  text: { fontSize: 18, fontWeight: '600', textAlign: 'center', color: Colors.link },
  filledText: { color: Colors.surface },
  clock: { fontSize: 22, fontVariant: ['tabular-nums'] },
});
