import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from './theme';
import { ZText } from './ZText';

const tones = {
  info: [Colors.link, Colors.brandTint],
  success: [Colors.success, Colors.successTint],
  warning: [Colors.warning, Colors.warningTint],
  danger: [Colors.danger, Colors.dangerTint],
  muted: [Colors.muted, Colors.ground],
} as const;

export interface TagProps {
  text: string;
  tone?: keyof typeof tones;
  style?: StyleProp<ViewStyle>;
}

/** A small label that tells a state or a kind. */
export function Tag({ text, tone = 'info', style }: TagProps) {
  const [color, backgroundColor] = tones[tone];
  return (
    // The outer box keeps the label as wide as its text, in a column as in a row.
    <View style={[styles.place, style]}>
      <ZText style={[styles.tag, { color, backgroundColor }]} numberOfLines={1}>
        {text}
      </ZText>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center' },
  tag: { paddingHorizontal: 6, borderRadius: 4, overflow: 'hidden', fontSize: 12, lineHeight: 20 },
});
