/*
 * Pages through the blocked users and lets a swipe unblock one of them. `usePagedList` holds the
 * rows and hands out `setRows`, which `lift` uses to drop a row once the service has accepted the
 * change, so the list need not be loaded again.
 */
import { ImageRoots } from '@/core/config';
import { setBlocked } from '@/service/im/relations';
import { type GetUserBlackListData, ServiceUserBlackList } from '@/service/ServiceUserBlackList';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PersonRow } from '@/widget/people/PersonRow';
import { Colors } from '@/widget/theme';

/**
 * Stands in where `face_url` is missing or an empty text, since `||` catches both.
 */
const noHead = `${ImageRoots.CHAT_ICON}groupHeader.png`;

/** Whom the user has blocked. A swiped row offers to lift the block. */
export default function Blacklist() {
  useHeader({ title: '黑名单' });
  const { setRows, list } = usePagedList({
    load: (sort_time: number) => new ServiceUserBlackList().callGetUserBlackList({ sort_time }),
    // The time of the last row held asks for the next page; with no row yet the cursor is 0.
    cursor: (last) => last?.time ?? 0,
    idOf: ({ user_id }) => user_id,
  });

  const lift = (user_id: string) =>
    submitOnce(() => setBlocked(user_id, false), {
      failure: '设置失败',
      toast: '删除成功',
      // The updater filters the rows held at that moment, so a page that arrived during the
      // request is kept.
      onSuccess: () => setRows((rows) => rows.filter((row) => row.user_id !== user_id)),
    });

  const swipe = useSwipeActions(({ user_id }: GetUserBlackListData) => [
    { name: '解除', color: Colors.danger, width: 50, onPress: () => lift(user_id) },
  ]);

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        {...swipe}
        renderItem={({ item }) => (
          <PersonRow id={item.user_id} name={item.nick_name} picture={item.face_url || noHead} />
        )}
      />
    </PageContainer>
  );
}
