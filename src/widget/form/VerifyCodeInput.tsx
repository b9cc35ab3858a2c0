import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Button } from '../Button';
import { Colors } from '../theme';
import { useCountdown } from '../useCountdown';
import { BareRow, type FormRowProps } from './FormRow';

interface VerifyCodeInputProps extends Omit<FormRowProps, 'right'> {
  /** Asks for a code. Only the answer true starts the countdown. */
  onPress: () => boolean | undefined;
  rightText?: string;
  rightStyle?: StyleProp<TextStyle>;
  /** The length of the countdown in seconds. */
  defaultWaitSecend?: number;
}

const reGetText = '重新获取';

/** The field for a code that comes by text message, with the button that asks for one. */
export function VerifyCodeInput({
  onPress,
  rightText = '获取验证码',
  rightStyle,
  defaultWaitSecend = 60,
  ...props
}: VerifyCodeInputProps) {
  const { secondsLeft, start } = useCountdown();
  const disabled = !!secondsLeft;

  const ask = () => {
    if (onPress() === true) {
      start(defaultWaitSecend > 0 ? defaultWaitSecend : 60);
    }
  };
  const label = secondsLeft === undefined ? rightText : reGetText;

  return (
    <BareRow
      placeholder="请输入验证码"
      {...props}
      right={
        <Button
          name={disabled ? `${secondsLeft}秒后${reGetText}` : label}
          size="small"
          kind="plain"
          disabled={disabled}
          onPress={ask}
          style={[styles.button, rightStyle]}
          disableStyle={styles.waiting}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 100, paddingHorizontal: 0, fontSize: 12, color: Colors.disabled },
  waiting: { borderColor: Colors.disabled, color: Colors.muted, backgroundColor: Colors.surface },
});
