import { Wheel, Wheels } from './Wheel';

export interface DateBounds {
  minDate?: Date;
  maxDate?: Date;
}

interface DateWheelProps extends DateBounds {
  date: Date;
  /** Called with the start of the chosen day. */
  onDateChange: (date: Date) => void;
}

const firstDay = new Date(1900, 0, 1);
const lastDay = new Date(2100, 11, 31);

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());
const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** The day nearest to the wanted one that can be chosen. A date that is none counts as today. */
export function nearestDay(date: Date, { minDate = firstDay, maxDate = lastDay }: DateBounds) {
  const wanted = Number.isNaN(date.getTime()) ? new Date() : date;
  if (wanted > maxDate) return startOfDay(maxDate);
  return startOfDay(wanted < minDate ? minDate : wanted);
}

const count = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, at) => from + at);

/** Three wheels for year, month and day that offer only days within the bounds. */
export function DateWheel({ date, onDateChange, ...bounds }: DateWheelProps) {
  const { minDate = firstDay, maxDate = lastDay } = bounds;
  const [year, month, day] = [date.getFullYear(), date.getMonth(), date.getDate()];
  const isFirstYear = year === minDate.getFullYear();
  const isLastYear = year === maxDate.getFullYear();
  const isFirstMonth = isFirstYear && month === minDate.getMonth();
  const isLastMonth = isLastYear && month === maxDate.getMonth();

  const years = count(minDate.getFullYear(), maxDate.getFullYear());
  const months = count(isFirstYear ? minDate.getMonth() : 0, isLastYear ? maxDate.getMonth() : 11);
  const days = count(
    isFirstMonth ? minDate.getDate() : 1,
    isLastMonth ? maxDate.getDate() : daysIn(year, month),
  );

  /** The 31st becomes the last day of a shorter month. */
  const change = (newYear: number, newMonth: number, newDay: number) =>
    onDateChange(
      nearestDay(new Date(newYear, newMonth, Math.min(newDay, daysIn(newYear, newMonth))), bounds),
    );

  return (
    <Wheels>
      <Wheel
        label="年"
        rows={years.map((each) => `${each}年`)}
        index={years.indexOf(year)}
        onChange={(at) => change(years[at] ?? year, month, day)}
      />
      <Wheel
        label="月"
        rows={months.map((each) => `${each + 1}月`)}
        index={months.indexOf(month)}
        onChange={(at) => change(year, months[at] ?? month, day)}
      />
      <Wheel
        label="日"
        rows={days.map((each) => `${each}日`)}
        index={days.indexOf(day)}
        onChange={(at) => change(year, month, days[at] ?? day)}
      />
    </Wheels>
  );
}
