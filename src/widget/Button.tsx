import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native';

import { ThumbRoom } from './ThumbRoom';
import { Colors } from './theme';
import { ZText } from './ZText';

const filled = (color: string) => ({
  color: Colors.surface,
  borderColor: 'transparent',
  backgroundColor: color,
});

const outlined = (color: string, borderColor: string) => ({
  color,
  borderColor,
  backgroundColor: Colors.surface,
});

const kinds = {
  main: filled(Colors.button),
  /** Stands beside or behind the main button. */
  outline: outlined(Colors.link, Colors.brand),
  /** Cancels, or is seldom wanted. */
  plain: outlined(Colors.text, Colors.disabled),
  /** Takes something away for good. */
  danger: filled(Colors.danger),
  /** Only its words. */
  link: { color: Colors.link, borderColor: 'transparent', minWidth: 0, paddingHorizontal: 0 },
} satisfies Record<string, TextStyle>;

const sizes = {
  /** Ends a page, and keeps its distance from what stands above it. */
  wide: { height: 46, marginTop: 16, paddingHorizontal: 20, borderRadius: 23, fontSize: 17 },
  medium: { height: 40, minWidth: 96, paddingHorizontal: 20, borderRadius: 20, fontSize: 16 },
  /** In a row or on a card. */
  small: { height: 30, minWidth: 60, paddingHorizontal: 12, borderRadius: 15, fontSize: 13 },
} satisfies Record<string, TextStyle>;

export interface ButtonProps {
  name: string;
  onPress: () => void;
  kind?: keyof typeof kinds;
  size?: keyof typeof sizes;
  disabled?: boolean;
  /** Of box and label together, as are the two that hold only while it is enabled or disabled. */
  style?: StyleProp<TextStyle>;
  ableStyle?: StyleProp<TextStyle>;
  disableStyle?: StyleProp<TextStyle>;
  /** Shown in place of the name. */
  children?: ReactNode;
}

/** The app's text button. */
export function Button(props: ButtonProps) {
  const { name, onPress, kind = 'main', size = 'medium', disabled, children } = props;
  const state = disabled
    ? [kind === 'link' ? styles.disabledLink : styles.disabled, props.disableStyle]
    : props.ableStyle;
  const [label, box] = splitLook([styles.common, sizes[size], kinds[kind], props.style, state]);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      disabled={disabled}
      onPress={() => onPress()}
      style={box}
    >
      <ThumbRoom />
      {typeof children === 'object' ? (
        children
      ) : (
        <ZText style={label} numberOfLines={1}>
          {children ?? name}
        </ZText>
      )}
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
  common: { borderWidth: 1, textAlign: 'center', justifyContent: 'center' },
  disabled: filled(Colors.buttonDisabled),
  disabledLink: { color: Colors.buttonDisabled },
});
