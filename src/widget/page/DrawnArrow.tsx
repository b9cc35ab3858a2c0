import { StyleSheet, View } from 'react-native';

/** Drawn, not fetched: the way back is there without a network. */
export const DrawnArrow = ({ tintColor }: { tintColor?: string }) => (
  <View style={styles.place}>
    <View style={[styles.arrow, { borderColor: tintColor }]} />
  </View>
);

const styles = StyleSheet.create({
  place: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  arrow: {
    width: 13,
    height: 13,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    borderRadius: 1,
    transform: [{ rotate: '45deg' }],
  },
});
