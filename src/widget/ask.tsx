import { openDialog } from './DialogHost';
import { ModalAlertDialog, type ModalAlertDialogProps } from './ModalAlertDialog';

type AskOptions = Omit<ModalAlertDialogProps, 'messageText' | 'onPress' | 'ref'>;

/** Whether the user confirms: `if (await ask('确定退出登录?')) …`. Closing the dialog is a no. */
export const ask = (messageText: string, options?: AskOptions) =>
  openDialog<boolean>((answer) => (
    <ModalAlertDialog
      {...options}
      startsOpen
      messageText={messageText}
      onPress={answer}
      onCoverPress={() => answer(false)}
      onPressBack={() => answer(false)}
    />
  ));

export const yesOrNo = { positiveText: '是', negativeText: '否' };
