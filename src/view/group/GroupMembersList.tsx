/*
 * Lets the user tick members of a group and removes the ticked ones after a confirmation. The
 * members come from useGroupMembers, lose the owner and go to the list, while usePicked keeps the
 * ticks under the id that memberId gives. The header button only opens the dialog; its confirming
 * button runs the removal, and success leads home through the navigation service.
 */
import { useState } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import type { GroupMembersParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { removeMembers } from '@/service/im/membership';
import { submitOnce } from '@/widget/form/submitOnce';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PeopleList } from '@/widget/people/PeopleList';
import { usePicked } from '@/widget/people/usePicked';
import { GroupConfirmDialog } from './GroupConfirmDialog';
import { memberId, memberView, useGroupMembers } from './members';

/** Removes members from a group. */
export default function GroupMembersList({ route }: ScreenProps<GroupMembersParam>) {
  const { group_id, owner_account } = route.params;
  const { rows, ...list } = useGroupMembers(group_id);
  // The owner is taken out of the rows, so the owner's id can never reach chosenIds, which is
  // limited to these rows.
  const others = rows.filter((member) => memberId(member) !== owner_account);
  const picked = usePicked(memberId);
  // Who has left meanwhile can no longer be unticked.
  const chosenIds = picked.ids.filter((id) => others.some((member) => memberId(member) === id));
  const [isAsking, setAsking] = useState(false);

  useHeader({
    title: '删除成员',
    right: <HeaderButton text="完成" onPress={() => setAsking(true)} />,
  });

  const _sureDelete = async () => {
    // The check looks at the filtered ids: if two members were ticked and both have left the rows
    // since, chosenIds is empty and the alert appears in place of a request.
    if (chosenIds.length === 0) return showAlert('请先选择要删除的群成员');
    await submitOnce(() => removeMembers(group_id, chosenIds), {
      next: () => NavigationService.gotoHomeFromGroupMemberList(),
    });
  };

  return (
    <PageContainer>
      <PeopleList
        {...list}
        {...picked.list}
        rows={others}
        person={memberView}
        isFlat
        emptyText="还没有其他成员"
      />
      <GroupConfirmDialog
        _dialogTitle="提示"
        _dialogContent="确定删除选中的群成员吗?"
        _dialogLeftBtnTitle="取消"
        _dialogLeftBtnAction={() => setAsking(false)}
        _dialogRightBtnTitle="确定"
        _dialogRightBtnAction={_sureDelete}
        _dialogVisible={isAsking}
      />
    </PageContainer>
  );
}
