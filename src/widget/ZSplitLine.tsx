import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export function ZSplitLine({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

const styles = StyleSheet.create({
  line: {
    width: '100%',
    height: 0.5,
    // A line thinner than a pixel shows at some places of a page and not at others.
    minHeight: 1 / PixelRatio.get(),
    backgroundColor: '#ccc',
  },
});
