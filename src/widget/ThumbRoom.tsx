import { StyleSheet, View } from 'react-native';

/** The least width and height on which a control takes touches. */
export const thumbSize = 44;

/**
 * Inside a small control, lets it take touches around itself, and moves nothing.
 * `hitSlop` would do that on phones only.
 */
export const ThumbRoom = () => <View style={styles.room} />;

const styles = StyleSheet.create({
  room: {
    position: 'absolute',
    zIndex: -1,
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: thumbSize,
    minHeight: thumbSize,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
