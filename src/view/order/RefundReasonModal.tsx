/*
 * Offers three fixed refund reasons in a box over a veil. A choice passes its text to the owner
 * and then closes the layer, while a press on the veil or a request to close ends it without a
 * reason.
 */
import { StyleSheet, View } from 'react-native';

import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { useCoverTap } from '@/widget/dialog/useCoverTap';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';

/**
 * Each text is at once the row's key, its title and the value reported, so the texts must differ,
 * and rewording one changes what the owner receives.
 */
const reasons = ['信息填写错误，重拍', '卖家缺货', '同城见面交易'];

interface RefundReasonModalProps {
  /** Told the reason that was chosen. */
  errorInfo: (reason: string) => void;
  closeModal: () => void;
}

export function RefundReasonModal({ errorInfo, closeModal }: RefundReasonModalProps) {
  const pressCover = useCoverTap(true, closeModal);
  const choose = (reason: string) => {
    // The reason goes first, so the owner has it by the time it is told to close.
    errorInfo(reason);
    closeModal();
  };
  return (
    <ModalLayer onRequestClose={closeModal}>
      <View
        style={styles.cover}
        onStartShouldSetResponder={() => true}
        onResponderRelease={pressCover}
      />
      <View style={styles.middle}>
        <Section style={styles.box}>
          {reasons.map((reason) => (
            <Row key={reason} title={reason} arrow={false} onPress={() => choose(reason)} />
          ))}
        </Section>
      </View>
    </ModalLayer>
  );
}

/**
 * The middle layer fills the screen above the cover in order to centre the box. With box-none it
 * takes no touches itself, so a tap beside the box still reaches the cover. Without that, such a
 * tap would not close the layer.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.veil },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  box: { width: 290, borderRadius: 6, overflow: 'hidden' },
});
