/*
 * Draws a rounded box with a magnifier and a text input whose placeholder doubles as its
 * accessibility label.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '../theme';
import { ZTextInput } from './ZTextInput';

interface NearbySearchBarProps {
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
}

/** A search field of the pages that show samples: what is typed leads nowhere. */
export function NearbySearchBar({ placeholder = '搜索附近优惠', style }: NearbySearchBarProps) {
  return (
    <View style={[styles.box, style]}>
      <Image source={magnifier} accessible={false} style={styles.magnifier} />
      <ZTextInput placeholder={placeholder} accessibilityLabel={placeholder} style={styles.input} />
    </View>
  );
}

const magnifier = require('@assets/icons/common/search.png');

/**
 * The radius of 18 is half the height of 36, which makes the ends half circles; a taller box
 * passed through `style` needs a larger radius to keep them.
 */
const styles = StyleSheet.create({
  box: {
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.ground,
  },
  magnifier: { width: 16, height: 16 },
  input: { flex: 1, minWidth: 0, height: 36, fontSize: 15, textAlign: 'center' },
});
