import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from './theme';

/** The grey bar between two blocks of a screen. */
export function SeparatorBar({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.bar, style]} />;
}

const styles = StyleSheet.create({
  bar: { width: '100%', height: 5, backgroundColor: Colors.ground },
});
