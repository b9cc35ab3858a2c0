import { type GetFriendListData, ServiceFriends } from './ServiceFriends';
import { ServiceIM } from './ServiceIM';
import { ServiceUserBlackList } from './ServiceUserBlackList';
import { TIMDefines } from './TIMDefines';

type Named = Partial<Pick<GetFriendListData, 'remark' | 'nick_name' | 'friend_id'>>;

/** What the user calls a friend: the remark, else the nickname, else the id. */
export const displayName = ({ remark, nick_name, friend_id }: Named) =>
  remark || nick_name || friend_id || '';

/** A friend, and neither a former nor a passing one. */
export const isCurrentFriend = (row: GetFriendListData) =>
  !row.is_delete && !row.is_temporary_friend_ship_valid;

/** The ids of the people whom the user has blocked; those known before when nobody can tell now. */
export async function loadBlackIds(): Promise<ReadonlySet<string>> {
  const { userId } = ServiceIM;
  const { success, data } = await new ServiceUserBlackList().callAllBlackListUserId();
  if (success && userId === ServiceIM.userId) {
    ServiceIM.blackIds = new Set(data.map(({ black_list_user_id }) => black_list_user_id));
  }
  return ServiceIM.blackIds;
}

/** Ends a friendship, and the conversation with it; answers whether the server agreed. */
export async function endFriendship(userId: string): Promise<boolean> {
  const { success, data } = await new ServiceFriends().callDeleteFriends({ friend_id: userId });
  if (!success || !data.succ) return false;
  await ServiceIM.deleteFriend(userId);
  try {
    const { C2C } = TIMDefines.TIMConversationType;
    await ServiceIM.deleteConversation(await ServiceIM.getConversation(C2C, userId));
  } catch (error) {
    console.log('endFriendship:', error);
  }
  return true;
}
