import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ModalAlertDialog, type ModalAlertDialogProps } from '@/widget/dialog/ModalAlertDialog';
import { CheckBox } from '@/widget/form/CheckBox';

interface NoRemindConfirmDialogProps extends Omit<ModalAlertDialogProps, 'onPress'> {
  /** The answer, and whether the user wants to be asked again. */
  onPress: (isPositive: boolean, isChoice: boolean) => void;
}

/** Asks for a confirmation, and whether to ask the next time, too. */
export function NoRemindConfirmDialog({ onPress, ...dialog }: NoRemindConfirmDialogProps) {
  const [isChoice, setIsChoice] = useState(false);
  return (
    <ModalAlertDialog {...dialog} onPress={(isPositive) => onPress(isPositive, isChoice)}>
      <CheckBox
        text="不再提醒"
        isChoice={isChoice}
        onValueChange={setIsChoice}
        style={styles.choice}
      />
    </ModalAlertDialog>
  );
}

const styles = StyleSheet.create({ choice: { marginTop: 14, alignSelf: 'center' } });
