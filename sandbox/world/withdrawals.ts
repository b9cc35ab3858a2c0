/*
 * Takes money out of an account in two steps, with a reviewer's decision between them. `apply`
 * checks what a person asks for and hands over to `begin`, which moves the amount into a held
 * account, records the withdrawal and submits a review. The two callbacks of that review finish it
 * later: one pays the held money out, the other returns it, and both tell the person.
 */
import { randomUUID } from 'node:crypto';
import { Bill_Type, isAmount, PayErrorCode, PayWay, withdrawalLimits, yuan } from '@/core/money';
import { OrderType } from '@/core/orderStates';
import { MessageTypeOrderBuyer, PushMessageType } from '@/core/pushMessages';
import { StringInfo } from '@/core/StringInfo';
import type { RequestFund } from '@/service/records/RequestFund';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { type Account, accounts, newOrderNumber, transfer } from './ledger';
import { messageBox } from './messageBox';
import { nextTime } from './paging';
import { type Person, people } from './people';
import { reviews } from './reviews';

interface Withdrawal {
  readonly id: string;
  readonly number: string;
  readonly from: Account;
  readonly amount: number;
  readonly way: number;
  readonly time: number;
  /**
   * False until approval. A rejected withdrawal is not marked here but leaves `applied`
   * altogether.
   */
  isPaidOut: boolean;
}

/**
 * Also the list of ways that `apply` accepts. `begin` looks names up unchecked, so its callers
 * must pass one of these.
 */
const wayNames: Record<number, string | undefined> = {
  [PayWay.PayWay_AliPay]: '支付宝',
  [PayWay.PayWay_WxPay]: '微信',
};

const applied = new Map<string, Withdrawal>();

type Order = Pick<RequestFund, 'amount' | 'ali_account' | 'withdraw_way'>;

/** The money stays frozen until a reviewer has let it out, or sent it back. */
export const withdrawals = {
  /** Those under way and those paid out. */
  from: (account: Account) => [...applied.values()].filter(({ from }) => from === account),

  // Every check stands before `begin`, so a refused request has moved no money. The password comes
  // last: a request that fails for another reason never gets to it.
  apply(person: Person, from: Account, request: RequestFund): string {
    const { amount } = request;
    if (!person.isCertified) throw new Refusal('请先完成实名认证');
    // Both limits are themselves allowed: an amount equal to `least` or `most` passes.
    if (!isAmount(amount) || amount < withdrawalLimits.least || amount > withdrawalLimits.most) {
      throw new Refusal(StringInfo.Limit_Present, PayErrorCode.Error_Fund_Num_TooBig_Or_TooSmall);
    }
    if (!request.ali_account.trim()) throw new Refusal(StringInfo.Input_Present);
    if (!wayNames[request.withdraw_way]) throw new Refusal('不支持的提现方式');
    person.checkPayPassword(request.pay_password, request.time);
    return withdrawals.begin(person, from, request);
  },

  /** For seeds, too, which know no password. */
  begin(person: Person, from: Account, { amount, ali_account, withdraw_way: way }: Order): string {
    const [id, number] = [randomUUID(), newOrderNumber()];
    // Each withdrawal has a held account under its own id, so a decision on one cannot touch money
    // held for another.
    const held = accounts.held(id, { frozenIn: from });
    const description = `提现至${wayNames[way]} ${ali_account.trim()}`;
    const type = Bill_Type.Bill_Type_Withdraw;
    const bill = { title: '余额提现', description, type, orderId: id, orderNumber: number };
    // Before the record and the review: if this throws, neither exists. For 5000 fen, 5000 go from
    // `from` to `held`, and later from `held` to `paidOut` or back.
    transfer(from, held, amount, bill);
    const withdrawal = { id, number, from, amount, way, time: nextTime(), isPaidOut: false };
    applied.set(id, withdrawal);

    const tell = (message_type: number, title: string, text: string) =>
      messageBox.send(person.id, {
        title,
        text,
        type: PushMessageType.MessageType_Order,
        data: { message_type, order_id: id, order_typr: OrderType.OrderType_Draw },
      });
    const { MessageType_UserWithdrawSuccess, MessageType_UserWithdrawFail } = MessageTypeOrderBuyer;
    reviews.submit({
      kind: 'withdrawal',
      id,
      ownerId: person.id,
      title: `${person.profile.nick_name}提现${yuan(amount)}元`,
      approve() {
        transfer(held, accounts.paidOut, amount, bill);
        withdrawal.isPaidOut = true;
        tell(MessageType_UserWithdrawSuccess, '提现到账', `${yuan(amount)}元已${description}`);
      },
      reject(reason) {
        // Keeps the type, order id and number of the first bill, so that the refund belongs to the
        // same order.
        transfer(held, from, amount, { ...bill, title: '提现退回', description: reason });
        applied.delete(id);
        tell(MessageType_UserWithdrawFail, '提现失败', `${reason}，${yuan(amount)}元已退回`);
      },
    });
    return id;
  },
};

addControls({
  /** A merchant asks for so many fen of the shop's funds, to Alipay: `{ of, amount }`. */
  withdrawal({ of, amount }: { of: string; amount: number }) {
    const person = people.named(of);
    const order = { amount, ali_account: person.phone, withdraw_way: PayWay.PayWay_AliPay };
    // Goes past the checks in `apply`, so no certification, limit or password matters here.
    return withdrawals.begin(person, accounts.funds(person.id), order);
  },
});
