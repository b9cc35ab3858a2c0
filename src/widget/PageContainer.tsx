/*
 * Fills the room it gets with white; the caller's style comes last and wins.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

/** The body of a screen. */
export function PageContainer({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.page, style]} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFF' } });
