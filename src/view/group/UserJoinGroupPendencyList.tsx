import { TIMDefines } from '@/service/im/TIMDefines';
import { type GetUserPendencyData, ServiceGroupMember } from '@/service/ServiceGroupMember';
import { RowMark } from '@/view/friend/RowMark';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PersonRow } from '@/widget/people/PersonRow';
import { applyToJoin } from './applyToJoin';
import { groupPicture } from './members';

const { JoinGroupType, PendencyType } = TIMDefines;
const { DisabledPendency, ValidPendency, SuccessPendency } = PendencyType;

const states: Record<number, Record<number, string>> = {
  [JoinGroupType.Active]: {
    [DisabledPendency]: '过期',
    [ValidPendency]: '申请中',
    [SuccessPendency]: '已通过',
  },
  [JoinGroupType.Passive]: { [DisabledPendency]: '过期', [SuccessPendency]: ' 已同意' },
};

function StateMark({ group_id, type, status }: GetUserPendencyData) {
  if (type === JoinGroupType.Passive && status === ValidPendency) {
    return <RowMark isFilled text="同意" onPress={() => submitOnce(() => applyToJoin(group_id))} />;
  }
  const text = states[type]?.[status];
  return text ? <RowMark isFilled text={text} /> : null;
}

/** The groups that the user wants to join, and those that want the user. */
export default function UserJoinGroupPendencyList() {
  useHeader({ title: '群组邀请通知' });
  const { list } = usePagedList({
    load: (sort_time: number) => new ServiceGroupMember().callGetUserPendencyList({ sort_time }),
    cursor: (last) => last?.sort_time ?? 0,
    events: [TIMDefines.RNEventEmitterDefine.eventZFriendshipProxyListener],
  });

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        keyExtractor={(_, at) => String(at)}
        renderItem={({ item }) => (
          <PersonRow
            id={item.group_id}
            name={item.group_name}
            picture={item.group_face_url || groupPicture}
            right={<StateMark {...item} />}
          />
        )}
      />
    </PageContainer>
  );
}
