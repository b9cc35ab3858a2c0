/*
 * Puts a question with two buttons into a `ModalBase`. Wording, colours and sizes have defaults,
 * and props not named here pass on to the base. Both buttons go through the base's `dismiss` and
 * hand it the answer as a callback, true for the first and false for the second.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { DialogBox } from './DialogBox';
import { ModalBase, type ModalProps } from './ModalBase';
import { ZText } from './ZText';

export interface ModalAlertDialogProps extends ModalProps {
  /**
   * Defaults stand in only for undefined: an empty string is kept and shows no words.
   */
  messageText?: string;
  messageTextColor?: string;
  messageTextSize?: number;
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
  positiveColor = '#1097D5',
  positiveSize = 16,
  negativeText = '取消',
  negativeColor = '#666666',
  negativeSize = 16,
  onPress,
  children,
  ...modal
}: ModalAlertDialogProps) {
  // Because `renderContent` follows the spread, it would win over one among the passed props.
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
              // The answer goes into `dismiss` as a callback; called beside it, `onPress` could
              // run while the dialog is still up.
              onPress: () => dismiss(() => onPress?.(true)),
            },
            {
              text: negativeText,
              color: negativeColor,
              size: negativeSize,
              onPress: () => dismiss(() => onPress?.(false)),
            },
          ]}
        >
          <ZText style={[styles.message, { color: messageTextColor, fontSize: messageTextSize }]}>
            {messageText}
          </ZText>
          {children}
        </DialogBox>
      )}
    />
  );
}

const styles = StyleSheet.create({
  message: { lineHeight: 20, fontWeight: '100', textAlign: 'center' },
});
