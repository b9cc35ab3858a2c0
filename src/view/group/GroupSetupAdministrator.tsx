import { useMemo, useState } from 'react';
import { toastSuccess } from '../../core/events';
import { NavigationService } from '../../navigation/NavigationService';
import type { GroupMembersParam } from '../../navigation/params';
import type { ScreenProps } from '../../navigation/stack';
import { ServiceGroupManage } from '../../service/ServiceGroupManage';
import type { GetGroupMemberData } from '../../service/ServiceGroupMember';
import { TIMDefines } from '../../service/TIMDefines';
import { ask } from '../../widget/ask';
import { CheckBox } from '../../widget/CheckBox';
import { PageContainer } from '../../widget/PageContainer';
import { PeopleList } from '../../widget/PeopleList';
import { submitOnce } from '../../widget/submitOnce';
import { ThemeSwitch } from '../../widget/ThemeSwitch';
import { useHeader } from '../../widget/useHeader';
import { memberId, memberView, useGroupMembers } from './members';

const { AdministratorType, GroupRole } = TIMDefines;

/** Appoints administrators of a group and ends their appointment. */
export default function GroupSetupAdministrator({ route }: ScreenProps<GroupMembersParam>) {
  const { group_id, owner_account } = route.params;
  const { rows, ...members } = useGroupMembers(group_id);
  /** Whose role is about to change. */
  const [changing, setChanging] = useState('');
  useHeader({ title: '设置管理员' });

  const others = useMemo(
    () => rows.filter((member) => memberId(member) !== owner_account),
    [rows, owner_account],
  );

  const _sure = (member: GetGroupMemberData, on: boolean) =>
    submitOnce(async () => {
      const { data } = await new ServiceGroupManage().callSetOrCancelGroupAdmin({
        group_id,
        user_id: memberId(member),
        set_or_cancel: on ? AdministratorType.setting : AdministratorType.cancler,
      });
      if (!data.succ) return toastSuccess('操作失败');
      toastSuccess('设置成功');
      NavigationService.gotoHomeFromGroupSetupAdministrator();
    });

  const _setOrCanclerAdmin = async (member: GetGroupMemberData, on: boolean, asks: boolean) => {
    setChanging(memberId(member));
    if (!asks || (await ask('确定设置选中的群成员吗?'))) await _sure(member, on);
    setChanging('');
  };

  const control = (member: GetGroupMemberData, isSearching: boolean) => {
    const isAdmin = member.role === GroupRole.GroupAdmin;
    const isOn = isAdmin !== (memberId(member) === changing);
    const change = (on: boolean) => _setOrCanclerAdmin(member, on, isSearching);
    const label = `${memberView(member).name}是管理员`;
    return isSearching ? (
      <CheckBox label={label} isChoice={isOn} onValueChange={change} />
    ) : (
      <ThemeSwitch label={label} value={isOn} onValueChange={change} />
    );
  };

  return (
    <PageContainer>
      <PeopleList {...members} rows={others} person={memberView} isFlat right={control} />
    </PageContainer>
  );
}
