/*
 * Draws a narrow column of buttons and hands the pressed letter to the caller, which does the
 * scrolling.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ZText } from './ZText';

/**
 * Spread into 27 distinct characters, so each can serve as a key.
 */
const letters = [...'#ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** The letters beside a long list: each leads to the rows under it. */
export const LetterIndex = ({ onPress }: { onPress: (letter: string) => void }) => (
  <View style={styles.bar}>
    {letters.map((letter) => (
      <Pressable
        key={letter}
        role="button"
        accessibilityLabel={`跳到${letter}`}
        style={styles.letter}
        onPress={() => onPress(letter)}
      >
        <ZText style={styles.text}>{letter}</ZText>
      </Pressable>
    ))}
  </View>
);

/**
 * Letters share the height evenly but stop at 22 each, together 594, and stay centred in a taller
 * bar.
 */
const styles = StyleSheet.create({
  bar: { width: 26, paddingVertical: 10, justifyContent: 'center', backgroundColor: '#fff' },
  letter: { flex: 1, maxHeight: 22, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 11, color: '#5f6b7a' },
});
