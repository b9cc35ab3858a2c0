/*
 * Reads the user's balance and integral accounts. Both classes address the service
 * `serviceMyAccount`, but through different clients: the balance arrives in the records declared
 * here, while the integral call declares no reply record of its own. A change to the balance
 * records therefore leaves the integral call untouched.
 */
import { dataClient, post } from '@/core/dataClient';
import { BaseResponse, listOf, required } from '@/core/records';
import { ask, serviceClient } from '@/core/serviceClient';
import { DiscountTicket } from './records/discounts';

/** A recharge ticket. */
export class BalanceAccountCanUseCard extends DiscountTicket {}

export class BalanceAccount {
  account_balance = required(0);
  account_frozen = required(0);
  /** `Certified_Status` */
  certified_status = 0;
  balance_account_can_use_card = listOf(BalanceAccountCanUseCard);
}

export class ResponseBalanceAccount extends BaseResponse {
  data = new BalanceAccount();
}

export class ServiceMyAccount extends serviceClient('serviceMyAccount', {
  GetBalanceAccount: ask(ResponseBalanceAccount),
}) {}

export class IntegralAccountApi extends dataClient('serviceMyAccount', {
  callIntegralAccount: post('GetIntegralAccount'),
}) {}
