import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { ModalAlertDialog, type ModalAlertDialogProps } from '@/widget/dialog/ModalAlertDialog';
import { CheckBox } from '@/widget/form/CheckBox';
import { ZText } from '@/widget/ZText';

interface NoRemindConfirmDialogProps extends Omit<ModalAlertDialogProps, 'onPress'> {
  /** The answer, and whether the user wants to be asked again. */
  onPress: (isPositive: boolean, isChoice: boolean) => void;
}

/** Asks for a confirmation, and whether to ask the next time, too. */
export function NoRemindConfirmDialog({ onPress, ...dialog }: NoRemindConfirmDialogProps) {
  const [isChoice, setIsChoice] = useState(false);
  return (
    <ModalAlertDialog {...dialog} onPress={(isPositive) => onPress(isPositive, isChoice)}>
      <Pressable accessible={false} style={styles.choice} onPress={() => setIsChoice(!isChoice)}>
        <CheckBox isChoice={isChoice} onValueChange={setIsChoice} label="不再提醒" />
        <ZText style={styles.text}>不再提醒</ZText>
      </Pressable>
    </ModalAlertDialog>
  );
}

const styles = StyleSheet.create({
  choice: {
    marginTop: 14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
  },
  text: { fontSize: 14, color: '#666' },
});
