/*
 * Turns the text of a backend message into navigation, events or a change to a friend.
 * `processMessage` parses the text and picks a handler by the outer `message_type`; the handler
 * then decides by the inner type and by the trigger. As a rule an arriving message does not move
 * the user to another screen, while a tap does; a sign-in elsewhere is the exception. Messages of
 * an unknown type or without usable content are dropped silently.
 */
import { AppEvents, EventNames, ServiceEvents, toast } from '@/core/events';
import { readObject } from '@/core/json';
import { closeLayers } from '@/core/layers';
import {
  MessageTypeIM,
  MessageTypeOrderBuyer,
  MessageTypeOrderSeller,
  PushMessageType,
  PushTrigger,
  SystemMessageType,
  SystemPushData,
} from '@/core/pushMessages';
import { EntityCheck } from '@/core/records';
import { StorageTokens } from '@/core/storage';
import { ServiceIM } from '@/service/im/ServiceIM';
import { NavigationService } from './NavigationService';
import { OrderMessageRouter } from './OrderMessageRouter';

/**
 * The fields are read straight from the parsed message, so their names, `order_typr` included,
 * must match what is sent.
 */
interface OrderPushData {
  message_type: number;
  order_id: string;
  /** The order's `OrderType`. */
  order_typr: number;
}

const buyerKinds = new Set<number>(Object.values(MessageTypeOrderBuyer));
// Left in, the unset kind would pass for a buyer's order, and a message without a real kind would
// refresh the list or open a screen.
buyerKinds.delete(MessageTypeOrderBuyer.MessageTypeOrder_unset);
const sellerKinds = new Set<number>(Object.values(MessageTypeOrderSeller));

/**
 * Acts on the messages of the backend, whether they arrive while the app runs,
 * are tapped as a notification, or are tapped in the message list.
 */
export const PushMessageDispatcher = {
  processMessage(text: string, trigger: PushTrigger): void {
    console.log('baseMessage:', text);
    const envelope = readObject(text);
    if (!envelope) return;
    // A message without `data` gets an empty object, so the handlers can take it apart; its type
    // is then undefined and matches no case. The cast fits every handler's parameter and checks
    // nothing.
    const data = (envelope.data ?? {}) as never;
    switch (envelope.message_type) {
      case PushMessageType.MessageType_System: {
        const record = EntityCheck.check(SystemPushData, data, 'MessageType_System');
        // Not waited for: the handler may have to read the stored user id first, so its effects
        // can come after `processMessage` has returned.
        void PushMessageDispatcher.systemMessage(record, trigger);
        break;
      }
      case PushMessageType.MessageType_Order:
        PushMessageDispatcher.ordersMessage(data, trigger);
        break;
      case PushMessageType.MessageType_IM:
      case PushMessageType.MessageType_TIM:
        PushMessageDispatcher.imMessage(data, trigger);
        break;
      case PushMessageType.MessageType_QuestionReplied:
        PushMessageDispatcher.questionRepliedMessage(data, trigger);
        break;
      case PushMessageType.MessageType_MoveCar:
        // Sent for all three triggers alike, with the whole message as payload.
        AppEvents.emit(EventNames.requestMoveCar, envelope);
        break;
    }
  },

  async systemMessage({ type, user_id }: SystemPushData, trigger: PushTrigger): Promise<void> {
    switch (type) {
      case SystemMessageType.MessageTypeSystem_AccountLogin:
        // An entry in the list tells of something past; opening it must not log out a user who has
        // signed in again since.
        if (trigger === PushTrigger.MsgList) return;
        // The push may be late and mean somebody who used this phone before.
        if (user_id && user_id !== (await StorageTokens.getUserId())) return;
        // Reached when the message names no user or names the current one. With `me` stored, a
        // message for `other` has already returned above.
        closeLayers();
        NavigationService.gotoLogin();
        toast('此账户已在其他设备登录，您被迫下线！');
        break;
      case SystemMessageType.MessageTypeSystem_CertificatePassed:
      case SystemMessageType.MessageTypeSystem_CertificateDenied:
        AppEvents.emit(ServiceEvents.eventMineTab);
        break;
    }
  },

  questionRepliedMessage(
    data: { question_id: string; question_type: number },
    trigger: PushTrigger,
  ): void {
    // A reply that just arrives must not pull the user away from the current screen.
    if (trigger === PushTrigger.onNotificationArrived) return;
    NavigationService.gotoChildCommentDetails({
      questionId: data.question_id,
      requestType: data.question_type,
    });
  },

  imMessage({ type, id }: { type: number; id: string }, trigger: PushTrigger): void {
    const hasArrived = trigger === PushTrigger.onNotificationArrived;
    switch (type) {
      case MessageTypeIM.MessageTypeIM_AddFriendsRequest:
        // The friend list is refreshed whatever the trigger, but the screen opens only on a tap.
        AppEvents.emit(ServiceEvents.messageRefreshFriendList, null);
        if (!hasArrived) NavigationService.gotoNewFriend();
        break;
      case MessageTypeIM.MessageTypeIM_AddFriendsSucc:
        if (!hasArrived) NavigationService.gotoFriendList();
        break;
      case MessageTypeIM.MessageTypeIM_AgreeToAddFriend:
        // Done on arrival alone, so tapping the same message later does not repeat it.
        if (hasArrived) void ServiceIM.setFriendTemporary(id, false);
        break;
    }
  },

  ordersMessage(data: OrderPushData, trigger: PushTrigger): void {
    const isForBuyer = buyerKinds.has(data.message_type);
    // The kind decides the side, and a kind in neither set ends here, before any refresh.
    if (!isForBuyer && !sellerKinds.has(data.message_type)) return;
    if (trigger === PushTrigger.onNotificationArrived) {
      // Sellers' orders send this event too, despite its name.
      AppEvents.emit(EventNames.buyerOrderRefresh, '');
    } else if (isForBuyer) {
      // The kind has chosen the side; the order's type now chooses the screen, and a type without
      // one opens nothing.
      OrderMessageRouter.BuyerOrderDetail(data.order_id, data.order_typr);
    } else {
      OrderMessageRouter.SellerOrderDetail(data.order_id, data.order_typr);
    }
  },
};
