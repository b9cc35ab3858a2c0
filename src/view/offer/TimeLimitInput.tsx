/*
 * Edits a time window as a month, a day and two clock times. The parts live in this component's
 * own state, so a half-typed time can stand in its field. Each edit is merged into them, turned
 * into a whole window by `windowOf` and handed to the parent at once, valid or not.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '@/core/dateFormat';

import { toast } from '@/core/events';
import { DropDown } from '@/widget/form/DropDown';
import { FormLine } from '@/widget/form/FormRow';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { fieldStyle, Unit } from './offerParts';
import {
  choiceOf,
  daysOf,
  isClockTime,
  type TimeWindow,
  type WindowChoice,
  windowOf,
  wrongTime,
} from './timeWindow';

const upTo = (last: number) => Array.from({ length: last }, (_, at) => twoDigits(at + 1));
/**
 * The entry for no month takes index 0, so the index of a label is the number of its month.
 */
const months = ['无', ...upTo(12)];

interface TimeLimitInputProps {
  title: string;
  /** The window as it stands. */
  initial: TimeWindow;
  /** Told every change: see `windowRefusal`. */
  timeFunc: (window: TimeWindow) => void;
}

/** Two rows of a form: a day, and its hours from one time to another. */
export function TimeLimitInput({ title, initial, timeFunc }: TimeLimitInputProps) {
  // Worked out on the first render only: a later `initial` does not move the fields.
  const [choice, setChoice] = useState(() => choiceOf(initial));
  const days = choice.month ? upTo(daysOf(choice.month)) : ['无'];

  const change = (part: Partial<WindowChoice>) => {
    const next = { ...choice, ...part };
    setChoice(next);
    // Other hours leave a day in its year.
    const isNewDay = part.month !== undefined || part.day !== undefined;
    // The parts carry no year, so `windowOf` needs a date to find it from. A new day is placed
    // from today; new hours use the date in the window's end, 2028-03-05 for an end of 2028-03-05
    // 18:00:00.
    timeFunc(windowOf(next, isNewDay ? new Date() : new Date(initial.limit_end_time.slice(0, 10))));
  };

  const timeField = (name: 'from' | 'to', label: string) => (
    <ZTextInput
      accessibilityLabel={label}
      placeholder="HH:mm"
      maxLength={5}
      selectTextOnFocus
      style={styles.time}
      value={choice[name]}
      // Chinese keyboards write the colon in full width.
      onChangeText={(text) => change({ [name]: text.normalize('NFKC') })}
      onBlur={() => {
        // Checked on leaving and not on typing, as every time is incomplete for its first keys.
        // Both times are tested, whichever field is left.
        if (![choice.from, choice.to].every(isClockTime)) toast(wrongTime);
      }}
    />
  );

  // The day shown is capped at the length of the month while the chosen one is kept: 31 shows as
  // 30 in June, and as 31 again after a change to July.
  return (
    <View>
      <FormLine title={title}>
        <View style={styles.line}>
          <View style={styles.half}>
            <DropDown
              label="月份"
              options={months}
              value={choice.month}
              onChange={(month) => change({ month })}
            />
          </View>
          <Unit text="月" />
          <View style={[styles.half, styles.day]}>
            <DropDown
              label="日期"
              options={days}
              value={Math.min(choice.day, days.length) - 1}
              onChange={(index) => change({ day: index + 1 })}
            />
          </View>
          <Unit text="日" />
        </View>
      </FormLine>
      <FormLine title=" ">
        <View style={styles.line}>
          {timeField('from', '开始时间')}
          <Unit text="至" />
          {timeField('to', '结束时间')}
        </View>
      </FormLine>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  day: { marginLeft: 10 },
  time: { ...fieldStyle, textAlign: 'center' },
});
