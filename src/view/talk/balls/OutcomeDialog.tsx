/*
 * Draws an `Outcome` as a modal box with a scrolling text and a cross to close it. Title, button
 * and crying picture appear only if the matching field of the outcome is set, so the box knows
 * nothing of the draw behind it. It keeps no state: its owner has to take it away when
 * `dismissDialog` is called.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { ImageButton } from '@/widget/ImageButton';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import type { Outcome } from './outcomes';

interface OutcomeDialogProps {
  outcome: Outcome;
  dismissDialog: () => void;
}

/** Only its own controls close it: what a ball has held is shown once. */
export function OutcomeDialog({ outcome, dismissDialog }: OutcomeDialogProps) {
  const { title, text, button, messageData, isSad } = outcome;
  // Closes the dialog before navigating, so that the modal does not stay above the page it leads
  // to.
  const write = () => {
    dismissDialog();
    // Without `messageData` the page gets undefined and no message to answer, as after '去留言';
    // after '回复' it gets the fetched message wrapped in an object.
    NavigationService.gotoMessageForAdvertisementPage(messageData && { messageData });
  };
  return (
    <ModalLayer onRequestClose={() => {}}>
      <View style={styles.cover}>
        <View style={styles.box}>
          {title ? <ZText style={styles.title}>{title}</ZText> : null}
          <ScrollView style={styles.scroll}>
            <ZText style={styles.text}>{text}</ZText>
          </ScrollView>
          {button ? <Button name={button} onPress={write} /> : null}
          {isSad ? (
            <Image source={ExploreImages.crying} accessible={false} style={styles.crying} />
          ) : null}
          <View style={styles.corner}>
            <ImageButton
              source={ExploreImages.chaDeleteIcon}
              label="关闭弹窗"
              style={styles.cross}
              onPress={dismissDialog}
            />
          </View>
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * The cross ends 12 + 20 = 32 from the top, so the padding of 38 keeps the content 6 below it.
 * With `flexGrow: 0` the scroll area is as tall as its text up to 300; longer text scrolls while
 * title and button stay in view.
 */
const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.veil },
  box: {
    width: 280,
    minHeight: 180,
    paddingHorizontal: 20,
    paddingTop: 38,
    paddingBottom: 26,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 14,
    borderRadius: 12,
    backgroundColor: Colors.surface,
  },
  title: { ...TextStyles.heading, textAlign: 'center' },
  scroll: { flexGrow: 0, alignSelf: 'stretch', maxHeight: 300 },
  text: { ...TextStyles.body, lineHeight: 22, textAlign: 'center' },
  crying: { width: 56, height: 56 },
  corner: { position: 'absolute', top: 12, right: 12 },
  cross: { width: 20, height: 20 },
});
