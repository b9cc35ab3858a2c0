import { useState } from 'react';
import { Animated, StyleSheet, type TextInputProps } from 'react-native';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { useSlidingHeight } from './useSlidingHeight';

const lineHeight = 20;
const margin = 7;
/** A part of the next line shows in the margin that there is more to scroll to. */
const maxHeight = 6 * lineHeight + 2 * margin;

/** A text field that grows with its lines. */
export function GrowingInput({ value = '', ...props }: TextInputProps) {
  const [textHeight, setTextHeight] = useState(lineHeight);
  const height = useSlidingHeight(Math.min(textHeight + 2 * margin, maxHeight));
  return (
    <Animated.View style={[styles.box, { height }]}>
      <ZTextInput {...props} value={value} multiline style={[styles.text, styles.input]} />
      {/* A browser's field tells its own height, not that of its lines. */}
      <ZText
        aria-hidden
        style={[styles.text, styles.measure]}
        // Under another screen it has no height.
        onLayout={({ nativeEvent }) => setTextHeight((last) => nativeEvent.layout.height || last)}
      >
        {`${value}\u200b`}
      </ZText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderRadius: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.disabled,
    backgroundColor: Colors.surface,
    overflow: 'hidden',
  },
  text: { paddingHorizontal: 10, fontSize: 15, lineHeight },
  input: { height: '100%', paddingVertical: margin - 1, textAlignVertical: 'top' },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
