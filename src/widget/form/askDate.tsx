import { useState } from 'react';

import { askInSheet } from '../dialog/askInSheet';
import { ConfirmSheet } from '../dialog/Sheet';
import { type DateBounds, DateWheel, nearestDay } from './DateWheel';

interface DateQuestion extends DateBounds {
  /** The day on which the wheels open; today when left out. */
  date?: Date;
}

/** The start of the day that the user confirms, or nothing. */
export const askDate = (question: DateQuestion = {}) =>
  askInSheet<Date>((answer) => <DateSheet {...question} answer={answer} />);

function DateSheet(props: DateQuestion & { answer: (date?: Date) => void }) {
  const { date = new Date(), answer, ...bounds } = props;
  const [chosen, setChosen] = useState(() => nearestDay(date, bounds));
  return (
    <ConfirmSheet onCancel={() => answer()} onConfirm={() => answer(chosen)}>
      <DateWheel {...bounds} date={chosen} onDateChange={setChosen} />
    </ConfirmSheet>
  );
}
