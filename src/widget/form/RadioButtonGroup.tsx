import { type Ref, useImperativeHandle, useState } from 'react';
import {
  Image,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { ImageRoots } from '@/core/config';
import { ThumbRoom } from '../ThumbRoom';
import { ZText } from '../ZText';

interface RadioButtonGroupHandle {
  /** Marks an item, or none with -1, without telling `currentChoiceFun`. */
  setCurrentIndex(index: number): void;
}

interface RadioButtonGroupProps {
  radioButtonTexts: string[];
  /** The item marked at first; -1 for none. */
  currentChoiceIndex?: number;
  /** Told of every tap. */
  currentChoiceFun?: (index: number) => void;
  /** A tap on the marked item takes the mark away and reports -1. */
  canBlank?: boolean;
  /** The address of the picture beside the marked item. */
  radioChoiceImage?: string;
  radioUnChoiceImage?: string;
  /** These styles replace the widget's own. */
  containerViewStyle?: StyleProp<ViewStyle>;
  tagViewStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textViewStyle?: StyleProp<TextStyle>;
  ref?: Ref<RadioButtonGroupHandle>;
}

/** A row of radio buttons. It keeps the choice by itself. */
export function RadioButtonGroup({
  radioButtonTexts,
  currentChoiceIndex = 0,
  currentChoiceFun,
  canBlank = false,
  radioChoiceImage = `${ImageRoots.WIDGET}radio_button_c.png`,
  radioUnChoiceImage = `${ImageRoots.WIDGET}radio_button.png`,
  containerViewStyle = styles.row,
  tagViewStyle = styles.item,
  imageStyle = styles.picture,
  textViewStyle,
  ref,
}: RadioButtonGroupProps) {
  const [chosen, setCurrentIndex] = useState(currentChoiceIndex);
  useImperativeHandle(ref, () => ({ setCurrentIndex }), []);

  const choose = (index: number) => {
    const choice = canBlank && index === chosen ? -1 : index;
    setCurrentIndex(choice);
    currentChoiceFun?.(choice);
  };

  return (
    <View role="radiogroup" style={containerViewStyle}>
      {radioButtonTexts.map((text, index) => {
        const isChosen = index === chosen;
        return (
          <Pressable
            key={text}
            role="radio"
            aria-checked={isChosen}
            style={tagViewStyle}
            onPress={() => choose(index)}
          >
            <ThumbRoom />
            <Image
              source={{ uri: isChosen ? radioChoiceImage : radioUnChoiceImage }}
              accessible={false}
              style={imageStyle}
            />
            <ZText style={textViewStyle}>{text}</ZText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  item: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
  },
  picture: { width: 15, height: 15 },
});
