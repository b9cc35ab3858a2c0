import { ConfirmModalContent } from './ConfirmModalContent';
import { openDialog, openQuestion } from './DialogHost';
import { ModalAlertDialog, type ModalAlertDialogProps } from './ModalAlertDialog';

type AskOptions = Omit<ModalAlertDialogProps, 'messageText' | 'onPress' | 'ref'>;

/** For a question whose no leads somewhere, too: closing the dialog answers nothing. */
export const askEither = (messageText: string, options?: AskOptions) =>
  openQuestion<boolean>((answer) => (
    <ModalAlertDialog
      {...options}
      startsOpen
      messageText={messageText}
      onPress={answer}
      onCoverPress={() => answer(undefined)}
      onPressBack={() => answer(undefined)}
    />
  ));

/** Whether the user confirms: `if (await ask('确定退出登录?')) …`. Closing the dialog is a no. */
export const ask = async (messageText: string, options?: AskOptions) =>
  (await askEither(messageText, options)) ?? false;

/** Shows a notice. The answer is whether its button was pressed, and not just the notice closed. */
export const tell = (text: string) =>
  openDialog<boolean>((answer) => (
    <ConfirmModalContent
      startsOpen
      text={text}
      onPress={() => answer(true)}
      onCoverPress={() => answer(false)}
      onPressBack={() => answer(false)}
    />
  ));

export const yesOrNo = { positiveText: '是', negativeText: '否' };
