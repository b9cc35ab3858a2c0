/*
 * Pages through the members kept out of a group and removes one from that list by a swipe. The
 * paged hook holds the rows; a confirmed deletion takes the row out of them directly, without
 * loading the list again.
 */
import type { ScreenProps } from '@/navigation/stack';
import { type GetGroupBlackListData, ServiceGroupBlacklist } from '@/service/ServiceGroupBlacklist';
import type { GetGroupInfo } from '@/service/ServiceGroupMember';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { useSwipeDelete } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PersonRow } from '@/widget/people/PersonRow';
import { memberId, memberView } from './members';

/** Who is kept out of the group. A swiped row offers to let somebody in again. */
export default function GroupBlackList({ route }: ScreenProps<GetGroupInfo>) {
  const { group_id } = route.params;
  useHeader({ title: '群黑名单' });
  // Each page is asked for by time: the cursor is the `create_time` of the last row, or 0 when
  // there is none yet.
  const { setRows, list } = usePagedList({
    load: (sort_time) => new ServiceGroupBlacklist().callGetGroupBlackList({ group_id, sort_time }),
    cursor: (last) => last?.create_time ?? 0,
  });

  // The outcome is decided by `del_ok` alone, which replaces the reply's own `success`. So a call
  // that went through but removed nobody counts as a failure.
  const _deleteBlackListMember = ({ member_account }: GetGroupBlackListData) =>
    submitOnce(
      async () => {
        const request = { group_id, member_account };
        const reply = await new ServiceGroupBlacklist().callDeleteBlackListUser(request);
        return { ...reply, success: reply.data.del_ok };
      },
      {
        failure: '设置失败',
        toast: '删除成功',
        // Only the row of this account goes, and only after success; the others keep their order.
        onSuccess: () => setRows((rows) => rows.filter((row) => memberId(row) !== member_account)),
      },
    );

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        {...useSwipeDelete(_deleteBlackListMember)}
        keyExtractor={memberId}
        renderItem={({ item }) => <PersonRow {...memberView(item)} />}
      />
    </PageContainer>
  );
}
