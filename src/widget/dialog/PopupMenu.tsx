import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Util } from '@/core/Util';
import { edges } from '../page/edges';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { MenuCover } from './MenuCover';
import { ModalLayer } from './ModalLayer';

interface PopupMenuProps {
  show: boolean;
  /** Called with false when the menu wants to close. */
  closeModal: (show: boolean) => void;
  menuTexts: string[];
  /** The addresses of the pictures, in the order of the texts. */
  menuIcons: string[];
  menuFunc: (() => void)[];
}

/** A menu that hangs from the right end of the header. */
export function PopupMenu({ show, closeModal, menuTexts, menuIcons, menuFunc }: PopupMenuProps) {
  if (!show) return null;
  const close = () => closeModal(false);
  return (
    <ModalLayer animationType="fade" onRequestClose={close}>
      <MenuCover close={close} />
      <View role="menu" style={[styles.box, { top: edges.top + belowBars() }]}>
        <View style={styles.pointer} />
        {menuTexts.map((text, at) => (
          <Pressable
            key={text}
            role="menuitem"
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => {
              menuFunc[at]?.();
              close();
            }}
          >
            <Image source={{ uri: menuIcons[at] }} accessible={false} style={styles.icon} />
            <ZText style={styles.text}>{text}</ZText>
          </Pressable>
        ))}
      </View>
    </ModalLayer>
  );
}

const oldStatusBar = 20;

/** Just below the header, counted from the status bar. With a notch there is more room. */
function belowBars(): number {
  if (Util.isAndroidPlatform()) return 68;
  return edges.top > oldStatusBar ? 60 : 54;
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: 10,
    width: 180,
    height: 220,
    justifyContent: 'space-evenly',
    borderRadius: 4,
    backgroundColor: Colors.brand,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  pointer: {
    position: 'absolute',
    top: -8,
    right: 10,
    borderWidth: 8,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: Colors.brand,
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 14, paddingLeft: 20 },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  icon: { width: 28, height: 28 },
  text: { fontSize: 16, color: Colors.surface },
});
