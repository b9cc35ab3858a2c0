import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ZText } from '../ZText';
import { PressRow } from './PressRow';

interface TitleValueRowProps {
  title: string;
  value?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A setting's name and its current value. */
export function TitleValueRow({ title, value, onPress, style }: TitleValueRowProps) {
  return (
    <PressRow onPress={onPress} style={[styles.row, style]}>
      <ZText style={styles.title}>{title}</ZText>
      <ZText style={styles.value} numberOfLines={1}>
        {value}
      </ZText>
    </PressRow>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, paddingHorizontal: '5%' },
  title: { flexShrink: 0, maxWidth: '70%', fontSize: 16 },
  value: { flex: 1, marginLeft: 10, textAlign: 'right' },
});
