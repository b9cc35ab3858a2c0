import { StyleSheet } from 'react-native';

import { Row, type RowProps } from './Row';
import { ThemeSwitch } from './ThemeSwitch';

export interface SwitchRowProps
  extends Pick<RowProps, 'title' | 'detail' | 'icon' | 'style' | 'titleStyle'> {
  tips?: string;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  /** A press beside the switch. */
  onPress?: () => void;
}

/** The switch moves when the screen passes its new value, so it never shows what was not saved. */
export const SwitchRow = ({ tips, value = false, onValueChange, ...row }: SwitchRowProps) => (
  <Row
    {...row}
    value={tips}
    valueLines={2}
    valueStyle={styles.tips}
    control={<ThemeSwitch label={row.title} value={value} onValueChange={onValueChange} />}
  />
);

const styles = StyleSheet.create({ tips: { fontSize: 12 } });
