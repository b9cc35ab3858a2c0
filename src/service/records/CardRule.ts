import { datePart } from '@/core/dateFormat';

/**
 * The rules of a member card, in five groups; a group counts only while its `has_` flag is
 * set. Money is in cents, a discount in thousandths of the price, and the numbers that name a
 * choice are positions in the lists that the rule editor offers.
 */
export class CardRule {
  has_base = false;
  base_start_time = '';
  base_end_time = '';
  base_money_limit = '';
  base_special_time = '';
  base_card_use_type = 0;
  has_special = false;
  spec_identity_limit = 0;
  spec_shop_limit_name = '';
  spec_is_consume_sms = false;
  spec_is_real_name = false;
  spec_verify_type = 0;
  has_integral = false;
  /** Points for 100 yuan. */
  integral_ratio = 0;
  integral_special_data = 0;
  integral_date = '';
  integral_type = '';
  has_recharge = false;
  recharge_face_value = 0;
  recharge_number = 0;
  recharge_money_limit = 0;
  has_discount = false;
  discount = 0;
  dis_count_face_value = 0;
  image_id: string[] = [];
  remark = '';
  product_description = '';
}

/** New rules for a card in the card bag or on sale. Two fields are named unlike those of `CardRule`. */
export class RequestAddCardRulerInfo {
  /** The card, or what the store sells. */
  id = '';
  has_base = false;
  base_start_time = '';
  base_end_time = '';
  base_money_limit = '';
  base_special_time = '';
  base_card_use_type = 0;
  has_special = false;
  spec_identity_limit = 0;
  spec_shop_limit_name = '';
  spec_is_consume_sms = false;
  spec_is_real_name = false;
  spec_verify_type = 0;
  has_integral = false;
  integral_ratio = 0;
  /** `integral_special_data` */
  integral_special_data_type = 0;
  integral_date = '';
  /** `integral_type` */
  integral_special_goods_type = '';
  has_recharge = false;
  recharge_face_value = 0;
  recharge_number = 0;
  recharge_money_limit = 0;
  has_discount = false;
  discount = 0;
  dis_count_face_value = 0;
  image_id: string[] = [];
  /** Sent only with pictures. */
  cover_image: string | undefined = undefined;
  product_description = '';
}

/** The choices whose positions a rule holds. The first means "not set", of the recharges "any number". */
export const CardRuleOptions = {
  cardUseType: ['无', '磁条卡/芯片卡', '动态会员卡'],
  identityLimit: ['无', '学生', '教师', '军人', '老人', '其他'],
  consumeVerifyType: ['无', '短信密码', '数字密码', '支付密码'],
  specialTime: ['无', '会员日', '生日', '其他'],
  rechargeNumber: ['不限', '1', '2', '3', '4', '5', '6', '7', '8', '9', '10'],
};

/** From which day to which a card holds; empty when its rule names neither. */
export const validityOf = ({ base_start_time: start, base_end_time: end }: CardRule) =>
  start || end ? `${datePart(start)}至${datePart(end)}` : '';
