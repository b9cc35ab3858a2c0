import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Area } from '@/widget/form/askArea';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { FormLine, FormRow, type FormRowProps } from '@/widget/form/FormRow';
import { RegionRow } from '@/widget/form/RegionRow';
import { type Form, type Rules, useForm } from '@/widget/form/useForm';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface Shown<Values> {
  /** Left out: always. */
  when?: (values: Values) => boolean;
  /** Has a red star while it is empty. */
  isStarred?: boolean;
}

interface TextField extends Omit<FormRowProps, 'value'> {
  title: string;
  /** What will do, and what is told when the field is left with anything else. */
  check?: [passes: (text: string) => boolean, complaint: string];
  /** Stays under the field after such a complaint. */
  tip?: string;
  /** Rewrites the text when the field is left. */
  tidy?: (text: string) => string;
}

interface ChoiceField {
  title: string;
  options: readonly string[];
  /** The value of the first option; the others follow it. */
  first?: number;
}

/** The rows of a form, in their order, by the names of their values. */
export type Fields<Values> = {
  [Name in keyof Values]?: Shown<Values> &
    (Values[Name] extends string
      ? TextField
      : Values[Name] extends number
        ? ChoiceField
        : { isRegion: true });
};

type AnyValues = Record<string, unknown>;
type AnyField = Shown<AnyValues> & (TextField | ChoiceField | { isRegion: true });

const entriesOf = (fields: object) => Object.entries(fields) as [string, AnyField][];

export const isFilled = (text: string) => text !== '';

export const noArea: Area = { province: '', city: '', district: '' };

/** The state of a form whose rules are the checks of its fields. */
export function useFields<Values extends object>(initial: Values, fields: Fields<NoInfer<Values>>) {
  const rules = entriesOf(fields).flatMap(([name, field]) => {
    if (!('check' in field && field.check)) return [];
    const { check, tidy = String } = field;
    return [[name, (text: string) => !check[0](tidy(text)) && check[1]]];
  });
  return useForm(initial, Object.fromEntries(rules) as Rules<Values>);
}

/** The rows for a `Section`. */
export function rowsOf<Values extends object>(typed: Form<Values>, fields: Fields<Values>) {
  const form = typed as unknown as Form<AnyValues>;
  return entriesOf(fields)
    .filter(([, { when }]) => !when || when(form.values))
    .map(([name, field]) => <Fragment key={name}>{rowOf(form, name, field)}</Fragment>);
}

const star = <ZText style={{ marginLeft: 6, color: Colors.danger }}>*</ZText>;

function rowOf(form: Form<AnyValues>, name: string, { when, isStarred, ...field }: AnyField) {
  const { value, onChange } = form.field(name);
  if ('isRegion' in field) {
    const area = value as Area;
    return (
      <RegionRow value={area} onChange={onChange} right={isStarred && !area.province && star} />
    );
  }
  if ('options' in field) {
    const { title, options, first = 0 } = field;
    return (
      <FormLine title={title}>
        <CircleChoice
          options={options}
          value={Number(value) - first}
          onChange={(at) => onChange(first + at)}
        />
      </FormLine>
    );
  }
  const { check, tip, tidy, ...row } = field;
  const text = form.text(name as never);
  const leave = () => {
    if (tidy) onChange(tidy(text.value));
    text.onBlur();
  };
  const isWrong = form.visits[name] === 'left' && !form.passes(name);
  return (
    <View>
      <FormRow {...row} {...text} onBlur={leave} right={isStarred && !value && star} />
      {tip && isWrong ? <ZText style={styles.tip}>{tip}</ZText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tip: { paddingLeft: 101, paddingBottom: 8, fontSize: 12, color: Colors.danger },
});
