/*
 * Asks for a reason in a dialog and hands it back as a promise. The typed text lives in the dialog
 * and leaves it only on confirmation; refusing, touching the cover and going back all answer
 * `undefined`. Callers can thus tell an empty reason from none.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { openDialog } from '@/widget/dialog/DialogHost';
import { ModalAlertDialog, type ModalAlertDialogProps } from '@/widget/dialog/ModalAlertDialog';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { Colors } from '@/widget/theme';

/**
 * The base `onPress` is taken out because the one declared here also carries the reason.
 */
interface ReasonInputDialogProps extends Omit<ModalAlertDialogProps, 'onPress'> {
  onPress: (isPositive: boolean, reason?: string) => void;
}

function ReasonInputDialog({ onPress, ...dialog }: ReasonInputDialogProps) {
  // Starts as an empty string, so confirming without typing answers `''` and not `undefined`.
  const [reason, setReason] = useState('');
  return (
    <ModalAlertDialog
      messageText="请输入原因"
      {...dialog}
      onPress={(isPositive) => (isPositive ? onPress(true, reason) : onPress(false))}
    >
      <ZTextInput
        placeholder="请输入原因"
        value={reason}
        onChangeText={setReason}
        style={styles.input}
      />
    </ModalAlertDialog>
  );
}

/** The reason, which may be empty; nothing when the user has thought better of it. */
export const askReason = (messageText: string) =>
  openDialog<string | undefined>((answer) => (
    <ReasonInputDialog
      startsOpen
      messageText={messageText}
      onPress={(_isPositive, reason) => answer(reason)}
      onCoverPress={() => answer(undefined)}
      onPressBack={() => answer(undefined)}
    />
  ));

const styles = StyleSheet.create({
  input: {
    height: 40,
    marginTop: 12,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.line,
    fontSize: 15,
  },
});
