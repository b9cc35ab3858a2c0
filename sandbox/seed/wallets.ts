/*
 * Gives everyone in the cast a money history, welcome points and a voucher, then takes a
 * withdrawal through begin and decision for two of them. The moves in `past` are replayed per
 * person as transfers between ledger accounts, and the withdrawals come last because they draw on
 * the balance that those moves build up.
 */
import { hour } from '@/core/durations';
import { AccountType, CardBagType, Certified_Status } from '@/core/enumerations';
import { Bill_Type, PayWay } from '@/core/money';
import { cards } from '../world/cards';
import { type Account, accounts, paidSince, transfer } from '../world/ledger';
import { reviews } from '../world/reviews';
import { withdrawals } from '../world/withdrawals';
import { cast } from './people';

type Side = 'balance' | 'alipay' | 'weChat' | 'platform';
type Move = [
  from: Side,
  to: Side,
  fen: number,
  type: Bill_Type,
  title: string,
  description: string,
];

const { Bill_Type_Recharge: recharge, Bill_Type_OnlineCost: online } = Bill_Type;

/** The oldest first, a few days apart: more than a page, and of every kind. */
const past: Move[] = [
  ['alipay', 'balance', 50_000, recharge, '账户充值', '余额充值'],
  ['platform', 'balance', 888, Bill_Type.Bill_Type_Reward, '新人奖励', '欢迎来到Lumo'],
  ['balance', 'platform', 5000, Bill_Type.Bill_Type_RechargeOther, '话费充值', '50元话费'],
  ['balance', 'platform', 3200, Bill_Type.Bill_TYpe_OfflineCost, '街角咖啡', '拿铁一杯、可颂一个'],
  ['weChat', 'platform', 6900, online, '帆布托特包', '米白色，大号'],
  ['balance', 'platform', 8800, Bill_Type.Bill_Type_Markets_Trade_Coupons, '电影通兑券', '两张'],
  ['weChat', 'balance', 30_000, recharge, '账户充值', '余额充值'],
  ['balance', 'platform', 12_750, Bill_Type.Bill_Type_PayOther, '火锅代付', '8.5折代付'],
  ['balance', 'platform', 2590, online, '手账贴纸套装', '四季款'],
  ['platform', 'balance', 2590, online, '退款-手账贴纸套装', '四季款'],
  ['platform', 'balance', 6600, Bill_Type.Bill_Type_Transfer, '权益转让收入', '健身次卡'],
  ['balance', 'platform', 1850, Bill_Type.Bill_TYpe_OfflineCost, '面包房', '全麦吐司'],
];

export default function seedWallets(): void {
  for (const [rank, { id }] of Object.values(cast).entries()) {
    // The platform account is one and the same for everybody; the other three belong to the
    // person.
    const sides: Record<Side, Account> = {
      balance: accounts.balance(id),
      alipay: accounts.channel(PayWay.PayWay_AliPay, id),
      weChat: accounts.channel(PayWay.PayWay_WxPay, id),
      platform: accounts.platform,
    };
    for (const [at, [from, to, fen, type, title, description]] of past.entries()) {
      // With twelve moves, the first is 12 × 71.3 = 855.6 hours old and the last 71.3, so adding a
      // move pushes the earlier ones further back.
      const time = Date.now() - (past.length - at) * 71.3 * hour;
      // Only recharges grow with the rank, which gives people different balances: the 50,000 fen
      // of the first move become 60,000 at rank 2. At rank 0 the moves leave 55,888 fen.
      const amount = type === recharge ? fen + rank * 5000 : fen;
      transfer(sides[from], sides[to], amount, { type, title, description, time });
    }
    transfer(accounts.pointsPool, accounts.points(id), 300, { title: '新人积分' });
    cards.add(id, {
      card_name: '新人充值券',
      shop_name: 'Lumo',
      card_type: CardBagType.CardBagType_Ticket,
      seller_type: AccountType.AccountType_Recharge,
      discount: 1000,
    });
  }

  for (const person of [cast.小雨, cast.曼曼]) {
    person.certifiedStatus = Certified_Status.Certified_Status_Passed;
    const order = { amount: 10_000, ali_account: person.phone, withdraw_way: PayWay.PayWay_AliPay };
    // The 29 hours place this after the last of the past moves. The id that comes back is the one
    // to be decided on.
    const id = paidSince(Date.now() - 29 * hour, () =>
      withdrawals.begin(person, accounts.balance(person.id), order),
    );
    reviews.decide(person.id, { id });
  }
}
