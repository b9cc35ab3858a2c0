import { toFen } from '@/core/money';

export const CouponPriceKind = { money: '0', discount: '1' } as const;

/** What is wrong with a coupon's price, which is an amount in yuan or a discount as 8.5. */
export function refusalOfPrice(price: string, kind: string): string | false {
  if (kind === CouponPriceKind.money) {
    const fen = toFen(price);
    return fen >= 1 ? fen > toFen(100_000) && '请输入100000以下' : '请至少输入0.01元';
  }
  const percent = Math.round(Number(price) * 10);
  return (
    kind === CouponPriceKind.discount && !(percent >= 1 && percent <= 100) && '请至少输入正确折扣'
  );
}
