/*
 * The common frame of pictures and maps in a chat: a pressable square that shows the image at uri,
 * or its children while uri is empty. It keeps no state; loading and the meaning of a press belong
 * to the caller.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';

import { ScreenDimensions } from '@/widget/theme';
import { besideTail } from './cell';

interface SquareCellProps {
  label: string;
  uri: string;
  /**
   * Both handlers reach Pressable through the spread, as would any prop added here and not taken
   * out by name.
   */
  onPress: () => void;
  onLongPress: () => void;
  /** Shown while there is no picture. */
  children?: ReactNode;
}

/** A picture or a map in a chat. */
export const SquareCell = ({ label, uri, children, ...presses }: SquareCellProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    {...presses}
    style={({ pressed }) => [styles.square, pressed && styles.pressed]}
  >
    {uri ? <Image source={{ uri }} style={styles.picture} /> : children}
  </Pressable>
);

/**
 * Measured once, at load: a screen 390 wide gives (390 - 50) / 2 = 170.
 */
const side = (ScreenDimensions().width - 50) / 2;

const styles = StyleSheet.create({
  square: {
    width: side,
    height: side,
    marginHorizontal: besideTail,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: 'rgb(240, 240, 240)',
  },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: '100%', resizeMode: 'cover' },
});
