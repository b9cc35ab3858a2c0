import { Pressable, StyleSheet, View } from 'react-native';

import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';

interface CircleChoiceProps {
  options: readonly string[];
  /** The position of the chosen option; -1 for none. */
  value: number;
  onChange: (index: number) => void;
  /** Each option is a row of its own, with its circle at the end. */
  isList?: boolean;
}

/** One of a few options, each with a circle. Side by side they stand in a `FormLine`. */
export function CircleChoice({ options, value, onChange, isList }: CircleChoiceProps) {
  return (
    <View role="radiogroup" style={!isList && styles.group}>
      {options.map((text, index) => {
        const isChosen = index === value;
        return (
          <Pressable
            key={text}
            role="radio"
            aria-checked={isChosen}
            style={[styles.option, isList && styles.row]}
            onPress={() => onChange(index)}
          >
            <View style={[styles.circle, isChosen && styles.filled]}>
              {isChosen ? <View style={styles.dot} /> : null}
            </View>
            <ZText style={[TextStyles.body, isChosen && styles.chosen]}>{text}</ZText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  option: { minWidth: 44, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  row: {
    minHeight: 50,
    paddingHorizontal: 15,
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  circle: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 9,
    borderColor: Colors.muted,
  },
  filled: { borderColor: Colors.brand, backgroundColor: Colors.brand },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.surface },
  chosen: { color: Colors.link },
});
