import { isAmount } from '@/core/money';
import { CardRule, type RequestAddCardRulerInfo, validityOf } from '@/service/records/CardRule';
import { Refusal } from '../refusal';
import { checkOpenPictures } from './uploads';

const mostPictures = 6;
/** Ten 折, in hundredths. */
const noDiscount = 1000;

function check(rule: RequestAddCardRulerInfo): void {
  const { recharge_face_value, recharge_money_limit, dis_count_face_value, image_id } = rule;
  const amounts = [recharge_face_value, recharge_money_limit, dis_count_face_value];
  if (![...amounts, rule.integral_ratio].every(isAmount)) throw new Refusal('金额不正确');
  if (!isAmount(rule.discount) || rule.discount > noDiscount) throw new Refusal('折扣不正确');
  if (image_id.length > mostPictures) throw new Refusal(`最多上传${mostPictures}张图片`);
  checkOpenPictures(image_id);
}

/** The rules as they are read, from the record in which the rule editor writes them. */
export function ruleOf(written: RequestAddCardRulerInfo): CardRule {
  check(written);
  const { id, cover_image, integral_special_data_type, integral_special_goods_type, ...same } =
    written;
  return Object.assign(new CardRule(), same, {
    // The editor takes the first picture for the cover when it opens again.
    image_id: same.image_id.toSorted(
      (one, other) => Number(other === cover_image) - Number(one === cover_image),
    ),
    integral_special_data: integral_special_data_type,
    integral_type: integral_special_goods_type,
  });
}

/** For the older screens, which show a rule as one text. */
export const ruleSummary = (rule: CardRule) =>
  [validityOf(rule), rule.base_money_limit, rule.base_special_time, rule.product_description]
    .filter(Boolean)
    .join('，');

/** The rule that an older form's texts amount to. */
export const olderRule = (texts: Partial<CardRule>): CardRule =>
  Object.assign(new CardRule(), texts, {
    has_base: !!(texts.base_end_time || texts.base_money_limit || texts.base_special_time),
    has_special: !!(texts.spec_shop_limit_name || texts.spec_identity_limit),
  });
