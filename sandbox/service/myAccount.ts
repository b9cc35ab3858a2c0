/*
 * Answers for the user's money and points: balances, the tickets usable for a recharge, recharge
 * orders and withdrawals. The methods are spread over three client services that read the same
 * ledger, so the balance page and the recharge page agree.
 */
import { ServiceCreateOrder } from '@/service/ServiceCreateOrder';
import { IntegralAccountApi, ServiceMyAccount } from '@/service/ServiceMyAccount';
import { serve } from '../serve';
import { accounts, frozenIn } from '../world/ledger';
import { orderRecharge, rechargeTicketsOf } from '../world/recharges';
import { withdrawals } from '../world/withdrawals';

/**
 * Shared by both balance replies, so a ticket looks the same in each; the recharge page only adds
 * free_package to the row.
 */
const ticketRows = (personId: string) =>
  rechargeTicketsOf(personId).map(({ id, discount, card_name }) => ({
    card_id: id,
    discount,
    ticket_name: card_name,
    rule_explain: '余额充值时可用',
  }));

export default [
  serve(ServiceMyAccount, {
    GetBalanceAccount: ({ user }) => ({
      account_balance: accounts.balance(user.id).amount,
      account_frozen: frozenIn(accounts.balance(user.id)),
      certified_status: user.certifiedStatus,
      balance_account_can_use_card: ticketRows(user.id),
    }),
  }),

  serve(IntegralAccountApi, {
    GetIntegralAccount: ({ user }) => accounts.points(user.id).amount,
  }),

  serve(ServiceCreateOrder, {
    GetBalanceAccountAndTicket: ({ user }) => ({
      account_balance: accounts.balance(user.id).amount,
      discount_data: ticketRows(user.id).map((row) => ({ ...row, free_package: false })),
    }),

    CreateRechargeOrder({ user, request: { price, pay_type, card_bag_id } }) {
      // The sum to pay is taken from the order and not from the posted price, since a ticket from
      // the card bag may lower it.
      const order = orderRecharge(user, price, pay_type, card_bag_id);
      return {
        order_id: order.id,
        pay_amount: order.due,
        advance_order_info: order.order_info,
        wx_order_info: order.wx_order_info,
      };
    },

    // The account is passed along with the user, which ties the withdrawal to the balance and not
    // to the points.
    CreateDrawDepositsOrder: ({ user, request }) =>
      withdrawals.apply(user, accounts.balance(user.id), request),
  }),
];
