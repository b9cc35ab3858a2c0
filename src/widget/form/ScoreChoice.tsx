import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';

interface ScoreChoiceProps {
  /** What is scored, where a page has several scores. */
  title?: string;
  /** What a screen reader says after the number. */
  unit: string;
  full: ImageSourcePropType;
  empty: ImageSourcePropType;
  size: number;
  /** 0 while none is chosen. */
  value: number;
  onChange: (score: number) => void;
}

/** Five stars or hearts, filled up to the one that was tapped. */
export function ScoreChoice({ title, unit, full, empty, size, value, onChange }: ScoreChoiceProps) {
  return (
    <View role="radiogroup" aria-label={title} style={styles.row}>
      {[1, 2, 3, 4, 5].map((score) => (
        <Pressable
          key={score}
          role="radio"
          aria-label={`${title ?? ''}${score}${unit}`}
          aria-checked={score === value}
          style={styles.touch}
          onPress={() => onChange(score)}
        >
          <Image source={score <= value ? full : empty} style={{ width: size, height: size }} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  touch: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
