import { StyleSheet } from 'react-native';

import { SwitchSettingRow, type SwitchSettingRowProps } from './SwitchSettingRow';

/** A `SwitchSettingRow` with a dark label and its hint beside the switch. */
export const SwitchRow = (props: SwitchSettingRowProps) => (
  <SwitchSettingRow {...props} titleStyle={styles.title} tipsStyle={styles.tips} />
);

const styles = StyleSheet.create({
  title: { color: '#333' },
  tips: { marginRight: 8, textAlign: 'right', color: '#bbb' },
});
