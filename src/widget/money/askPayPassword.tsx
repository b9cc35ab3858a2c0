import { provePayPassword } from '@/service/session/provePayPassword';
import { openQuestion } from '../dialog/DialogHost';
import { PayPasswordDialog } from './PayPasswordDialog';

/** The six digits as typed, for `PayService`; nothing when the dialog was closed. */
export const askPayDigits = (money?: number) =>
  openQuestion<string>((answer) => (
    <PayPasswordDialog
      startsOpen
      title="请输入支付密码"
      money={money}
      sendPassword={answer}
      onCoverPress={() => answer(undefined)}
      onPressBack={() => answer(undefined)}
    />
  ));

/** The pay password as a request carries it, `{ digest, time }`; nothing when the dialog was closed. */
export async function askPayPassword(money?: number) {
  const digits = await askPayDigits(money);
  return digits === undefined ? undefined : provePayPassword(digits);
}
