/*
 * Gives members the administrator role or takes it back, by two routes that meet in _sure. In the
 * plain list a switch sends the change at once; among search results a box only stores the member
 * in chosen, which opens the dialog, and its confirming button appoints. The owner is taken out of
 * the rows beforehand, and success leads home.
 */
import { useMemo, useState } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import type { GroupMembersParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupManage } from '@/service/ServiceGroupManage';
import type { GetGroupMemberData } from '@/service/ServiceGroupMember';
import { CheckBox } from '@/widget/form/CheckBox';
import { submitOnce } from '@/widget/form/submitOnce';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PeopleList } from '@/widget/people/PeopleList';
import { ThemeSwitch } from '@/widget/row/ThemeSwitch';
import { GroupConfirmDialog } from './GroupConfirmDialog';
import { memberId, memberView, useGroupMembers } from './members';

const { AdministratorType, GroupRole } = TIMDefines;

/** Appoints administrators of a group and ends their appointment. */
export default function GroupSetupAdministrator({ route }: ScreenProps<GroupMembersParam>) {
  const { group_id, owner_account } = route.params;
  const { rows, ...members } = useGroupMembers(group_id);
  /** Whose switch has just been moved. */
  const [changingId, setChangingId] = useState('');
  /** Who has been ticked among the people found. */
  const [chosen, setChosen] = useState<GetGroupMemberData>();
  useHeader({ title: '设置管理员' });

  // The memo keeps the same array while rows and owner_account are unchanged. A plain filter would
  // make a new array at each render, for instance whenever a switch is moved, and look like new
  // rows to code that compares by identity.
  const others = useMemo(
    () => rows.filter((member) => memberId(member) !== owner_account),
    [rows, owner_account],
  );

  const _sure = (member: GetGroupMemberData, on: boolean) =>
    submitOnce(
      async () => {
        const reply = await new ServiceGroupManage().callSetOrCancelGroupAdmin({
          group_id,
          user_id: memberId(member),
          set_or_cancel: on ? AdministratorType.setting : AdministratorType.cancler,
        });
        // The reply's own success is replaced by data.succ, so submitOnce judges by the outcome of
        // the role change itself.
        return { ...reply, success: reply.data.succ };
      },
      {
        failure: '操作失败',
        toast: '设置成功',
        next: () => NavigationService.gotoHomeFromGroupSetupAdministrator(),
      },
    );

  const _setOrCanclerAdmin = async (member: GetGroupMemberData, on: boolean) => {
    // Set before the request and cleared after it, so the moved switch shows its new position
    // while the answer is awaited. Once cleared, the switch follows the member's role again and
    // falls back if that role has not changed.
    setChangingId(memberId(member));
    await _sure(member, on);
    setChangingId('');
  };

  const appoint = async () => {
    if (chosen) await _sure(chosen, true);
    // Runs after success and failure alike. It also closes the dialog, whose visibility is nothing
    // but chosen being set.
    setChosen(undefined);
  };

  const control = (member: GetGroupMemberData, isSearching: boolean) => {
    const { id, name } = memberView(member);
    // The switch below combines this with changingId as an exclusive or. For an administrator
    // being changed, true !== true shows off; for an ordinary member being changed, false !== true
    // shows on; with any other id the role shows as it is.
    const isAdmin = member.role === GroupRole.GroupAdmin;
    return isSearching ? (
      <CheckBox
        label={`选择${name}`}
        isChoice={chosen === member}
        onValueChange={() => setChosen(member)}
      />
    ) : (
      <ThemeSwitch
        label={`${name}是管理员`}
        value={isAdmin !== (id === changingId)}
        onValueChange={(on) => _setOrCanclerAdmin(member, on)}
      />
    );
  };

  return (
    <PageContainer>
      <PeopleList
        {...members}
        rows={others}
        person={memberView}
        isFlat
        emptyText="还没有其他成员"
        right={control}
      />
      <GroupConfirmDialog
        _dialogVisible={chosen !== undefined}
        _dialogTitle="提示"
        _dialogContent="确定设置选中的群成员吗?"
        _dialogLeftBtnTitle="取消"
        _dialogLeftBtnAction={() => setChosen(undefined)}
        _dialogRightBtnTitle="确定"
        _dialogRightBtnAction={appoint}
      />
    </PageContainer>
  );
}
