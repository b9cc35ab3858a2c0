import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Button } from '../Button';
import { CommonStyle } from '../theme';

interface PageButtonProps {
  name: string;
  /** Stands behind the page's main button. */
  isSecond?: boolean;
  style?: StyleProp<TextStyle>;
  onPress: () => void;
}

/** A button in the middle of a page. Those at its end are `SubmitButton`s. */
export const PageButton = ({ isSecond, style, ...button }: PageButtonProps) => (
  <Button {...button} ableStyle={[styles.button, isSecond && secondLook, style]} />
);

const styles = StyleSheet.create({
  button: { height: 40, minWidth: 150, paddingHorizontal: 20, borderRadius: 20, fontSize: 16 },
});

/** Outlined instead of filled. */
export const secondLook: TextStyle = {
  color: CommonStyle.dominantTone,
  borderWidth: 1,
  borderColor: CommonStyle.dominantTone,
  backgroundColor: '#fff',
};
