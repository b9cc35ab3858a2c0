/*
 * Shows the prize of a draw in a dialog and passes on what the person wants next. ModalBase
 * supplies dismiss, and Result draws the picture, the text and one or two buttons. Both buttons go
 * through answer, which closes the dialog and reports the choice once.
 */
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { ImageUrl } from '@/service/ImageUrl';
import { ModalBase, type ModalProps } from '@/widget/dialog/ModalBase';
import { ImageButton } from '@/widget/ImageButton';
import { Picture } from '@/widget/picture/Picture';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { gamePicture } from '../pictures';
import { PictureFrame } from './PictureFrame';

interface PrizeResultModalProps extends ModalProps {
  messageText?: string;
  /** The id of the prize's picture. */
  imageUrl?: string;
  /** False for a prize that has an order to go to. */
  isEntity?: boolean;
  /**
   * Changes the picture and label of the first button from another try to coming back tomorrow.
   * The button does the same in both cases: it answers false.
   */
  isLastChance?: boolean;
  /** Told whether the person wants to go to the prize. */
  gotoOtherPage?: (toPrize: boolean) => void;
}

/** What a draw has won. */
export const PrizeResultModal = (props: PrizeResultModalProps) => (
  <ModalBase {...props} renderContent={({ dismiss }) => <Result {...props} dismiss={dismiss} />} />
);

function Result(props: PrizeResultModalProps & { dismiss: () => void }) {
  // isEntity defaults to true, so the button that leads to the prize appears just for callers that
  // pass false.
  const { messageText, imageUrl, isEntity = true, isLastChance, gotoOtherPage, dismiss } = props;
  // The buttons are still there while the dialog fades.
  const isAnswered = useRef(false);
  // The first press wins. Nothing sets isAnswered back, so this holds for as long as this Result
  // stays mounted.
  function answer(toPrize: boolean) {
    if (isAnswered.current) return;
    // A ref changes at once, while a state would change with the next render and could let a quick
    // second press through.
    isAnswered.current = true;
    dismiss();
    // Called right after dismiss, without waiting for the dialog to be gone.
    gotoOtherPage?.(toPrize);
  }

  return (
    <View style={styles.dialog}>
      <Image source={gamePicture('congratulations.png')} style={styles.header} />
      <PictureFrame
        middle={['Congratulations1.png', 'Congratulations2.png', 'Congratulations3.png']}
        bottom={['Congratulations4.png', 'Congratulations5.png', 'Congratulations6.png']}
        style={styles.frame}
      >
        <ZText style={styles.message}>{messageText}</ZText>
        <Picture uri={ImageUrl.getStoreImage(imageUrl)} size={130} />
        <View style={styles.buttons}>
          <ImageButton
            source={gamePicture(isLastChance ? 'waitTomorrow.png' : 'onceMore.png')}
            label={isLastChance ? '明天再来' : '再来一次'}
            style={styles.button}
            onPress={() => answer(false)}
          />
          {isEntity ? null : (
            <ImageButton
              source={gamePicture('goImmediately.png')}
              label="立即前往"
              style={styles.button}
              onPress={() => answer(true)}
            />
          )}
        </View>
      </PictureFrame>
    </View>
  );
}

/**
 * Two buttons just fit: 111 + 8 + 111 = 230, and the frame leaves 276 less two edges of 24, plus
 * the two points of overlap, which is 230 as well.
 */
const styles = StyleSheet.create({
  dialog: { alignItems: 'center' },
  // The ribbon lies over the frame's open top.
  header: { width: 364, height: 125, marginBottom: -50, zIndex: 1 },
  frame: { width: 276 },
  message: { ...TextStyles.heading, marginTop: 40, marginBottom: 14, textAlign: 'center' },
  buttons: { marginTop: 20, flexDirection: 'row', columnGap: 8 },
  button: { width: 111, height: 36 },
});
