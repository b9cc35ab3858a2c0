/*
 * Puts a title, a text field and two buttons into a `ModalBase`. The typed text is not kept here:
 * the field's value and change handler come in through `input`, and `onConfirm` receives no text,
 * so the owner reads its own state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { ZTextInput } from '../form/ZTextInput';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { DialogBox } from './DialogBox';
import { ModalBase, type ModalHandle, type ModalProps } from './ModalBase';

interface InputDialogProps extends ModalProps {
  /**
   * Also the field's accessibility label, unless `input` brings another.
   */
  title: string;
  /**
   * Spread before the dialog's own `style`, which therefore replaces one given here.
   */
  input: TextInputProps;
  /** Called once the dialog has closed. */
  onConfirm: () => void;
  /** Stands below the field. */
  renderExtra?: (dialog: ModalHandle) => ReactNode;
}

/** Asks for one short text, which its owner holds. */
export function InputDialog({ title, input, onConfirm, renderExtra, ...modal }: InputDialogProps) {
  // '取消' dismisses without a callback, so the owner is not told and its text stays as typed.
  // `renderExtra` gets the dialog's handle and can close it as well.
  return (
    <ModalBase
      {...modal}
      renderContent={(dialog) => (
        <DialogBox
          buttons={[
            { text: '取消', color: Colors.muted, onPress: () => dialog.dismiss() },
            { text: '确定', onPress: () => dialog.dismiss(onConfirm) },
          ]}
        >
          <ZText style={styles.title}>{title}</ZText>
          <ZTextInput accessibilityLabel={title} {...input} style={styles.input} />
          {renderExtra?.(dialog)}
        </DialogBox>
      )}
    />
  );
}

const styles = StyleSheet.create({
  title: { ...TextStyles.heading, marginBottom: 14, textAlign: 'center' },
  input: { paddingHorizontal: 10, borderRadius: 6, fontSize: 16, backgroundColor: Colors.ground },
});
