import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../theme';
import { ZText } from '../ZText';

const letters = [...'#ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

export const letterIndexWidth = 26;

/** The letters over the side of a long list: each leads to the rows under it. */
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
  letter: { flex: 1, maxHeight: 22, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 11, color: Colors.muted },
});
