import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { toast } from '@/core/events';

/** Answers what is wrong with a value, and nothing for one that will do. */
type Rule<Value, Values = unknown> = (value: Value, values: Values) => string | false | undefined;

export type Rules<Values> = { [Name in keyof Values]?: Rule<Values[Name], Values> };

type TextName<Values> = {
  [Name in keyof Values]: Values[Name] extends string ? Name : never;
}[keyof Values];

/** What ties an input to its field. */
export interface TextProps {
  value: string;
  inputRef: (input: TextInput | null) => void;
  onChangeText: (text: string) => void;
  onBlur: () => void;
}

/** A field is also left by the tap that sends the form or closes it, which has the last word. */
const tapTime = 150;

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;

/**
 * The values of a form and a rule for each field that has one. A text is checked when it is left;
 * on sending all are checked in the order of the rules, and the first refusal is told.
 *
 *     const form = useForm({ phone: '' }, { phone: (phone) => !isPhone(phone) && '请输入正确的手机号' });
 *     <FormRow title="联系电话" {...form.text('phone')} />
 */
export function useForm<Values extends object>(
  initial: Values,
  rules: Rules<NoInfer<Values>> = {},
) {
  type Name = keyof Values;
  const [start, setStart] = useState(initial);
  const [values, setValues] = useState(initial);
  const [visits, setVisits] = useState<{ [name in Name]?: 'typing' | 'left' }>({});
  const inputs = useRef(new Map<Name, TextInput | null>());
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  const refusalOf = (name: Name) => rules[name]?.(values[name], values) || undefined;
  const firstWrong = (names: Name[]) =>
    (names.length > 0 ? names : (Object.keys(rules) as Name[])).find(refusalOf);

  const set = (changes: Partial<Values> | ((held: Values) => Partial<Values>)) =>
    setValues((held) => ({
      ...held,
      ...(typeof changes === 'function' ? changes(held) : changes),
    }));

  const field = <N extends Name>(name: N) => ({
    value: values[name],
    onChange: (value: Values[N]) => setValues((held) => ({ ...held, [name]: value })),
  });

  return {
    values,
    set,
    /** Which texts are being typed, and which have been left. */
    visits,
    /** Whether anything differs from what the form began with. */
    isChanged: JSON.stringify(values) !== JSON.stringify(start),

    /** Begins anew with these values, as from a draft. */
    reset(changes: Partial<Values> = {}) {
      setStart({ ...start, ...changes });
      setValues({ ...start, ...changes });
    },

    /** Whether these fields will do, or all when none is named. Tells the first refusal. */
    check(...names: Name[]): boolean {
      clearTimeout(leaving.current);
      const wrong = firstWrong(names);
      if (wrong !== undefined) toast(refusalOf(wrong));
      return wrong === undefined;
    },

    /** The same without a word. */
    passes: (...names: Name[]) => firstWrong(names) === undefined,

    /** For a form whose rules only advise: its own refusal, if any, is told in their place. */
    allows(refusal: string | false | undefined): boolean {
      clearTimeout(leaving.current);
      if (refusal) toast(refusal);
      return !refusal;
    },

    focus: (name: Name) => inputs.current.get(name)?.focus(),

    /** For a control that takes `value` and `onChange`. */
    field,

    /** For a `FormRow` that is typed in. */
    text: (name: TextName<Values>): TextProps => ({
      value: values[name] as string,
      inputRef: (input: TextInput | null) => void inputs.current.set(name, input),
      onChangeText(text: string) {
        field(name).onChange(text as Values[typeof name]);
        setVisits((held) => ({ ...held, [name]: 'typing' }));
      },
      onBlur() {
        setVisits((held) => ({ ...held, [name]: 'left' }));
        const refusal = refusalOf(name);
        if (!refusal) return;
        clearTimeout(leaving.current);
        leaving.current = setTimeout(() => toast(refusal), tapTime);
      },
    }),
  };
}
