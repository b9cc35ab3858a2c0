import type { GetFriendListData } from './ServiceFriends';
import { ServiceUserBlackList } from './ServiceUserBlackList';

type Named = Partial<Pick<GetFriendListData, 'remark' | 'nick_name' | 'friend_id'>>;

/** What the user calls a friend: the remark, else the nickname, else the id. */
export const displayName = ({ remark, nick_name, friend_id }: Named) =>
  remark || nick_name || friend_id || '';

/** A friend, and neither a former nor a passing one. */
export const isCurrentFriend = (row: GetFriendListData) =>
  !row.is_delete && !row.is_temporary_friend_ship_valid;

/** The ids of the people whom the user has blocked; nobody when they cannot be learned. */
export async function loadBlackIds(): Promise<Set<string>> {
  const { success, data } = await new ServiceUserBlackList().callAllBlackListUserId();
  return new Set(success ? data.map(({ black_list_user_id }) => black_list_user_id) : []);
}
