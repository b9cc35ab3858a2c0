/*
 * Draws a red count whose box has two widths: 20 for counts up to 99, and 30 from 100 on, where
 * the text becomes 99+.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme';
import { ZText } from '../ZText';

interface UnreadBadgeProps {
  count: number;
  style?: StyleProp<ViewStyle>;
}

/** How much waits to be read; nothing when nothing does. */
export function UnreadBadge({ count, style }: UnreadBadgeProps) {
  if (count <= 0) return null;
  // The caller's style comes last, so it overrides the badge's own size or colour.
  return (
    <View style={[styles.badge, count > 99 && styles.wide, style]}>
      <ZText style={styles.count}>{count > 99 ? '99+' : count}</ZText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.red,
  },
  wide: { width: 30 },
  count: { fontSize: 14, lineHeight: 20, color: Colors.surface },
});
