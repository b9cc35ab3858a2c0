/*
 * Draws a plate number in a badge whose spacing follows the font size: 16 gives a padding of 2
 * around the white border and 8 at either side of the text.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** A car's plate, white on blue. */
export const PlateBadge = ({ plate, size }: { plate: string; size: number }) => (
  <View style={[styles.badge, { padding: size / 8 }]}>
    <ZText style={[styles.plate, { fontSize: size, paddingHorizontal: size / 2 }]}>{plate}</ZText>
  </View>
);

/**
 * Centring keeps the badge from stretching across its parent.
 */
const styles = StyleSheet.create({
  badge: { alignSelf: 'center', borderRadius: 5, backgroundColor: Colors.link },
  plate: {
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.surface,
    fontWeight: '600',
    color: Colors.surface,
  },
});
