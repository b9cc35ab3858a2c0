/*
 * Loads the user's friends and shows them in a list where they can be ticked. The ticks belong to
 * the caller, who passes them in as `picked` and reads them there. The helpers for id and name are
 * exported so that callers name a friend just as the list does.
 */
import type { ComponentProps } from 'react';
import { type GetFriendListData, ServiceFriends } from '@/service/ServiceFriends';
import { useWholeList } from '@/widget/list/usePagedList';
import { PeopleList } from '@/widget/people/PeopleList';
import type { usePicked } from '@/widget/people/usePicked';

type ListProps = ComponentProps<typeof PeopleList<GetFriendListData>>;

/**
 * The caller may set only these props of the list; the rows, the texts and reloading are settled
 * here.
 */
interface FriendPickerProps
  extends Pick<ListProps, 'header' | 'autoFocus' | 'isFixed' | 'showsChosen'> {
  picked: ReturnType<typeof usePicked<GetFriendListData>>;
}

/**
 * The caller's `usePicked` needs this same id.
 */
export const friendId = ({ friend_id }: GetFriendListData) => friend_id;

/** In a group everybody goes by the name they gave themselves. */
export const nameInGroup = ({ nick_name, friend_id }: GetFriendListData) => nick_name || friend_id;

/**
 * An empty `nick_name` falls back to the id, so a row is not left nameless.
 */
const friendView = (friend: GetFriendListData) => ({
  id: friend.friend_id,
  name: nameInGroup(friend),
  picture: friend.header_image_id,
});

/** The user's friends, to take into a group. */
export function FriendPicker({ picked, ...list }: FriendPickerProps) {
  const friends = useWholeList({
    load: () => new ServiceFriends().callGetFriendList(),
  });
  // `picked.list` is spread after the caller's props, so it wins wherever both set the same one.
  return (
    <PeopleList
      {...list}
      {...picked.list}
      rows={friends.rows}
      person={friendView}
      searchCaption="联系人"
      emptyText="你还没有好友，快去添加吧!"
      refreshState={friends.list.refreshState}
      onReload={friends.reload}
    />
  );
}
