import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ZText } from '../ZText';
import { PressRow } from './PressRow';
import { ThemeSwitch } from './ThemeSwitch';

export interface SwitchSettingRowProps {
  title: string;
  tips?: string;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  /** A press beside the switch. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  tipsStyle?: StyleProp<TextStyle>;
}

/** The switch moves when the screen passes its new value, so it never shows what was not saved. */
export function SwitchSettingRow(props: SwitchSettingRowProps) {
  const { title, tips, value = false, onValueChange, onPress, style } = props;
  return (
    <PressRow holdsControl onPress={onPress} style={[styles.row, style]}>
      <ZText style={[styles.title, props.titleStyle]}>{title}</ZText>
      <ZText style={[styles.tips, props.tipsStyle]}>{tips}</ZText>
      <ThemeSwitch label={title} value={value} onValueChange={onValueChange} />
    </PressRow>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 10, paddingHorizontal: 20 },
  title: { flexShrink: 0, maxWidth: '60%', fontSize: 16, color: '#666' },
  tips: { flex: 1, marginLeft: 8, fontSize: 12 },
});
