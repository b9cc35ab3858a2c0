/*
 * Draws a rounded label inside a larger press area and drops the press event, so the callback gets
 * no arguments.
 */
import { Pressable, StyleSheet } from 'react-native';
import { ZText } from '../ZText';
import { overCamera } from './Viewfinder';

/** A grey pill over what the camera sees. */
export const CameraButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.reach} onPress={() => onPress()}>
    <ZText style={styles.pill}>{text}</ZText>
  </Pressable>
);

/**
 * The line of 36 with 4 above and below makes 44 to press.
 */
const styles = StyleSheet.create({
  reach: { alignSelf: 'center', paddingVertical: 4 },
  pill: {
    ...overCamera,
    paddingHorizontal: 22,
    lineHeight: 36,
    fontSize: 14,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: 'rgba(100, 100, 100, 0.85)',
  },
});
