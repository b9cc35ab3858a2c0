import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ThumbRoom } from '../ThumbRoom';
import { Colors } from '../theme';
import { ZText } from '../ZText';

/** Neither of these reports anything. */
export interface TagChooserHandle {
  /** Works while it is locked, too. */
  setCurrentPosition(index: number): void;
  setCanChoice(canChoice: boolean): void;
}

interface TagChooserProps {
  radioTagsTexts: readonly string[];
  /** The tag chosen at first. */
  currentChoiceIndex?: number;
  /** Whether it takes taps at first. */
  canChoice?: boolean;
  /** Told of every tap, also on the chosen tag. */
  currentChoiceFun?: (index: number) => void;
  /** Beside a title they begin where the fields of the other rows do; else they are spread. */
  isAtStart?: boolean;
  ref?: Ref<TagChooserHandle>;
}

/** A row of tags of which one is chosen. It keeps the choice by itself. */
export function TagChooser({ radioTagsTexts, currentChoiceFun, ref, ...start }: TagChooserProps) {
  const [chosen, setCurrentPosition] = useState(start.currentChoiceIndex ?? 0);
  const [canChoice, setCanChoice] = useState(start.canChoice ?? true);
  useImperativeHandle(ref, () => ({ setCurrentPosition, setCanChoice }), []);

  return (
    <View role="radiogroup" style={[styles.row, start.isAtStart && styles.atStart]}>
      {radioTagsTexts.map((text, index) => (
        <Pressable
          key={text}
          role="radio"
          aria-checked={index === chosen}
          disabled={!canChoice}
          style={[styles.tag, !canChoice && styles.locked, index === chosen && styles.chosen]}
          onPress={() => {
            setCurrentPosition(index);
            currentChoiceFun?.(index);
          }}
        >
          <ThumbRoom />
          <ZText style={index === chosen && styles.chosenText}>{text}</ZText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', columnGap: 10 },
  atStart: { justifyContent: 'flex-start' },
  tag: {
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderRadius: 3,
    borderColor: '#797979',
  },
  locked: { backgroundColor: Colors.disabled },
  chosen: { borderColor: Colors.brand, backgroundColor: Colors.brand },
  chosenText: { color: Colors.surface },
});
