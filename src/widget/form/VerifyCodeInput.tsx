import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Colors } from '../theme';
import { useCountdown } from '../useCountdown';
import { ZText } from '../ZText';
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
    if (!disabled && onPress() === true) {
      start(defaultWaitSecend > 0 ? defaultWaitSecend : 60);
    }
  };
  const label = secondsLeft === undefined ? rightText : reGetText;

  return (
    <BareRow
      placeholder="请输入验证码"
      {...props}
      right={
        <ZText style={[styles.button, rightStyle]} onPress={ask} aria-disabled={disabled}>
          {disabled ? `${secondsLeft}秒后${reGetText}` : label}
        </ZText>
      }
    />
  );
}

const styles = StyleSheet.create({
  button: {
    width: 100,
    height: 30,
    lineHeight: 28,
    fontSize: 12,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 15,
    borderColor: Colors.disabled,
    color: Colors.disabled,
  },
});
