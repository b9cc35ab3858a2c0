/*
 * Transfers a group to the member its owner picks. The list stores one member in nextOwner; the
 * header button asks for confirmation, transfer sends the change, and backToChat leaves the page
 * after a success. The present owner's id is loaded apart from the members by useOwner and serves
 * to label and lock the owner's row, so label and lock appear only once that answer is in.
 */
import { useCallback, useState } from 'react';
import { toastLow } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { openGroupChat } from '@/navigation/openChat';
import type { GroupIdParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceGroupManage } from '@/service/ServiceGroupManage';
import { type GetGroupMemberData, ServiceGroupMember } from '@/service/ServiceGroupMember';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { CheckBox } from '@/widget/form/CheckBox';
import { submitOnce } from '@/widget/form/submitOnce';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PeopleList } from '@/widget/people/PeopleList';
import { useLoaded } from '@/widget/record/useLoaded';
import { memberId, memberView, useGroupMembers } from './members';

/** The owner hands the group over to another member. */
export default function SelectGroupOwner({ route }: ScreenProps<GroupIdParam>) {
  const { groupId } = route.params;
  const members = useGroupMembers(groupId);
  const owner = useOwner(groupId);
  const [nextOwner, setNextOwner] = useState<GetGroupMemberData>();
  const chosenId = nextOwner && memberId(nextOwner);

  const confirm = async () => {
    const name = nextOwner ? memberView(nextOwner).name : '';
    const question = `是否确认将群主身份转让给${name}，转让之后你将失去群主权利`;
    const isSure = await ask(question, yesOrNo);
    // Besides stopping without a choice, the second test narrows chosenId to a string, which
    // transfer requires.
    if (!isSure || !chosenId) return;
    await submitOnce(() => transfer(groupId, chosenId), {
      failure: '操作失败',
      next: () => backToChat(groupId),
    });
  };

  useHeader({ title: '选择新群主', right: <HeaderButton text="确定" onPress={confirm} /> });

  // The function changes only when owner does. The list can therefore keep it between renders, yet
  // receives a new one when the owner's id arrives and the label has to appear.
  const person = useCallback(
    (member: GetGroupMemberData) => ({
      ...memberView(member),
      note: memberId(member) === owner ? '  群主' : undefined,
    }),
    [owner],
  );

  // Shared by choose and box, so that a press on the row and the box beside it follow the same
  // rule.
  const isFixed = (member: GetGroupMemberData, isSearching: boolean) =>
    !isSearching && memberId(member) === owner;

  const choose = (member: GetGroupMemberData, isSearching: boolean) => {
    if (!isFixed(member, isSearching)) setNextOwner(member);
  };

  const box = (member: GetGroupMemberData, isSearching: boolean) => {
    // Ids are compared and not objects, so the tick stays with the person even if a reload brings
    // a new object for the same member.
    const isChosen = memberId(member) === chosenId;
    const cannotChange = isFixed(member, isSearching);
    return (
      <CheckBox
        label={`选择${memberView(member).name}`}
        isChoice={isChosen}
        canNotClicked={cannotChange}
        onValueChange={() => setNextOwner(member)}
        style={cannotChange && { opacity: 0.4 }}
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

/** The id of whom the group belongs to, once it is known. */
function useOwner(group_id: string): string {
  const group = useLoaded(async () => {
    const reply = await new ServiceGroupMember().callGetGroupInfo({ group_id });
    // A missing group_id is taken as the sign that the request failed. The toast is all that
    // happens here; the reply is passed on to useLoaded in either case.
    if (!reply.data.group_id) toastLow('请求失败');
    return reply;
  });
  // Until the group has loaded, the fallback is returned, so callers have a string from the first
  // render on.
  return group.data?.owner_account ?? '';
}

async function transfer(group_id: string, new_owner_account: string) {
  const reply = await new ServiceGroupManage().callChangeGroupOwner({
    group_id,
    new_owner_account,
  });
  // Success is taken from the flag for the change of owner and replaces the reply's own, so
  // submitOnce goes on to backToChat only if the group really changed hands.
  return { ...reply, success: reply.data.change_group_owner_succ };
}

async function backToChat(group_id: string): Promise<void> {
  // openGroupChat tells whether it opened the chat. If it did not, the navigation service takes
  // over, so the former owner is not left on this page.
  const isOpen = await openGroupChat(group_id, { pop: 3 });
  if (!isOpen) NavigationService.gotoChatFromSelectGroupOwner();
}
