/*
 * Asks for a reason in a dialog and hands the text to the answer callback of `openDialog`.
 * Confirming needs a reason that isn't blank. Cancelling, pressing the cover and going back are
 * wired to the same callback, with no typed text to give.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { toast } from '@/core/events';
import { DialogBox } from '@/widget/dialog/DialogBox';
import { openDialog } from '@/widget/dialog/DialogHost';
import { ModalBase } from '@/widget/dialog/ModalBase';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** Why the user gives up a shared card for the next one; nothing when the user keeps it. */
export const askNextCardReason = () =>
  openDialog<string | undefined>((answer) => <NextCardReasonDialog onPress={answer} />);

/**
 * The typed text is state of this component, so it starts empty whenever the dialog is mounted.
 */
function NextCardReasonDialog({ onPress }: { onPress: (reason?: string) => void }) {
  const [reason, setReason] = useState('');
  return (
    <ModalBase
      startsOpen
      onCoverPress={onPress}
      onPressBack={onPress}
      renderContent={({ dismiss }) => (
        <DialogBox
          buttons={[
            { text: '取消', color: '#666666', onPress: () => dismiss(onPress) },
            {
              text: '确定',
              // `trim` serves the test alone: the reason is passed on as typed, outer spaces
              // included. With nothing but spaces the toast appears and `dismiss` isn't called, so
              // the dialog stays for another try.
              onPress: () => (reason.trim() ? dismiss(() => onPress(reason)) : toast('请输入原因')),
            },
          ]}
        >
          <ZText style={styles.title}>请输入原因</ZText>
          <ZTextInput
            placeholder="请填写原因"
            accessibilityLabel="原因"
            value={reason}
            onChangeText={setReason}
            style={styles.input}
          />
        </DialogBox>
      )}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12, fontSize: 16, textAlign: 'center' },
  input: {
    height: 40,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: Colors.line,
    borderRadius: 4,
    fontSize: 15,
  },
});
