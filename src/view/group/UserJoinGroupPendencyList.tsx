import { TIMDefines } from '@/service/im/TIMDefines';
import { type GetUserPendencyData, ServiceGroupMember } from '@/service/ServiceGroupMember';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PersonRow } from '@/widget/people/PersonRow';
import { RowMark } from '@/widget/people/RowMark';
import { applyToJoin } from './applyToJoin';
import { groupPicture } from './members';

const { JoinGroupType, PendencyType } = TIMDefines;
const { DisabledPendency, ValidPendency, SuccessPendency } = PendencyType;
const { SUCCESS, IS_MEMBER } = TIMDefines.AddGroupMemberResult;

const states: Record<number, Record<number, string>> = {
  [JoinGroupType.Active]: {
    [DisabledPendency]: '过期',
    [ValidPendency]: '申请中',
    [SuccessPendency]: '已通过',
  },
  [JoinGroupType.Passive]: { [DisabledPendency]: '过期', [SuccessPendency]: ' 已同意' },
};

const isOpenInvitation = ({ type, status }: GetUserPendencyData) =>
  type === JoinGroupType.Passive && status === ValidPendency;

function StateMark({ row, onAgree }: { row: GetUserPendencyData; onAgree: () => void }) {
  if (isOpenInvitation(row)) {
    return <RowMark isFilled text="同意" onPress={onAgree} />;
  }
  const text = states[row.type]?.[row.status];
  return text ? <RowMark isFilled text={text} /> : null;
}

/** The groups that the user wants to join, and those that want the user. */
export default function UserJoinGroupPendencyList() {
  useHeader({ title: '群组邀请通知' });
  const { list, setRows } = usePagedList({
    load: (sort_time: number) => new ServiceGroupMember().callGetUserPendencyList({ sort_time }),
    cursor: (last) => last?.sort_time ?? 0,
    idOf: ({ group_id, type, sort_time }) => `${group_id} ${type} ${sort_time}`,
    events: [TIMDefines.RNEventEmitterDefine.eventZFriendshipProxyListener],
  });

  const agree = async ({ group_id }: GetUserPendencyData) => {
    const reply = await submitOnce(() => applyToJoin(group_id), { failure: '申请失败' });
    if (reply?.status !== SUCCESS && reply?.status !== IS_MEMBER) return;
    const isAnswered = (row: GetUserPendencyData) =>
      row.group_id === group_id && isOpenInvitation(row);
    setRows((rows) =>
      rows.map((row) => (isAnswered(row) ? { ...row, status: SuccessPendency } : row)),
    );
  };

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        renderItem={({ item }) => (
          <PersonRow
            id={item.group_id}
            name={item.group_name}
            picture={item.group_face_url || groupPicture}
            right={<StateMark row={item} onAgree={() => agree(item)} />}
          />
        )}
      />
    </PageContainer>
  );
}
