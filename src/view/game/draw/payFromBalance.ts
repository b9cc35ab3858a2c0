import { toast } from '@/core/events';
import { PayErrorCode } from '@/core/money';
import { type BaseResponse, isOutcomeUnknown } from '@/core/records';
import { NavigationService } from '@/navigation/NavigationService';
import type { RequestPayAndGetGoodQueue, ResponseGetRuleData } from '@/service/ServiceMarketRandom';
import { ask, askEither } from '@/widget/dialog/ask';
import { askPayPassword } from '@/widget/money/askPayPassword';

export type Payment = Partial<Omit<RequestPayAndGetGoodQueue, 'activity_id' | 'order_id'>>;

interface Purchase {
  rules: ResponseGetRuleData;
  /** The last draw may have been paid without being shown. */
  isOwed: boolean;
  /** Asks for the draw, and runs it if it is granted. */
  pay: (payment?: Payment) => Promise<BaseResponse>;
  reloadRule: () => unknown;
}

async function offerRecharge(question: string) {
  if (await ask(question, { positiveText: '去充值' })) NavigationService.gotoRecharge();
}

/** Answers false for "取消", and nothing when the dialog was only closed. */
async function offerToSetPassword() {
  const answer = await askEither('为了您的账户安全,请先设置支付密码', { positiveText: '去设置' });
  if (answer) NavigationService.gotoSetPayPassword({ showFree: true });
  return answer;
}

async function payWithPassword({ rules, pay }: Purchase) {
  const proof = await askPayPassword(rules.once_money);
  if (!proof) return;
  const { code } = await pay({ pay_password: proof.digest, post_time: proof.time });
  if (code === PayErrorCode.Error_Money_Not_Enough) await offerRecharge('余额不足，是否去充值？');
  if (code === PayErrorCode.ERROR_Pay_Password_Not_Match) toast('支付密码错误');
  if (code === PayErrorCode.ERROR_Pay_Password_Not_Set) await offerToSetPassword();
}

async function payWithoutPassword(purchase: Purchase) {
  const reply = await purchase.pay();
  if (reply.code === PayErrorCode.ERROR_Pay_Password_No_Post) {
    if ((await offerToSetPassword()) === false) await payWithPassword(purchase);
  } else if (!reply.success && !isOutcomeUnknown(reply)) {
    // Earlier draws have used up the limit or the balance: the next press has to know.
    purchase.reloadRule();
  }
}

/** Pays a draw from the balance, after the question that the person's means call for. */
export async function payFromBalance(purchase: Purchase): Promise<unknown> {
  const { rules, isOwed, pay } = purchase;
  if (isOwed) {
    const reply = await pay();
    if (reply.success || isOutcomeUnknown(reply)) return;
  }

  const { is_exemption_password: isPasswordFree } = rules;
  if (!rules.account_is_enough) return offerRecharge('余额不足，是否立即充值？');
  if (isPasswordFree && rules.exemption_is_enough) return payWithoutPassword(purchase);
  if (!rules.is_set_pay_password) return offerToSetPassword();

  const question = isPasswordFree ? '您的免密额度不足，是否重新设置？' : '您还未设置免密额度';
  const answer = await askEither(question, { positiveText: '去设置', negativeText: '密码支付' });
  if (answer) NavigationService.gotoSetAvoidPasswordMoney();
  if (answer === false) await payWithPassword(purchase);
}
