import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, type TextStyle } from 'react-native';

import { toast } from '@/core/events';
import { ZTextInput } from '../form/ZTextInput';
import type { NumberRule, Verdict } from './numberRules';

/** None of these reports anything. */
export interface NumberFieldHandle {
  setCanChange(editable: boolean): void;
  setDefaultValue(text: string): void;
  /** Empties the field. */
  initAttribute(): void;
  blur(): void;
}

export interface NumberFieldProps {
  /** The text at first; later changes go through the handle. */
  value?: string;
  placeholder?: string;
  /** What the number is, for people who cannot see the title beside it. */
  label?: string;
  editable?: boolean;
  /** A number that the field begins with is replaced by typing, unless this says otherwise. */
  selectTextOnFocus?: boolean;
  style?: StyleProp<TextStyle>;
  onFocus?: () => void;
  /** Hears of every text that the field takes, also while it reports no number. */
  onText?: (text: string) => void;
  ref?: Ref<NumberFieldHandle>;
}

interface RuledProps extends NumberFieldProps {
  rule: NumberRule;
  onValue?: (value: number) => void;
  isWhole?: boolean;
}

/** The field under every number that people type. Its rule decides, not the keyboard. */
export function NumberField(props: RuledProps) {
  const {
    rule,
    onValue,
    isWhole,
    value = '',
    label,
    editable = true,
    onFocus,
    onText,
    ref,
    ...look
  } = props;
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(value);
  const [canChange, setCanChange] = useState(true);
  const isEditable = editable && canChange;
  // A phone tells of a lost focus later: by then the owner may have replaced the text.
  const latest = useRef(value);

  const show = (next: string) => {
    latest.current = next;
    setText(next);
  };

  useImperativeHandle(ref, () => ({
    setCanChange,
    setDefaultValue: show,
    initAttribute: () => show(''),
    blur: () => input.current?.blur(),
  }));

  const follow = (verdict: Verdict) => {
    if (verdict.text !== undefined) {
      show(verdict.text);
      onText?.(verdict.text);
    }
    if (verdict.value !== undefined) onValue?.(verdict.value);
    toast(verdict.toast);
  };

  return (
    <ZTextInput
      selectTextOnFocus={value !== ''}
      {...look}
      style={[styles.field, look.style]}
      ref={input}
      aria-label={label}
      inputMode={isWhole ? 'numeric' : 'decimal'}
      value={text}
      readOnly={!isEditable}
      // Chinese keyboards write digits in full width, and their own full stop.
      onChangeText={(typed) => follow(rule.typed(typed.normalize('NFKC').replace('。', '.')))}
      // A browser gives the focus to a field that cannot be edited, too.
      onFocus={() => isEditable && onFocus?.()}
      onBlur={() => isEditable && follow(rule.left(latest.current))}
    />
  );
}

const styles = StyleSheet.create({ field: { height: 44, minWidth: 0, fontSize: 16 } });
