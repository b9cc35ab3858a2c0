/*
 * Puts a menu behind a header button on an otherwise empty notice page. The page owns the flag
 * that says whether the menu is shown, and the menu asks for a change through a callback. Each
 * entry answers a press with an alert.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { MenuCover } from '@/widget/dialog/MenuCover';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { edges } from '@/widget/page/edges';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { icon } from '../icon';
import { NoNotices } from './NoNotices';

/**
 * Each entry holds the icon's name, the title and the alert's text, in the order in which the menu
 * unpacks them. The title is also the row's key, so it must be unique.
 */
const entries = [
  ['news1', '发起聊天', '点击了聊天'],
  ['addFriend', '添加Lumo友', '点击了添加Lumo友'],
  ['sao', '扫一扫', '点击了扫一扫'],
] as const;

export default function StoreNews() {
  const [show, setShow] = useState(false);
  return (
    <>
      <NoNotices
        title="店铺消息"
        right={<HeaderPicture label="更多" source={icon('more')} onPress={() => setShow(true)} />}
      />
      <StoreNewsMenu show={show} closeModal={setShow} />
    </>
  );
}

interface StoreNewsMenuProps {
  show: boolean;
  /**
   * Takes the new visibility and not an event, which lets the page pass its state setter directly.
   */
  closeModal: (visible: boolean) => void;
}

function StoreNewsMenu({ show, closeModal }: StoreNewsMenuProps) {
  if (!show) return null;
  // Serves both the layer's close request and the cover around the menu.
  const close = () => closeModal(false);
  return (
    <ModalLayer onRequestClose={close}>
      <MenuCover close={close} />
      <View style={styles.place}>
        <Section style={styles.box}>
          {entries.map(([picture, text, told]) => (
            <Row
              key={text}
              icon={icon(picture)}
              title={text}
              arrow={false}
              onPress={() => showAlert(told)}
            />
          ))}
        </Section>
      </View>
    </ModalLayer>
  );
}

/**
 * The menu hangs 56 below the upper edge inset, at the right.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: edges.top + 56, right: 10, width: 170 },
  box: { overflow: 'hidden', borderRadius: 6, boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)' },
});
