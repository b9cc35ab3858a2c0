import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface RowMarkProps {
  text: string;
  /** Left out where the mark only tells how things stand. */
  onPress?: () => void;
  isFilled?: boolean;
}

/** How the user stands to the person of a row, or what can be done about it. */
export function RowMark({ text, onPress, isFilled }: RowMarkProps) {
  if (!onPress && !isFilled) return <ZText style={styles.state}>{text}</ZText>;
  const mark = <ZText style={isFilled ? styles.filledText : styles.text}>{text}</ZText>;
  if (!onPress) return <View style={[styles.button, styles.settled]}>{mark}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={[styles.button, isFilled && styles.filled]}>
      {mark}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  state: { fontSize: 14, color: Colors.muted },
  button: {
    minWidth: 60,
    height: 30,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    borderWidth: 1,
    borderColor: Colors.brand,
  },
  filled: { backgroundColor: Colors.brand },
  settled: { borderColor: 'transparent', backgroundColor: Colors.disabled },
  text: { fontSize: 14, color: Colors.link },
  filledText: { fontSize: 14, color: Colors.surface },
});
