import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { InputRow, type InputRowProps } from './InputRow';

interface VerifyCodeInputProps extends Omit<InputRowProps, 'children'> {
  /** Asks for a code. Only the answer true starts the countdown. */
  onPress: () => boolean | undefined;
  rightText?: string;
  rightStyle?: StyleProp<TextStyle>;
  /** The length of the countdown in seconds. */
  defaultWaitSecend?: number;
}

const timerInterval = 1000;
const reGetText = '重新获取';

/** The field for a code that comes by text message, with the button that asks for one. */
export function VerifyCodeInput({
  onPress,
  rightText = '获取验证码',
  rightStyle,
  defaultWaitSecend = 60,
  ...props
}: VerifyCodeInputProps) {
  const [secondsLeft, setSecondsLeft] = useState<number>();
  const disabled = !!secondsLeft;

  useEffect(() => {
    if (!disabled) return;
    const timer = setInterval(() => setSecondsLeft((left = 0) => left - 1), timerInterval);
    return () => clearInterval(timer);
  }, [disabled]);

  const ask = () => {
    if (!disabled && onPress() === true) {
      setSecondsLeft(defaultWaitSecend > 0 ? defaultWaitSecend : 60);
    }
  };
  const label = secondsLeft === undefined ? rightText : reGetText;

  return (
    <InputRow placeholder="请输入验证码" {...props}>
      <ZText style={[styles.button, rightStyle]} onPress={ask} aria-disabled={disabled}>
        {disabled ? `${secondsLeft}秒后${reGetText}` : label}
      </ZText>
    </InputRow>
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
