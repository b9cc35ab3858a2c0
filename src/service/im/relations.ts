import { type GetFriendListData, ServiceFriends } from '../ServiceFriends';
import { ServiceUserBlackList } from '../ServiceUserBlackList';
import { ServiceIM } from './ServiceIM';
import { TIMDefines } from './TIMDefines';

type Named = Partial<Pick<GetFriendListData, 'remark' | 'nick_name' | 'friend_id'>>;

/** What the user calls a friend: the remark, else the nickname, else the id. */
export const displayName = ({ remark, nick_name, friend_id }: Named) =>
  remark || nick_name || friend_id || '';

/** A friend, and neither a former nor a passing one. */
export const isCurrentFriend = (row: GetFriendListData) =>
  !row.is_delete && !row.is_temporary_friend_ship_valid;

/** Learns whom the user has blocked, into `ServiceIM.blackIds`; answers whether anybody could tell. */
export async function loadBlackIds(): Promise<boolean> {
  const { userId } = ServiceIM;
  const { success, data } = await new ServiceUserBlackList().callAllBlackListUserId();
  const { blackIds } = ServiceIM;
  const ids = data.map(({ black_list_user_id }) => black_list_user_id);
  // As long as nothing changes the set stays the same one, and lists need not sort themselves anew.
  const isNew = ids.length !== blackIds.size || ids.some((id) => !blackIds.has(id));
  if (success && isNew && userId === ServiceIM.userId) ServiceIM.blackIds = new Set(ids);
  return success;
}

/** Blocks somebody, or no longer. */
export async function setBlocked(userId: string, isBlocked: boolean) {
  const service = new ServiceUserBlackList();
  const request = { user_id: userId };
  const reply = isBlocked
    ? await service.callAddUserBlackList(request)
    : await service.callDeleteUserBlackList(request);
  const { data } = reply;
  const success = reply.success && ('add_ok' in data ? data.add_ok : data.del_ok);
  if (success) {
    const others = [...ServiceIM.blackIds].filter((id) => id !== userId);
    ServiceIM.blackIds = new Set(isBlocked ? [...others, userId] : others);
  }
  return { ...reply, success };
}

/** Ends the contact with a friend, a passing one too, and the conversation with it. */
export async function endFriendship(userId: string) {
  const reply = await new ServiceFriends().callDeleteFriends({ friend_id: userId });
  if (!reply.success || !reply.data.succ) return { ...reply, success: false };
  await ServiceIM.deleteFriend(userId);
  try {
    const { C2C } = TIMDefines.TIMConversationType;
    await ServiceIM.deleteConversation(await ServiceIM.getConversation(C2C, userId));
  } catch (error) {
    console.log('endFriendship:', error);
  }
  return reply;
}
