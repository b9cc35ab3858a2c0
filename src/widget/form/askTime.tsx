/*
 * Opens a sheet with an hour and a minute wheel and answers with the confirmed time as text. The
 * state holds row positions, which are looked up in `hours` and `minutes` only on confirming.
 */
import { useState } from 'react';
import { askInSheet } from '../dialog/askInSheet';
import { ConfirmSheet } from '../dialog/Sheet';
import { hours, minutes } from './clockRows';
import { Wheel, Wheels } from './Wheel';

/** The time of day that the user confirms, as `09:05`, or nothing. The wheels open on this hour. */
export const askTime = (start: number) =>
  askInSheet<string>((answer) => <TimeSheet {...{ start, answer }} />);

/**
 * `start` is used as a row of `hours`, so it must be a whole number from 0 to 23. Minutes begin at
 * the first row.
 */
function TimeSheet({ start, answer }: { start: number; answer: (time?: string) => void }) {
  const [hour, setHour] = useState(start);
  const [minute, setMinute] = useState(0);
  return (
    <ConfirmSheet
      onCancel={() => answer()}
      onConfirm={() => answer(`${hours[hour]}:${minutes[minute]}`)}
    >
      <Wheels>
        <Wheel label="时" rows={hours} index={hour} onChange={setHour} />
        <Wheel label="分" rows={minutes} index={minute} onChange={setMinute} />
      </Wheels>
    </ConfirmSheet>
  );
}
