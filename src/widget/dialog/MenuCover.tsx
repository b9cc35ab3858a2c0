import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useCoverTap } from './useCoverTap';

interface MenuCoverProps {
  close: () => void;
  /** Dims what lies under the menu. */
  children?: ReactNode;
}

/** Takes the taps beside a menu. It stands there only while the menu is open. */
export function MenuCover({ close, children }: MenuCoverProps) {
  const press = useCoverTap(true, close);
  return (
    <Pressable accessibilityLabel="关闭菜单" style={StyleSheet.absoluteFill} onPress={press}>
      {children}
    </Pressable>
  );
}
