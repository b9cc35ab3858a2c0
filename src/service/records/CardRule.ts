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
  cover_image = '';
  product_description = '';
}
