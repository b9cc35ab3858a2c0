import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native';

import { ZText } from './ZText';

interface ButtonProps {
  name: string;
  onPress: () => void;
  disabled?: boolean;
  ableStyle?: StyleProp<TextStyle>;
  disableStyle?: StyleProp<TextStyle>;
  /** Shown in place of the name. */
  children?: ReactNode;
}

export function Button({
  name,
  onPress,
  disabled,
  ableStyle,
  disableStyle,
  children,
}: ButtonProps) {
  const look = disabled ? [styles.disabled, disableStyle] : [styles.able, ableStyle];
  const [label, box] = splitLook([styles.common, look]);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      disabled={disabled}
      onPress={() => onPress()}
      style={box}
    >
      {typeof children === 'object' ? children : <ZText style={label}>{children ?? name}</ZText>}
    </TouchableOpacity>
  );
}

const isTextStyle = (key: string) => /^(color|font|letter|line|text)/.test(key);

/** One look serves the box and its label: what concerns the text goes to the label. */
function splitLook(look: StyleProp<TextStyle>): [TextStyle, TextStyle] {
  const entries = Object.entries(StyleSheet.flatten(look));
  return [
    Object.fromEntries(entries.filter(([key]) => isTextStyle(key))),
    Object.fromEntries(entries.filter(([key]) => !isTextStyle(key))),
  ];
}

const styles = StyleSheet.create({
  common: {
    height: 20,
    lineHeight: 20,
    borderRadius: 3,
    color: 'white',
    textAlign: 'center',
    justifyContent: 'center',
  },
  able: { backgroundColor: '#63b4fc' },
  disabled: { backgroundColor: '#BCBCBC' },
});
