/** Numbers that travel between app and server, named. */

/** What a scanned or typed code stands for; also the kind of a thing that people comment on or claim. */
export const ScanCodeType = {
  ScanCode_Type_Unknown: 0,
  ScanCode_Type_Goods: 1,
  ScanCode_Type_Car_Brand: 2,
  ScanCode_Type_Shared_Bicycles: 3,
  ScanCode_Type_Shared__AD: 4,
  ScanCode_Type_Website: 5,
  ScanCode_Type_UserCode: 6,
  ScanCode_Type_GroupChatCode: 7,
  ScanCode_Type_Claim_Code: 8,
  ScanCode_Type_Pet: 9,
  ScanCode_Type_Address: 10,
  ScanCode_Type_Books: 11,
  ScanCode_Type_Medicine: 12,
  /** A family member who is claimed. */
  ScanCode_Type_Family: 13,
  ScanCode_Type_Wechat_Public: 15,
  ScanCode_Type_LQOrder: 22,
  ScanCode_Type_ZStoreCardBag: 23,
  ScanCode_Type_Train: 25,
  /** The code on a family member's guard band. */
  CommonType_LQFamily: 26,
  ScanCode_Type_OrderFood: 27,
  ScanCode_Type_Question: 28,
  ScanCode_Type_Comment: 29,
  ScanCode_Type_MarketComment: 30,
  ScanCode_Type_ShopQRCode: 32,
  ScanCode_Type_MoveCar: 34,
  ScanCode_Type_LQManagementLogin: 37,
  ScanCode_Type_LQBusinessLogin: 38,
  /** All kinds at once, as a filter. */
  ScanCode_Type_App_All: 10000,
} as const;

/** Where a scan was started. */
export const ScanSourceType = {
  Unset: 0,
  Explore: 1,
  Home: 2,
  RandomShop: 3,
  Medicine: 4,
} as const;

/** Where the data of a scanned thing comes from: the reply code of its look-up. */
export const DataSourceType = {
  DataSourceType_NoData: 20000,
  DataSourceType_From_UserUpdate: 20001,
  DataSourceType_From_Common: 20002,
  DataSourceType_From_Common_Certification: 20003,
} as const;

/** What came of joining a group by its code. */
export const GroupJoinStatus = {
  /** The group is full. */
  Refuse: 0,
  NeedAuthorization: 1,
  Pass: 2,
} as const;

/** The kind of goods in a store and of things in general. Beyond 12 it is not `ScanCodeType`. */
export const CommonType = {
  CommonType_Unknown: 0,
  CommonType_Goods: 1,
  CommonType_Car_Brand: 2,
  CommonType_Shared_Bicycles: 3,
  CommonType_Shared__AD: 4,
  CommonType_Website: 5,
  CommonType_LQUserCode: 6,
  CommonType_LQGroupChatCode: 7,
  CommonType_LQClaim_Code: 8,
  CommonType_LQPet: 9,
  CommonType_LQAddress: 10,
  CommonType_Books: 11,
  CommonType_Medicine: 12,
  CommonType_LQCardCoupon: 13,
  CommonType_Wechat_Person: 14,
  CommonType_Wechat_Public: 15,
  CommonType_Wechat_Group: 16,
  CommonType_Wechat_Get_Money: 17,
  CommonType_Weidian_Goods: 18,
  CommonType_Weidian_Shop: 19,
  CommonType_TaoBao_Goods: 20,
  CommonType_Wechat_Server: 21,
  CommonType_LQOrder: 22,
  /** A card typed into a store. */
  CommonType_ZStoreCardBag: 23,
  CommonType_ZUserPayForOther: 24,
  CommonType_Train_Code: 25,
  CommonType_LQFamily: 26,
  CommonType_OrderMealCode: 27,
  CommonType_Question: 28,
  CommonType_Comment: 29,
  CommonType_MarketComment: 30,
  CommonType_DriftingBottle: 31,
  CommonType_LQSeller: 32,
  /** A card that a store took from its owner's card bag. */
  CommonType_CardBag: 33,
  CommonScanType_End: 34,
} as const;

/** The kind of a thread on a thing. */
export const QuestionType = { question: 0, comment: 1, market: 2, message: 3 } as const;

/** How far a form's picture has come. */
export const UploadState = { success: 0, fail: 1, uploading: 2 } as const;

