/*
 * Decides what becomes of one person's wish to befriend another. An existing friendship and blocks
 * are checked first; then the other person's setting denies the wish, grants it at once or leaves
 * it to be confirmed. In the last two cases the other person is told through the message box.
 */
import { ADD_FRIEND_RESULT } from '@/core/enumerations';
import { MessageTypeIM, PushMessageType } from '@/core/pushMessages';
import { TIMDefines } from '@/service/im/TIMDefines';
import { messageBox } from '../world/messageBox';
import type { Person } from '../world/people';
import { applications, blacklists, relations } from '../world/relations';

const { FriendAllowTypeServer } = TIMDefines;

/** Tells a person what another has done about their friendship. */
export function tell(person: Person, by: Person, type: number, title: string, deed: string): void {
  messageBox.send(person.id, {
    title,
    text: by.profile.nick_name + deed,
    type: PushMessageType.MessageType_IM,
    data: { type, id: by.id },
  });
}

/** Answers an `ADD_FRIEND_RESULT`. */
export function askToBeFriends(
  user: Person,
  other: Person,
  message: string,
  origin: number,
): number {
  if (relations.areFriends(user.id, other.id)) return ADD_FRIEND_RESULT.ALREADYFRIEND;
  // A block counts in both directions, and the answer does not say whose it is.
  if (blacklists.has(user.id, other.id) || blacklists.has(other.id, user.id)) {
    return ADD_FRIEND_RESULT.ADD_FAIL;
  }
  switch (other.profile.allow_type) {
    case FriendAllowTypeServer.TIM_FRIEND_DENY_ANY:
      return ADD_FRIEND_RESULT.DENY_ANY_ADD;
    case FriendAllowTypeServer.TIM_FRIEND_ALLOW_ANY:
      relations.befriend(user.id, other.id, origin);
      tell(other, user, MessageTypeIM.MessageTypeIM_AddFriendsSucc, '新的朋友', '已添加您为好友');
      return ADD_FRIEND_RESULT.ADD_FRIEND;
    // Any setting besides the two above ends here, so an unknown value waits for consent and does
    // not make friends.
    default:
      applications.send(user.id, other.id, message, origin);
      // With an empty message the text ends after the request, without a colon.
      tell(
        other,
        user,
        MessageTypeIM.MessageTypeIM_AddFriendsRequest,
        '好友申请',
        `请求添加您为好友${message && `：${message}`}`,
      );
      return ADD_FRIEND_RESULT.WAIT_CONFIRM;
  }
}
