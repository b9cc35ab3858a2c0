import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';

interface FieldRule {
  /** Whether the text will do while it is still being typed. */
  accepts: (text: string) => boolean;
  /** What is said when the field is left with a text that will not do. */
  refusal: (text: string) => string | undefined;
}

const rule = (accepts: (text: string) => boolean, message: string): FieldRule => ({
  accepts,
  refusal: (text) => (accepts(text) ? undefined : message),
});

export const phoneRule = rule(Util.IsCorrectPhone, '请输入正确的手机号码');

export const newPasswordRule = (message: string) => rule(Util.IsCorrectPass, message);

export const payPasswordRule = rule((text) => /^\d{6}$/.test(text), '请输入正确的6位数字密码');

/** Six digits are expected, but the server may send fewer. */
export const codeRule: FieldRule = {
  accepts: (text) => /^\d{6}$/.test(text),
  refusal: (text) => (/^\d{4,6}$/.test(text) ? undefined : '请输入数字验证码'),
};

/** A password that exists already: whatever was typed goes to the server. */
export const anyText: FieldRule = { accepts: () => true, refusal: () => undefined };

export type Field = ReturnType<typeof useField>;

/** One field of an account form. It speaks up when it is left, not while it is typed. */
export function useField({ accepts, refusal }: FieldRule) {
  const [{ text, isValid }, setField] = useState({ text: '', isValid: false });
  const inputRef = useRef<TextInput>(null);

  /** Judges the text as on leaving the field, and says what is wrong with it. */
  const check = () => {
    const message = refusal(text);
    setField((held) => ({ ...held, isValid: !refusal(held.text) }));
    toast(message);
    return !message;
  };

  return {
    text,
    /** Whether the form may be sent with it. */
    isValid,
    check,
    /** The same without a word. */
    passes: () => !refusal(text),
    focus: () => inputRef.current?.focus(),
    /** For the input. */
    input: {
      value: text,
      inputRef,
      onChangeText: (typed: string) => setField({ text: typed, isValid: accepts(typed) }),
      onBlur: () => void check(),
    },
  };
}
