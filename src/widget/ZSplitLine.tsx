import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from './theme';

export function ZSplitLine({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

const width = 0.5;

const styles = StyleSheet.create({
  line: {
    // A finger near it means the row there, not the one that draws the line.
    pointerEvents: 'none',
    width: '100%',
    // A box thinner than a pixel shows at some places of a page and not at others, a border always.
    borderTopWidth: width,
    borderTopColor: Colors.disabled,
    // Where a pixel is wider than the line, the line is fainter instead.
    opacity: Math.min(1, width * PixelRatio.get()),
  },
});
