import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

export interface TabIconProps {
  source: ImageSourcePropType;
  color: string;
  /** Its tab is the one shown. */
  focused: boolean;
}

/** A tab's picture in the tab's colour. Its label says what it means. */
export const TabIcon = ({ source, color }: TabIconProps) => (
  <Image source={source} style={styles.icon} resizeMode="contain" tintColor={color} alt="" />
);

const styles = StyleSheet.create({ icon: { width: 25, height: 25 } });
