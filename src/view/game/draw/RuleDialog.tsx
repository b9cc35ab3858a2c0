/*
 * Shows the rules text of a game in a picture frame with a confirm button, in two ways.
 * `RuleDialog` leaves showing and closing to `ModalBase` and passes its `dismiss` to the button.
 * `RuleModal` has no shown state of its own: it is open while mounted, so its owner has to unmount
 * it when `closeModal` is called. Both draw the same `FramedRules`.
 */
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ModalBase, type ModalProps } from '@/widget/dialog/ModalBase';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { ImageButton } from '@/widget/ImageButton';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { gamePicture } from '../pictures';
import { PictureFrame } from './PictureFrame';

function FramedRules({ ruler, onConfirm }: { ruler: string; onConfirm: () => void }) {
  const { width } = useWindowDimensions();
  // The frame takes 70% of the window and follows a change of its size: a width of 390 gives 273.
  return (
    <PictureFrame
      top={['leftTop.png', 'top.png', 'rightTop.png']}
      middle={['left.png', 'middle.png', 'right.png']}
      bottom={['leftBottom.png', 'bottomMiddle.png', 'rightBottom.png']}
      style={{ width: Math.round(width * 0.7) }}
    >
      <ScrollView style={styles.scroll}>
        <ZText style={styles.text}>{ruler}</ZText>
      </ScrollView>
      <ImageButton
        source={gamePicture('makesure.png')}
        label="确定"
        style={styles.confirm}
        onPress={onConfirm}
      />
    </PictureFrame>
  );
}

/** The framed rules as a dialog that is shown and dismissed. */
export const RuleDialog = ({ ruler, ...modal }: ModalProps & { ruler: string }) => (
  <ModalBase
    {...modal}
    renderContent={({ dismiss }) => <FramedRules ruler={ruler} onConfirm={() => dismiss()} />}
  />
);

interface RuleModalProps {
  ruler: string;
  /** Told false when the rules were closed beside their button. */
  closeModal: (isConfirmed?: false) => void;
}

/** The same over the whole screen, for as long as it is mounted. */
export const RuleModal = ({ ruler, closeModal }: RuleModalProps) => (
  <ModalLayer onRequestClose={() => closeModal(false)}>
    <Pressable accessible={false} style={styles.cover} onPress={() => closeModal(false)} />
    <View style={styles.placement}>
      <FramedRules ruler={ruler} onConfirm={() => closeModal()} />
    </View>
  </ModalLayer>
);

/**
 * `placement` fills the layer and lies over `cover`. Its 'box-none' lets presses beside the frame
 * through to the cover, which closes the rules; without it they would end at `placement`. `scroll`
 * has a fixed height, so longer rules scroll and the button keeps its place.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  placement: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  scroll: { height: 284, marginTop: 12, flexGrow: 0, alignSelf: 'stretch' },
  text: { ...TextStyles.body, lineHeight: 24 },
  confirm: { width: 130, height: 42, marginTop: 12 },
});
