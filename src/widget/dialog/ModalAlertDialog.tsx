/*
 * Asks a yes-or-no question in a `ModalBase`, by default whether to delete. Both buttons dismiss
 * first and report through the one `onPress` when the dialog has gone. What is not part of the
 * question, such as `ref` or `startsOpen`, is handed on to `ModalBase`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { DialogBox } from './DialogBox';
import { ModalBase, type ModalProps } from './ModalBase';

/**
 * Defaults replace only what is left out or `undefined`; an empty text stays empty.
 */
export interface ModalAlertDialogProps extends ModalProps {
  messageText?: string;
  messageTextColor?: string;
  messageTextSize?: number;
  /**
   * Must differ from `negativeText`, since `DialogBox` uses the texts as keys.
   */
  positiveText?: string;
  positiveColor?: string;
  positiveSize?: number;
  negativeText?: string;
  negativeColor?: string;
  negativeSize?: number;
  /** The answer, once the dialog has closed. Closing it beside the buttons gives none. */
  onPress?: (isPositive: boolean) => void;
  /** Stands below the message. */
  children?: ReactNode;
}

/** Asks for a confirmation. `ask` does the same without a dialog of the screen's own. */
export function ModalAlertDialog({
  messageText = '确定删除?',
  messageTextColor = '#444444',
  messageTextSize = 14,
  positiveText = '确定',
  positiveColor = Colors.confirm,
  positiveSize = 16,
  negativeText = '取消',
  negativeColor = Colors.muted,
  negativeSize = 16,
  onPress,
  children,
  ...modal
}: ModalAlertDialogProps) {
  // Limits the message to 60% of the window, 480 of 800, and lets the rest scroll. `children`
  // stand outside the scrolling part and stay in view below it.
  const { height } = useWindowDimensions();
  return (
    <ModalBase
      {...modal}
      renderContent={({ dismiss }) => (
        <DialogBox
          buttons={[
            {
              text: positiveText,
              color: positiveColor,
              size: positiveSize,
              // Passed to `dismiss` as a callback, so a quick second tap on either button gives no
              // second answer: `ModalBase` ignores it while closing.
              onPress: () => dismiss(() => onPress?.(true)),
            },
            {
              text: negativeText,
              color: negativeColor,
              size: negativeSize,
              // `false` means that this button was pressed. A tap on the cover reports to
              // `onCoverPress` and the back key to `onPressBack` instead.
              onPress: () => dismiss(() => onPress?.(false)),
            },
          ]}
        >
          <ScrollView style={[styles.scroll, { maxHeight: height * 0.6 }]}>
            <ZText style={[styles.message, { color: messageTextColor, fontSize: messageTextSize }]}>
              {messageText}
            </ZText>
          </ScrollView>
          {children}
        </DialogBox>
      )}
    />
  );
}

/**
 * A `ScrollView` grows by default; 0 keeps it as high as its message, so that a short one stays
 * centred in the box.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  message: { lineHeight: 20, fontWeight: '100', textAlign: 'center' },
});
