/*
 * Shows the money of a store's owner, with bills and withdrawals, and takes requests to withdraw.
 * The methods reach the account through fundsOf, so whoever manages a store works on its owner's
 * funds. Bills are chosen by kind, narrowed by the search text and only then paged by time.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { GetBillType } from '@/core/money';
import { ServiceFundsManager } from '@/service/ServiceFundsManager';
import { serve } from '../serve';
import { type Account, accounts, type Entry, frozenIn, heldFor } from '../world/ledger';
import { pageOf } from '../world/paging';
import type { Person } from '../world/people';
import { stores } from '../world/stores';
import { withdrawals } from '../world/withdrawals';

/**
 * The account belongs to the ownerId of the store that the user manages, which need not be the
 * user's own id.
 */
const fundsOf = (user: Person) => accounts.funds(stores.managedBy(user).ownerId);

function entriesOf(funds: Account, kind: number): readonly Entry[] {
  switch (kind) {
    case GetBillType.GetBillType_Income:
      return funds.entries.filter(({ to }) => to === funds);
    case GetBillType.GetBillType_Expend:
      return funds.entries.filter(({ from }) => from === funds);
    case GetBillType.GetBillType_WaitIncome:
      // Waiting income is read from the accounts that hold money for these funds: entries paid
      // into them count, except those that came from the funds themselves.
      return heldFor(funds).flatMap((held) =>
        held.entries.filter(({ from, to }) => to === held && from !== funds),
      );
    // Any other kind gives all entries, in and out.
    default:
      return funds.entries;
  }
}

export default serve(ServiceFundsManager, {
  GetAccountMoney: ({ user }) => ({
    account_balance: fundsOf(user).amount,
    account_frozen: frozenIn(fundsOf(user)),
    certified_status: user.certifiedStatus,
  }),

  GetBusinessBills({ user, request: { bill_type, timestamp, search_text } }) {
    const funds = fundsOf(user);
    // A bill matches if its title or its order number contains the text. An empty search text is
    // contained in every string, so it keeps them all.
    const found = entriesOf(funds, bill_type).filter(({ title, orderNumber }) =>
      [title, orderNumber].some((text) => text.includes(search_text)),
    );
    return pageOf(found, ({ time }) => time, timestamp).map((entry) => ({
      bill_id: entry.id,
      bill_name: entry.title,
      order_number: entry.orderNumber,
      time: getFormatDateStr(entry.time),
      money: entry.amount,
      is_income: entry.from === funds,
      timestamp: entry.time,
    }));
  },

  // withdraw_type is 1 once the withdrawal has been paid out and 0 before.
  GetWithdrawList: ({ user, request }) =>
    pageOf(withdrawals.from(fundsOf(user)), ({ time }) => time, request.timestamp).map(
      (withdrawal) => ({
        id: withdrawal.id,
        order_number: withdrawal.number,
        withdraw_platform: withdrawal.way,
        create_time: getFormatDateStr(withdrawal.time),
        withdraw_money: withdrawal.amount,
        withdraw_type: Number(withdrawal.isPaidOut),
        timestamp: withdrawal.time,
      }),
    ),

  ApplyWithdraw: ({ user, request }) => withdrawals.apply(user, fundsOf(user), request),
});
