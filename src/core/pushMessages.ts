/** What every push message of the backend carries, and every row of the message list keeps. */
export class BaseMessage {
  id = '';
  message_type = 0;
  show_notification = '';
}

export const PushMessageType = {
  MessageType_System: 0,
  MessageType_IM: 1,
  MessageType_Order: 2,
  MessageType_TIM: 3,
  MessageType_MoveCar: 4,
  MessageType_QuestionReplied: 5,
} as const;

/** How a message came: an arrival refreshes quietly, a tap opens a screen. */
export const PushTrigger = {
  onNotificationArrived: 0,
  onNotificationClicked: 1,
  MsgList: 2,
} as const;
export type PushTrigger = (typeof PushTrigger)[keyof typeof PushTrigger];

export class SystemPushData {
  type = 0;
  user_id = '';
}

export const SystemMessageType = {
  MessageTypeSystem_unset: 0,
  MessageTypeSystem_AccountLogin: 1,
  MessageTypeSystem_CertificatePassed: 2,
  MessageTypeSystem_CertificateDenied: 3,
  MessageTypeSystem_ShareUserRegisterSuccess: 4,
} as const;

/** What the data of a move-car message say it is: a request to answer, or an answer to read. */
export const MoveCarMessageType = { request: 3001, notice: 3002 } as const;

export const MessageTypeIM = {
  MessageTypeIM_AddFriendsRequest: 2001,
  MessageTypeIM_AddFriendsSucc: 2002,
  MessageTypeIM_AgreeToAddFriend: 2003,
  MessageTypeIM_RefuseToAddFriend: 2004,
  MessageTypeIM_BeInviteToAddGroup: 2005,
  MessageTypeIM_InviteToAddGroup: 2006,
  MessageTypeIM_ApplyToAddGroup: 2007,
} as const;

/** What a buyer is told of an order. */
export const MessageTypeOrderBuyer = {
  MessageTypeOrder_unset: 0,
  MessageTypeOrderBuyer_BuyUserPayRechargeOk: 1,
  MessageTypeOrderBuyer_SellerSend: 2,
  MessageTypeOrderBuyer_RefundSellerAgree: 3,
  MessageTypeOrderBuyer_Refunded: 4,
  MessageTypeOrderBuyer_PayTimeout: 5,
  MessageTypeOrderBuyer_BuyerDrawSuccess: 6,
  MessageTypeOrderBuyer_SellerLaunchRefund: 7,
  MessageTypeOrderBuyer_SellerLaunchRefundAgain: 8,
  MessageTypeOrderBuyer_PaymentRecharge: 9,
  MessageTypeOrderBuyer_SellerBeAccept: 10,
  MessageTypeOrderBuyer_PayOtherSellerBeSend: 11,
  MessageTypeOrderBuyer_SellerRejectAccept: 12,
  MessageTypeOrderBuyer_SellerPayPayment: 13,
  MessageTypeOrderSBuyer_TimeOut: 14,
  MessageTypeOrderSBuyer_EvaluatedTimeout: 15,
  MessageTypeOrderSBuyer_ToBeEvaluatedTimeout: 16,
  MessageTypeOrderSBuyer_GotoTakeOrder: 17,
  MessageType_BuyUserOrderReminder: 18,
  MessageType_BuyUserHasPayReminder: 19,
  MessageType_BuyUserPayOkReminder: 20,
  MessageType_BuyerLaunchRefund: 21,
  MessageType_BuyerRefundSuccess: 22,
  MessageType_UserWithdrawFail: 23,
  MessageType_UserWithdrawSuccess: 24,
  MessageType_PayByOtherRefmind: 25,
} as const;

/** What a seller is told of an order. */
export const MessageTypeOrderSeller = {
  MessageTypeOrder_SellerMessage: 10000,
  MessageTypeOrderSeller_BuyerPayed: 10001,
  MessageTypeOrderSeller_ReminderSend: 10002,
  MessageTypeOrderSeller_BuyerRequestRefund: 10003,
  MessageTypeOrderSeller_RemindPayForOther: 10004,
  MessageTypeOrderSeller_BuyerReviced: 10005,
  MessageTypeOrderSeller_BuyerReuqestRefundAgain: 10006,
  MessageTypeOrderSeller_BuyerCanceled: 10007,
  MessageTypeOrderSeller_PaymentRecharge: 10008,
  MessageTypeOrderSeller_BuyerRefuse: 10009,
  MessageTypeOrderSeller_BuyerRefundAgree: 10010,
  MessageTypeOrderSeller_BuyerPayPayment: 10011,
  MessageTypeOrderSeller_TimeOut: 10012,
  MessageTypeOrderSeller_EvaluatedTimeout: 10013,
  MessageTypeOrderSeller_ToBeEvaluatedTimeout: 10014,
} as const;
