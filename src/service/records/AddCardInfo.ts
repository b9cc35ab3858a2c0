export const MemberCardType = { MemberCard_Type_Entity: 0, MemberCard_Type_Electronic: 1 } as const;

/** Whether a card goes by its number or by an account, as a phone number. */
export const CardNumberInputWay = { scanQRcode: 0, account: 1 } as const;

/** What the older card bag and the older store both know of a card. */
export class OlderCardFacts {
  /** `CardCouponType` */
  card_coupon_type = 0;
  shop_name = '';
  /** Yuan or a discount, as typed. */
  card_content = '';
  useful_time = '';
  /** `MemberCardType` */
  card_type = 0;
  image_upload: string[] = [];
  amount_limitation = '';
  special_time = '';
  special_shop = '';
  identity_restriction = '';
  owner_name = '';
  owner_phone = '';
  stock_num = 0;
  poi_id = '';
}

export class AddCardInfo extends OlderCardFacts {
  override card_type: number = MemberCardType.MemberCard_Type_Electronic;
  /** `CardNumberInputWay` */
  usage_mode = 0;
  card_number = '';
}
