/*
 * Sells balance to a person, partly or wholly paid for by a recharge ticket. `orderRecharge`
 * splits the price into what the ticket covers and what is still due. With nothing due it
 * completes at once; otherwise it registers an expected payment, and `complete` runs when that is
 * paid. The ticket is spent only in `complete`, so an unpaid order leaves it usable.
 */
import { randomUUID } from 'node:crypto';
import { AccountType } from '@/core/enumerations';
import { Bill_Type, isAmount, PayWay, rechargeLimits, shortYuan, yuan } from '@/core/money';
import { OrderType } from '@/core/orderStates';
import { MessageTypeOrderBuyer, PushMessageType } from '@/core/pushMessages';
import { UnifyOrderServiceResponse } from '@/core/UnifyOrderServiceResponse';
import { Refusal } from '../refusal';
import { type Card, cards } from './cards';
import { accounts, newOrderNumber, transfer } from './ledger';
import { messageBox } from './messageBox';
import { payments } from './payments';
import type { Person } from './people';
import { tickets } from './tickets';

export const rechargeTicketsOf = (personId: string): Card[] =>
  tickets.of(personId, (card) => card.seller_type === AccountType.AccountType_Recharge);

const { least, most } = rechargeLimits;
const ticketGone = '充值券不存在或已使用';

/** The balance grows by the whole price once the channel has the part that no ticket covers. */
export function orderRecharge(person: Person, price: number, way: number, ticketId: string) {
  // Searches anew on each call, because the ticket can be spent between the order and its payment.
  const findTicket = () => rechargeTicketsOf(person.id).find(({ id }) => id === ticketId);
  const ticket = findTicket();
  if (ticketId && !ticket) throw new Refusal(ticketGone);
  if (!isAmount(price) || price === 0) throw new Refusal('金额不正确');
  // A ticket never covers more than the price: with a discount of 500 and a price of 300, 300 is
  // covered, 0 is due and the other 200 lapses.
  const covered = Math.min(ticket?.discount ?? 0, price);
  const due = price - covered;
  // The limits apply to the whole price, not to the part due, and not at all when the ticket
  // covers everything.
  if (due > 0 && (price < least || price > most)) {
    throw new Refusal(`充值金额在${shortYuan(least)}-${shortYuan(most)}之间`);
  }

  const [id, number] = [randomUUID(), newOrderNumber()];
  const balance = accounts.balance(person.id);
  const type = Bill_Type.Bill_Type_Recharge;

  function complete() {
    if (ticket) {
      const reason = { title: '充值券抵扣', description: ticket.card_name, type };
      // Moves only the covered part, under the same order id and number as the payment; the part
      // due is expected separately, with the same balance as its target.
      transfer(accounts.platform, balance, covered, {
        ...reason,
        orderId: id,
        orderNumber: number,
      });
      cards.remove(ticket.id);
    }
    messageBox.send(person.id, {
      title: '充值成功',
      text: `${yuan(price)}元已存入您的余额`,
      type: PushMessageType.MessageType_Order,
      data: {
        message_type: MessageTypeOrderBuyer.MessageTypeOrderBuyer_BuyUserPayRechargeOk,
        order_id: id,
        order_typr: OrderType.OrderType_Recharge,
      },
    });
  }

  if (due === 0) {
    complete();
    return { id, due, order_info: '', wx_order_info: new UnifyOrderServiceResponse() };
  }
  payments.expect({
    id,
    number,
    ownerId: person.id,
    title: '账户充值',
    description: '余额充值',
    billType: type,
    amount: () => due,
    to: balance,
    ways: [PayWay.PayWay_AliPay, PayWay.PayWay_WxPay],
    // Two orders may name one ticket: the first that is paid takes it.
    refusal: () => ticket && !findTicket() && ticketGone,
    onPaid: complete,
  });
  return { id, due, ...payments.byChannel(person, id, way) };
}
