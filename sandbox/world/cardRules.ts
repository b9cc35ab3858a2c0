import { CardRule, type RequestAddCardRulerInfo } from '@/service/records/CardRule';

/** The rules as they are read, from the record in which the rule editor writes them. */
export function ruleOf(written: RequestAddCardRulerInfo): CardRule {
  const { id, cover_image, integral_special_data_type, integral_special_goods_type, ...same } =
    written;
  return Object.assign(new CardRule(), same, {
    integral_special_data: integral_special_data_type,
    integral_type: integral_special_goods_type,
  });
}