/** Where somebody was given a label. */
export const LabelSourceType = { meet: 0, carBrand: 1, fiend: 2 } as const;

/** Where a profile was opened from, and so where a friend request comes from. */
export const FriendSourceType = {
  Meet: 0,
  CarBrand: 1,
  IM: 2,
  Comment: 3,
  TemporaryFriend: 4,
  Promotion: 5,
} as const;

/** What came of a friend request, or of agreeing to one. */
export const ADD_FRIEND_RESULT = {
  /** The two are friends now. */
  ADD_FRIEND: 0,
  WAIT_CONFIRM: 1,
  DENY_ANY_ADD: 2,
  ALREADYFRIEND: 3,
  ADD_FAIL: 4,
} as const;

/** How far a person has come in proving their real name; a store needs the same. */
export const Certified_Status = {
  Certified_Status_NotCertified: 0,
  Certified_Status_Certificating: 1,
  Certified_Status_Passed: 2,
  Certified_Status_Denied: 3,
} as const;

/** Who owns an account or a store. */
export const AccountType = {
  AccountType_User: 0,
  AccountType_SuperAdmin: 11000,
  AccountType_Admin: 10001,
  AccountType_RandomSheller: 10002,
  AccountType_WishShopSeller: 10003,
  AccountType_ArticleActivity: 10004,
  AccountType_Recharge: 10005,
  AccountType_DrawDeposits: 10006,
  AccountType_AdvertPrize: 10007,
  /** Its prices are points. */
  AccountType_IntegralStore: 10008,
} as const;

export const CardBagType = {
  CardBagType_Unset: 0,
  CardBagType_Normal: 1,
  CardBagType_Money: 2,
  CardBagType_Ticket: 3,
  CardBagType_Other: 4,
  CardBagType_Ticket_Aircraft: 5,
} as const;

/** By `CardBagType`; a flight coupon has no text. */
export const CardTypeContext: readonly string[] = ['未设定', '普通卡', '储值卡', '优惠券', '其他'];

/** Which of two lists is meant. It is no `CardBagType`. */
export const CardCouponType = { CardCouponType_Coupon: 0, CardCouponType_MemberCard: 1 } as const;

/** The lists of shared and own cards, and their titles. */
export const CardLoadType = {
  loadType: { canUseCard: 0, myCard: 1, canUseTicket: 2, myTicket: 3 },
  loadTitle: ['可用会员卡', '我的会员卡', '可用优惠券', '我的优惠券'] as readonly string[],
} as const;

/** How a card is spent. */
export const WriteOffType = {
  WriteOffType_UnSet: 0,
  /** Inside the app. */
  WriteOffType_System: 1,
  /** Shown as a code at the shop. */
  WriteOffType_ScanCode: 2,
} as const;

/** Whose rules a picture is uploaded for. */
export const CardImageFrom = { CardImageFrom_CardBag: 1, CardImageFrom_Store: 2 } as const;

/** Where a card holds. */
export const UserCardBagUseRange = {
  UserCardBagUseRange_UnSet: 0,
  UserCardBagUseRange_All: 1,
  UserCardBagUseRange_City: 2,
  /** In one shop only. */
  UserCardBagUseRange_Once: 3,
} as const;

/** The market that something is sold on. */
export const UserMarketStoreType = {
  UserMarketStoreType_UnSet: 0,
  UserMarketStoreType_Normal: 1,
  UserMarketStoreType_Random: 2,
  UserMarketStoreType_Wish: 3,
  UserMarketStoreType_Integral: 4,
} as const;

const markets: Record<number, number> = {
  [AccountType.AccountType_RandomSheller]: UserMarketStoreType.UserMarketStoreType_Random,
  [AccountType.AccountType_WishShopSeller]: UserMarketStoreType.UserMarketStoreType_Wish,
  [AccountType.AccountType_IntegralStore]: UserMarketStoreType.UserMarketStoreType_Integral,
};

/** The `UserMarketStoreType` on which a store of this `AccountType` sells. */
export const marketOf = (accountType: number) =>
  markets[accountType] ?? UserMarketStoreType.UserMarketStoreType_Normal;

