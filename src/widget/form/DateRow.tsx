import { StyleSheet } from 'react-native';

import { datePart, Format } from '@/core/dateFormat';
import { Util } from '@/core/Util';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { DateChooser } from './DateChooser';
import { FormLine } from './FormRow';

interface DateRowProps {
  title: string;
  /** A day, with or without a time behind it. */
  value: string;
  onChange: (text: string) => void;
  /** How a chosen day is written. */
  pattern?: string;
  placeholder?: string;
}

/** A row of a form for a day that is not in the future. */
export function DateRow(props: DateRowProps) {
  const { title, value, onChange, pattern = 'yyyy-MM-dd', placeholder } = props;
  const chooser = (
    <DateChooser
      date={value ? Util.getDate(value) : new Date()}
      maxDate={new Date()}
      onDateChange={(date) => onChange(Format(date, pattern))}
    />
  );
  return (
    <FormLine title={title} right={chooser}>
      <ZText style={[styles.day, !value && styles.empty]}>{datePart(value) || placeholder}</ZText>
    </FormLine>
  );
}

const styles = StyleSheet.create({
  day: { ...TextStyles.body, fontSize: 16 },
  empty: { color: Colors.muted },
});
