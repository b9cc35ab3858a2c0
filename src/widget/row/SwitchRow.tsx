import { StyleSheet } from 'react-native';

import { SwitchSettingRow, type SwitchSettingRowProps } from './SwitchSettingRow';

/** A `SwitchSettingRow` that lines up with an `ImageRow`, its hint beside the switch. */
export const SwitchRow = ({ style, ...props }: SwitchSettingRowProps) => (
  <SwitchSettingRow
    {...props}
    style={[styles.row, style]}
    titleStyle={styles.title}
    tipsStyle={styles.tips}
  />
);

const styles = StyleSheet.create({
  row: { height: 50, paddingHorizontal: 15 },
  title: { fontSize: 18, color: '#333' },
  tips: { marginRight: 8, textAlign: 'right', color: '#bbb' },
});
