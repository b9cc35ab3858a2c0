import { ADD_FRIEND_RESULT } from '@/core/enumerations';
import { TIMError } from '@/platform/imModule/kinds';
import { ZUserProfile } from '@/platform/imModule/records';
import { TIMDefines } from '@/service/im/TIMDefines';
import { askToBeFriends } from '../replies/friendRequests';
import { groups } from '../world/groups';
import { type Person, people } from '../world/people';
import { applications, blacklists, relations } from '../world/relations';
import { refuse } from './refuse';

/** How the chat service tells what came of a friend request. */
const TIMFriendStatus = {
  TIM_FRIEND_STATUS_UNKNOWN: -1,
  TIM_FRIEND_STATUS_SUCC: 0,
  TIM_ADD_FRIEND_STATUS_IN_SELF_BLACK_LIST: 30515,
  TIM_ADD_FRIEND_STATUS_FRIEND_SIDE_FORBID_ADD: 30516,
  TIM_ADD_FRIEND_STATUS_ALREADY_FRIEND: 30520,
  TIM_ADD_FRIEND_STATUS_IN_OTHER_SIDE_BLACK_LIST: 30525,
  TIM_ADD_FRIEND_STATUS_PENDING: 30539,
} as const;

const statuses: Record<number, number> = {
  [ADD_FRIEND_RESULT.ADD_FRIEND]: TIMFriendStatus.TIM_FRIEND_STATUS_SUCC,
  [ADD_FRIEND_RESULT.WAIT_CONFIRM]: TIMFriendStatus.TIM_ADD_FRIEND_STATUS_PENDING,
  [ADD_FRIEND_RESULT.DENY_ANY_ADD]: TIMFriendStatus.TIM_ADD_FRIEND_STATUS_FRIEND_SIDE_FORBID_ADD,
  [ADD_FRIEND_RESULT.ALREADYFRIEND]: TIMFriendStatus.TIM_ADD_FRIEND_STATUS_ALREADY_FRIEND,
};

const INVALID_IDENTIFIER = 6011;

/** What anybody may see of a person, and what the one who asks calls them. */
const profileOf = ({ id, profile }: Person, askerId: string) =>
  Object.assign(new ZUserProfile(), {
    identifier: id,
    nickName: profile.nick_name,
    faceUrl: profile.header_image_id,
    selfSignature: profile.self_signature,
    remark: relations.find(askerId, id)?.remark ?? '',
  });

/** The chat service's books of people are the backend's: what changes in one shows in the other. */
export const contacts = {
  friendsOf: (personId: string) =>
    relations
      .of(personId)
      .filter(({ otherId }) => relations.areFriends(personId, otherId))
      .map(({ otherId }) => profileOf(people.find(otherId), personId)),

  /** Ids of nobody are left out. */
  profiles: (ids: string[], askerId: string) =>
    ids.flatMap((id) => people.byId(id) ?? []).map((person) => profileOf(person, askerId)),

  /** Answers a `TIMFriendStatus`. */
  addFriend(personId: string, otherId: string, wording: string): number {
    const other = people.byId(otherId);
    if (!other || otherId === personId) throw refuse(INVALID_IDENTIFIER, '无效的用户');
    if (blacklists.has(personId, otherId)) {
      return TIMFriendStatus.TIM_ADD_FRIEND_STATUS_IN_SELF_BLACK_LIST;
    }
    if (blacklists.has(otherId, personId)) {
      return TIMFriendStatus.TIM_ADD_FRIEND_STATUS_IN_OTHER_SIDE_BLACK_LIST;
    }
    // A line that broke asks again: the other side hears of it once.
    if (applications.open(personId, otherId)?.message === wording) {
      return TIMFriendStatus.TIM_ADD_FRIEND_STATUS_PENDING;
    }
    const { friend } = TIMDefines.FRIEND_ORIGIN;
    const result = askToBeFriends(people.find(personId), other, wording, friend);
    return statuses[result] ?? TIMFriendStatus.TIM_FRIEND_STATUS_UNKNOWN;
  },

  /** Members name themselves; who may rewrite the group's texts may name the others, too. */
  setNameCard(personId: string, imGroupId: string, memberId: string, nameCard: string): void {
    const group = groups.byImId(imGroupId);
    const member = group?.members.get(memberId);
    if (!member || (memberId !== personId && !group?.may(personId, 'edit'))) {
      throw refuse(TIMError.invalid, '您没有该操作的权限');
    }
    member.nameCard = nameCard;
  },
};
