import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

/** A tab's picture in the tab's colour. Its label says what it means. */
export const TabIcon = ({ source, color }: { source: ImageSourcePropType; color: string }) => (
  <Image source={source} style={styles.icon} resizeMode="contain" tintColor={color} alt="" />
);

const styles = StyleSheet.create({ icon: { width: 25, height: 25 } });
