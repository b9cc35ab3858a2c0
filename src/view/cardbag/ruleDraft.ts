import { datePart } from '@/core/dateFormat';
import { toFen, yuan } from '@/core/money';
import type { CardRule, RequestAddCardRulerInfo } from '@/service/records/CardRule';

/** What an amount's field begins with: nothing that typing would have to replace. */
export const typedAmount = (hundredths: number) => (hundredths ? yuan(hundredths) : '');

/** A rule while it is edited, in the fields in which it is written back. */
export function draftOf(rule: CardRule) {
  const { integral_special_data, integral_type, recharge_money_limit, ...others } = rule;
  const { remark: _remark, image_id: _pictures, ...same } = others;
  return {
    ...same,
    base_start_time: datePart(rule.base_start_time),
    base_end_time: datePart(rule.base_end_time),
    integral_date: datePart(rule.integral_date),
    integral_special_data_type: integral_special_data,
    integral_special_goods_type: integral_type,
    /** In yuan, as it is typed. */
    rechargeAmount: typedAmount(recharge_money_limit),
  };
}

export type RuleDraft = ReturnType<typeof draftOf>;

const isAnySet = (...values: (string | number | boolean)[]) => values.some(Boolean);

/** A group counts as set when one of its values is; the two questions of yes or no do not count. */
export function writtenRule(
  id: string,
  { rechargeAmount, ...rule }: RuleDraft,
  pictures: string[],
  coverAt: number,
): Partial<RequestAddCardRulerInfo> {
  return {
    ...rule,
    id,
    has_base: isAnySet(
      rule.base_start_time,
      rule.base_end_time,
      rule.base_money_limit,
      rule.base_special_time,
      rule.base_card_use_type,
    ),
    has_special: isAnySet(
      rule.spec_identity_limit,
      rule.spec_verify_type,
      rule.spec_shop_limit_name,
    ),
    has_integral: isAnySet(
      rule.integral_ratio,
      rule.integral_special_data_type,
      rule.integral_date,
      rule.integral_special_goods_type,
    ),
    has_recharge: isAnySet(rule.recharge_face_value, rule.recharge_number, toFen(rechargeAmount)),
    has_discount: isAnySet(rule.discount, rule.dis_count_face_value),
    recharge_money_limit: toFen(rechargeAmount),
    image_id: pictures,
    cover_image: pictures[coverAt] ?? pictures[0],
  };
}
