import { ActivityIndicator, StyleSheet } from 'react-native';

import { ThemeStyle } from '../theme';

/** Turns where the first rows of a list will stand. */
export const ListLoading = () => (
  <ActivityIndicator color={ThemeStyle.backgroundTheme} style={styles.wheel} />
);

const styles = StyleSheet.create({ wheel: { marginTop: 40 } });
