import { StyleSheet } from 'react-native';

import { Button } from '../Button';
import { secondLook } from '../page/PageButton';
import { ThemeStyle } from '../theme';

interface SubmitButtonProps {
  name: string;
  disabled?: boolean;
  /** Stands behind the page's main button. */
  isSecond?: boolean;
  /** Takes something away for good. */
  isDanger?: boolean;
  onPress: () => void;
}

/** The wide button at the end of a page. */
export function SubmitButton({ isSecond, isDanger, ...button }: SubmitButtonProps) {
  return (
    <Button
      {...button}
      ableStyle={[styles.button, isSecond && secondLook, isDanger && styles.danger]}
      disableStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    height: 46,
    lineHeight: 46,
    marginTop: 16,
    borderRadius: 23,
    fontSize: 17,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  danger: { backgroundColor: ThemeStyle.backgroundFf5858 },
});
