/*
 * Handles friend requests, the friend list, and the remark and label that a user gives a friend.
 * AddFriend finds the person and leaves the outcome to askToBeFriends; AgreeToAddFriend needs an
 * open application and turns it into a relation. The reading methods pass relations through
 * friendRow, which adds the other person's current profile.
 */
import { ADD_FRIEND_RESULT, FriendSourceType } from '@/core/enumerations';
import { MessageTypeIM } from '@/core/pushMessages';
import { TIMConversationType } from '@/platform/imModule/kinds';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceFriends } from '@/service/ServiceFriends';
import { Refusal } from '../refusal';
import { askToBeFriends, tell } from '../replies/friendRequests';
import { serve } from '../serve';
import { conversationSettings } from '../world/conversationSettings';
import { type Person, people } from '../world/people';
import { applications, type Relation, relations } from '../world/relations';
import { personBehind } from '../world/strangers';

const { FRIEND_ORIGIN } = TIMDefines;

/** A request's source and a friend's origin are numbered apart. */
const origins: Record<number, number> = {
  [FriendSourceType.Meet]: FRIEND_ORIGIN.meet,
  [FriendSourceType.CarBrand]: FRIEND_ORIGIN.licensePlate,
};

/**
 * The relation's remaining fields are spread last, so they win over a profile field of the same
 * name. The three taken out above are answered under other names. The conversation settings are
 * the user's own for this friend.
 */
function friendRow(user: Person, { otherId, isTemporary, isOver, ...relation }: Relation) {
  const { profile, accountId } = people.find(otherId);
  return {
    friend_id: otherId,
    account_id: accountId,
    nick_name: profile.nick_name,
    sex: profile.sex,
    header_image_id: profile.header_image_id,
    self_signature: profile.self_signature,
    location: profile.location,
    session_param: conversationSettings.get(user.id, TIMConversationType.C2C, otherId),
    is_temporary_friend_ship_valid: isTemporary,
    is_delete: isOver,
    ...relation,
  };
}

export default serve(ServiceFriends, {
  AddFriend({ user, request: { id, message, source_type } }) {
    const other = personBehind(source_type, id, user);
    // This compares objects and not ids, so it relies on personBehind giving back the same Person
    // object for the user.
    if (other === user) throw new Refusal('无法添加自己为好友');
    // A source that the table does not list counts as the ordinary friend origin.
    const origin = origins[source_type] ?? FRIEND_ORIGIN.friend;
    return { user_id: other.id, status: askToBeFriends(user, other, message, origin) };
  },

  AgreeToAddFriend({ user, request: { friend_id: id } }) {
    // Agreeing a second time is answered with a status and not refused, because this check comes
    // before the search for an open application.
    if (relations.areFriends(user.id, id)) return { status: ADD_FRIEND_RESULT.ALREADYFRIEND };
    // The applicant comes first and the user who agrees second. Swapped, it would look for a
    // request that the user had made.
    const application = applications.open(id, user.id);
    if (!application) throw new Refusal('该申请已失效');
    relations.befriend(user.id, id, application.source);
    const { MessageTypeIM_AgreeToAddFriend } = MessageTypeIM;
    tell(people.find(id), user, MessageTypeIM_AgreeToAddFriend, '新的朋友', '已通过您的好友申请');
    return { status: ADD_FRIEND_RESULT.ADD_FRIEND };
  },

  GetFriendList: ({ user }) => relations.of(user.id).map((relation) => friendRow(user, relation)),

  GetSingleFriendInfo({ user, request }) {
    const relation = relations.find(user.id, request.friend_user_id);
    // The app asks this of strangers, too; it is no fault that the user should read of.
    if (!relation) throw new Refusal('');
    return friendRow(user, relation);
  },

  DeleteFriends: ({ user, request }) => ({ succ: relations.part(user.id, request.friend_id) }),

  UpdateFriendRemarkAndLabel({ user, request: { friend_user_id, remark, label } }) {
    const relation = relations.find(user.id, friend_user_id);
    if (!relation) throw new Refusal('你们不是好友');
    // The relation is changed in place, and both fields are overwritten together.
    Object.assign(relation, { remark, label });
  },
});
