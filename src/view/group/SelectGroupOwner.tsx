import { useState } from 'react';
import { toastSuccess } from '../../core/events';
import { openGroupChat } from '../../navigation/openChat';
import type { GroupIdParam } from '../../navigation/params';
import type { ScreenProps } from '../../navigation/stack';
import { ServiceGroupManage } from '../../service/ServiceGroupManage';
import type { GetGroupMemberData } from '../../service/ServiceGroupMember';
import { TIMDefines } from '../../service/TIMDefines';
import { ask, yesOrNo } from '../../widget/ask';
import { CheckBox } from '../../widget/CheckBox';
import { HeaderButton } from '../../widget/HeaderButton';
import { PageContainer } from '../../widget/PageContainer';
import { PeopleList } from '../../widget/PeopleList';
import { submitOnce } from '../../widget/submitOnce';
import { useHeader } from '../../widget/useHeader';
import { memberId, memberView, useGroupMembers } from './members';

const isOwner = ({ role }: GetGroupMemberData) => role === TIMDefines.GroupRole.GroupOwner;

const person = (member: GetGroupMemberData) => ({
  ...memberView(member),
  note: isOwner(member) ? '  群主' : undefined,
});

/** The owner hands the group over to another member. */
export default function SelectGroupOwner({ route }: ScreenProps<GroupIdParam>) {
  const { groupId } = route.params;
  const members = useGroupMembers(groupId);
  const [nextOwner, setNextOwner] = useState<GetGroupMemberData>();

  const confirm = async () => {
    if (!nextOwner) return toastSuccess('请选择新群主');
    const { name } = memberView(nextOwner);
    const question = `是否确认将群主身份转让给${name}，转让之后你将失去群主权利`;
    if (await ask(question, yesOrNo)) await submitOnce(() => transfer(groupId, nextOwner));
  };

  useHeader({ title: '选择新群主', right: <HeaderButton text="确定" onPress={confirm} /> });

  const choose = (member: GetGroupMemberData) => {
    if (!isOwner(member)) setNextOwner(member);
  };

  const box = (member: GetGroupMemberData) => {
    const isChosen = !!nextOwner && memberId(nextOwner) === memberId(member);
    return (
      <CheckBox
        label={`选择${memberView(member).name}`}
        isChoice={isChosen}
        canNotClicked={isChosen || isOwner(member)}
        onValueChange={() => choose(member)}
        style={isOwner(member) && { opacity: 0.4 }}
      />
    );
  };

  return (
    <PageContainer>
      <PeopleList
        {...members}
        person={person}
        searchCaption="联系人"
        onPress={choose}
        right={box}
      />
    </PageContainer>
  );
}

async function transfer(group_id: string, member: GetGroupMemberData): Promise<void> {
  const { data } = await new ServiceGroupManage().callChangeGroupOwner({
    group_id,
    new_owner_account: memberId(member),
  });
  if (data.change_group_owner_succ) await openGroupChat(group_id, { pop: 3 });
  else toastSuccess('操作失败');
}
