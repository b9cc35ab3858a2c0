/*
 * Centres a small activity indicator in a fixed box of 40 by 40, in the theme's surface colour.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '../theme';

export function LoadingSpinner() {
  return (
    <View style={styles.box}>
      <ActivityIndicator size="small" color={Colors.surface} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
