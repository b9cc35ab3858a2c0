import { useRef } from 'react';
import { useFollowed } from '../useFollowed';
import { SwitchRow, type SwitchRowProps } from './SwitchRow';

interface SavedSwitchRowProps extends Omit<SwitchRowProps, 'onValueChange'> {
  value: boolean;
  /** Answers whether the new position was taken. */
  save: (value: boolean) => Promise<boolean>;
}

/** A setting that the server keeps: its switch moves at once, and back when the server refuses. */
export function SavedSwitchRow({ value, save, ...row }: SavedSwitchRowProps) {
  const [shown, setShown] = useFollowed(value);
  const isSaving = useRef(false);

  const change = async (wanted: boolean) => {
    if (isSaving.current) return;
    isSaving.current = true;
    setShown(wanted);
    if (!(await save(wanted))) setShown(!wanted);
    isSaving.current = false;
  };

  return <SwitchRow {...row} value={shown} onValueChange={change} />;
}
