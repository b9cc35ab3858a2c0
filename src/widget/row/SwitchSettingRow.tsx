import { Colors } from '../theme';
import { SwitchRow, type SwitchRowProps } from './SwitchRow';

/** A `SwitchRow` with a quieter title. */
export const SwitchSettingRow = (row: SwitchRowProps) => (
  <SwitchRow titleStyle={{ color: Colors.muted }} {...row} />
);
