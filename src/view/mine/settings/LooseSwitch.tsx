import { useState } from 'react';
import type { SwitchRowProps } from '@/widget/row/SwitchRow';
import { SwitchSettingRow } from '@/widget/row/SwitchSettingRow';

/** A switch that begins at `value` and moves on the screen only. */
export function LooseSwitch({ value, ...row }: Pick<SwitchRowProps, 'title' | 'tips' | 'value'>) {
  const [isOn, setIsOn] = useState(value);
  return <SwitchSettingRow {...row} value={isOn} onValueChange={setIsOn} />;
}
