import { type StyleProp, StyleSheet, Switch, type ViewStyle } from 'react-native';

import { PressRow } from './PressRow';
import { ThemeStyle } from './theme';
import { ZText } from './ZText';

interface SwitchSettingRowProps {
  title: string;
  tips?: string;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  /** A press beside the switch. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The switch moves when the screen passes its new value, so it never shows what was not saved. */
export function SwitchSettingRow(props: SwitchSettingRowProps) {
  const { title, tips, value = false, onValueChange, onPress, style } = props;
  return (
    <PressRow holdsControl onPress={onPress} style={[styles.row, style]}>
      <ZText style={styles.title}>{title}</ZText>
      <ZText style={styles.tips}>{tips}</ZText>
      <Switch
        accessibilityLabel={title}
        value={value}
        onValueChange={onValueChange}
        trackColor={{ false: ThemeStyle.backgroundGray, true: ThemeStyle.backgroundTheme }}
        thumbColor="white"
        {...browserLook}
      />
    </PressRow>
  );
}

/** In a browser the switch takes the colour of its knob from a property of its own when it is on. */
const browserLook: object = { activeThumbColor: 'white' };

const styles = StyleSheet.create({
  row: { paddingVertical: 10, paddingHorizontal: 20 },
  title: { fontSize: 16, color: '#666' },
  tips: { flex: 1, marginLeft: 8, fontSize: 12 },
});
