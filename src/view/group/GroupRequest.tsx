/*
 * Lists the requests to join a group page by page and lets a valid one be accepted. usePagedList
 * loads by sort_time and holds the rows; accepting adds the applicant as a member and then
 * rewrites the matching rows through setRows, so the button turns into a plain mark without a new
 * load.
 */
import type { ScreenProps } from '@/navigation/stack';
import { TIMDefines } from '@/service/im/TIMDefines';
import { type GetGroupPendencyListData, ServiceGroupManage } from '@/service/ServiceGroupManage';
import type { GetGroupInfo } from '@/service/ServiceGroupMember';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PersonRow } from '@/widget/people/PersonRow';
import { RowMark } from '@/widget/people/RowMark';
import { memberId, memberView } from './members';

const { AddGroupMemberResult, PendencyType } = TIMDefines;
const { DisabledPendency, ValidPendency, SuccessPendency } = PendencyType;

/** Who wants to join the group. */
export default function GroupRequest({ route }: ScreenProps<GetGroupInfo>) {
  const { group_id } = route.params;
  useHeader({ title: '入群请求' });
  const { setRows, list } = usePagedList({
    load: (sort_time) => new ServiceGroupManage().callGetGroupPendencyList({ group_id, sort_time }),
    // The next page continues from the sort_time of the last row; with no row yet, the cursor is
    // 0.
    cursor: (last) => last?.sort_time ?? 0,
    // The member id alone would give two requests of one person the same key, so the time is
    // added: "u1 100" and "u1 200" stay apart.
    idOf: (request) => `${memberId(request)} ${request.sort_time}`,
  });

  /** A manager who adds somebody that has applied lets them in. */
  const _addAgree = (request: GetGroupPendencyListData) =>
    submitOnce(
      async () => {
        const member_list = [memberId(request)];
        const reply = await new ServiceGroupManage().callAddGroupMember({ group_id, member_list });
        // The call can succeed although the person was not let in, so the result for the person
        // counts as well. On an empty list some gives false, which makes a reply without entries a
        // failure.
        return { ...reply, success: reply.success && reply.data.some(isIn) };
      },
      {
        failure: '操作失败',
        // Rows are matched by person and not by request, so all loaded valid requests of the
        // applicant become accepted together, while expired ones keep their status.
        onSuccess: () =>
          setRows((rows) =>
            rows.map((row) =>
              row.status === ValidPendency && memberId(row) === memberId(request)
                ? { ...row, status: SuccessPendency }
                : row,
            ),
          ),
      },
    );

  // Only a valid request gets a mark that can be pressed. A status outside the three cases returns
  // undefined, and the row then has no mark.
  const mark = (request: GetGroupPendencyListData) => {
    switch (request.status) {
      case DisabledPendency:
        return <RowMark isFilled text="已过期" />;
      case ValidPendency:
        return <RowMark isFilled text="同意" onPress={() => _addAgree(request)} />;
      case SuccessPendency:
        return <RowMark isFilled text="已同意" />;
    }
  };

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        renderItem={({ item }) => <PersonRow {...memberView(item)} right={mark(item)} />}
      />
    </PageContainer>
  );
}

/**
 * Somebody who is in the group already counts as let in, so accepting that request also ends as a
 * success.
 */
const isIn = ({ result }: { result: number }) =>
  result === AddGroupMemberResult.SUCCESS || result === AddGroupMemberResult.IS_MEMBER;
