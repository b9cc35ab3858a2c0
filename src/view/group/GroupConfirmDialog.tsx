/*
 * Draws a titled question with two buttons over a dimmed screen. It holds no state of its own: the
 * caller supplies the texts and actions and decides when it is visible.
 */
import { StyleSheet, View } from 'react-native';
import { DialogBox } from '@/widget/dialog/DialogBox';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface GroupConfirmDialogProps {
  _dialogTitle: string;
  _dialogContent: string;
  _dialogLeftBtnTitle: string;
  /**
   * A press runs the action and nothing more. To close the dialog, the action must lead the caller
   * to set `_dialogVisible` to false.
   */
  _dialogLeftBtnAction: () => void;
  _dialogRightBtnTitle: string;
  _dialogRightBtnAction: () => void;
  _dialogVisible: boolean;
}

/** A question that stays until the screen takes it away, so that a refused action can be repeated. */
export function GroupConfirmDialog(props: GroupConfirmDialogProps) {
  // While hidden, nothing is mounted, so the layer is built afresh each time it appears.
  if (!props._dialogVisible) return null;
  // The empty `onRequestClose` ignores a request to close from outside the buttons, such as the
  // back key on Android.
  return (
    <ModalLayer animationType="slide" onRequestClose={() => {}}>
      <View style={styles.cover}>
        <DialogBox
          buttons={[
            {
              text: props._dialogLeftBtnTitle,
              color: Colors.muted,
              onPress: props._dialogLeftBtnAction,
            },
            { text: props._dialogRightBtnTitle, onPress: props._dialogRightBtnAction },
          ]}
        >
          <ZText style={styles.title}>{props._dialogTitle}</ZText>
          <ZText style={styles.content}>{props._dialogContent}</ZText>
        </DialogBox>
      </View>
    </ModalLayer>
  );
}

/**
 * The cover fills the layer, centres the box and darkens what lies behind it by 40 percent.
 */
const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  title: { fontSize: 17, fontWeight: '500', textAlign: 'center' },
  content: { marginTop: 12, fontSize: 15, textAlign: 'center' },
});
