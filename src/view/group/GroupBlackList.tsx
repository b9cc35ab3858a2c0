import { toastLow } from '@/core/events';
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
  const load = (sort_time: number) =>
    new ServiceGroupBlacklist().callGetGroupBlackList({ group_id, sort_time });
  const { setRows, list } = usePagedList({
    load,
    cursor: (last) => last?.create_time ?? 0,
  });

  const _deleteBlackListMember = ({ member_account, create_time }: GetGroupBlackListData) => {
    const isIt = (row: GetGroupBlackListData) => memberId(row) === member_account;
    return submitOnce(
      async () => {
        const reply = await new ServiceGroupBlacklist().callDeleteBlackListUser({
          group_id,
          member_account,
        });
        if (!reply.data.del_ok) toastLow('设置失败');
        return { ...reply, success: reply.data.del_ok };
      },
      { toast: '删除成功', onSuccess: () => setRows((rows) => rows.filter((row) => !isIt(row))) },
    );
  };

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
