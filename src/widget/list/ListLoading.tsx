import { ActivityIndicator, StyleSheet } from 'react-native';

import { Colors } from '../theme';

/** Turns where the first rows of a list, or a record, will stand. */
export const ListLoading = () => (
  <ActivityIndicator aria-label="加载中" size="large" color={Colors.brand} style={styles.wheel} />
);

const styles = StyleSheet.create({ wheel: { flexGrow: 1, paddingTop: 40, paddingBottom: 80 } });
