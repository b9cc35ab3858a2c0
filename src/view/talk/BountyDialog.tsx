/*
 * Shows a small centred box with an amount field over a dark cover. The parent decides whether it
 * is shown; the cover, the button and the system's close request all lead to the same
 * `closeModal(false)`.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Button } from '@/widget/Button';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface BountyDialogProps {
  show: boolean;
  closeModal: (show: false) => void;
}

/** Offers a reward for an answer. No server takes one: the amount goes nowhere. */
export function BountyDialog({ show, closeModal }: BountyDialogProps) {
  const close = () => closeModal(false);
  // Unmounts the input while hidden, so a typed amount is not there at the next opening.
  if (!show) return null;
  // The inner Pressable has no handler, yet it is needed: it takes presses on the box that would
  // otherwise reach the cover and close the dialog.
  return (
    <ModalLayer onRequestClose={close}>
      <Pressable accessible={false} style={styles.cover} onPress={close}>
        <Pressable accessible={false} style={styles.box}>
          <ZText style={styles.title}>是否张贴赏金</ZText>
          <ZTextInput placeholder="赏金金额" />
          <Button name="提交" onPress={close} />
        </Pressable>
      </Pressable>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.veil },
  box: { width: '60%', padding: 15, rowGap: 12, borderRadius: 6, backgroundColor: Colors.surface },
  title: { ...TextStyles.heading, textAlign: 'center' },
});