/** The state of something that a store sells. */
export const UserMarketStoreStatus = {
  UserMarketStoreStatus_Normal: 0,
  UserMarketStoreStatus_SellOut: 1,
  UserMarketStoreStatus_Prohibit: 2,
  UserMarketStoreStatus_Deleted: 3,
  UserMarketStoreStatus_Rejected: 4,
  UserMarketStoreStatus_ApplySale: 5,
  UserMarketStoreStatus_Down: 6,
  UserMarketStoreStatus_Shelves: 7,
} as const;

/** By `UserMarketStoreStatus`. */
export const UserMarketStoreStatusText: readonly string[] = [
  '已保存',
  '已售完',
  '禁止上架',
  '已删除',
  '审核失败',
  '待审核',
  '下架',
  '上架',
];

/** What came of a review, and what kind of review it was, in one numbering. */
export const ReviewStatus = {
  ReviewStatus_NoSet: 0,
  ReviewStatus_Pass: 1,
  ReviewStatus_Disabled: 2,
  ReviewType_Official: 3,
  ReviewType_Claim: 4,
  ReviewType_AutoInsert: 5,
  ReviewStatus_Rejected: 6,
} as const;

/** Whether a store is open. It travels as a flag, which is set while it is out of business. */
export const StoreBusinessState = {
  Store_DoBusiness: 0,
  Store_OutBusiness: 1,
  Store_Close: 2,
} as const;

/** Who offers what: the first two are offered by providers, the last two wanted by demanders. */
export const UserMarketPaymentType = {
  UserMarketPaymentType_unset: 0,
  UserMarketPaymentType_PayForOther: 1,
  UserMarketPaymentType_PayTogether: 2,
  UserMarketPaymentType_WishPay: 3,
  UserMarketPaymentType_WishPayTogether: 4,
} as const;

/** The state of a published offer. */
export const UserMarketPaymentState = {
  UserMarketPaymentState_unset: 0,
  UserMarketPaymentState_Release: 1,
  UserMarketPaymentState_Stop: 2,
  UserMarketPaymentState_Process: 3,
  UserMarketPaymentState_Completed: 4,
} as const;

/** By `UserMarketPaymentState`. */
export const marketPaymentText: readonly string[] = [
  '未设置',
  '已发布',
  '未发布',
  '进行中',
  '已完成',
];

/** What somebody who looks for a discount wishes for. */
export const HopeConcessional = {
  HopeConcessional_discount: 0,
  HopeConcessional_money: 1,
} as const;

/** What the evidence for a market payment is handed in for. */
export const commitEvidencePage = {
  /** The provider has paid the shop. */
  _send: 0,
  /** The demander, or the provider, asks to end the order without a penalty. */
  demandNoMargin: 1,
  paymentNoMargin: 2,
  /** The demander, or the provider, does not agree to that. */
  disagreeNoMargin: 3,
  provideDisagreeNoMargin: 4,
} as const;

/** What a link into an article of the equity nanny points at. */
export const EquityLinkNum = { ArticleNum: 0, ActiveNum: 1, CouponNum: 2 } as const;

/** By a profile's `constellation`. */
export const ConstellationType: readonly string[] = [
  ...['未设置', '白羊座', '狮子座', '射手座', '金牛座', '处女座', '摩羯座'],
  ...['双子座', '天秤座', '水瓶座', '巨蟹座', '天蝎座', '双鱼座'],
];

/** What the scanner does with a code: hands it back, or opens what it stands for. */
export const ScanResultMode = { DirectReturn: 0, NeedNet: 1 } as const;

/** What the camera for car plates does with a plate: hands it back, or opens its page. */
export const PlateRecogResultMode = ScanResultMode;

/** How a contact or the person of a health file stands to the user. */
export const RelationType = {
  RelationType_Family: 0,
  RelationType_Friend: 1,
  RelationType_Workmate: 2,
  RelationType_Lover: 3,
  RelationType_Schoolmate: 4,
  RelationType_Self: 5,
  RelationType_Unknow: 6,
} as const;

/** By `RelationType`. */
export const EmergencyContactRelationArray = [
  '家人',
  '朋友',
  '同事',
  '爱人',
  '同学',
  '自己',
  '关系未知',
];

/** By which numbers others may find a person. */
export const AddModel = { AddModel_Close: 0, AddModal_AccountId: 1, AddModal_Phone: 2 } as const;
export type AddModel = (typeof AddModel)[keyof typeof AddModel];
