/*
 * Shows one group with its members, texts and settings, and lets the user join, leave or dissolve
 * it. `useGroup` loads the group, and `settings` draws it once there is data. Leaving and
 * dissolving both run through `end`, which marks the leave in a shared ref, sends the request and
 * then quits the chat group. If a joined group cannot be loaded, the leave button still appears by
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { ChatInforSettingParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupManage } from '@/service/ServiceGroupManage';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';
import { Button } from '@/widget/Button';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { GroupTexts } from './GroupTexts';
import { MemberGrid } from './MemberGrid';
import { MemberSettings } from './MemberSettings';
import { RoomSettings } from './RoomSettings';
import { type Group, useGroup } from './useGroup';

const { GroupType, GroupRole, SearchResponseType } = TIMDefines;

/** A group: who is in it, what it says, and what the user may do there. */
export default function ChatInforSetting({ route }: ScreenProps<ChatInforSettingParam>) {
  const { groupId, type, imGroupId } = route.params;
  // Any `type` other than `Group` counts as coming from outside, a missing one included.
  const isFromOutside = type !== SearchResponseType.Group;
  const { group, isLeaving } = useGroup(groupId, isFromOutside);
  useHeader({ title: '聊天信息' });

  // Ends the membership by the given request. Somebody who is no longer in the group counts as
  // done without sending it.
  const end = (request: () => Promise<Outcome>) =>
    submitOnce(
      async () => {
        // Raised before the first call, so that `useGroup` can know of the leave while it is under
        // way. After the reply it stays up only on success.
        isLeaving.current = true;
        const reply = (await isOut(groupId)) ? { success: true } : await request();
        isLeaving.current = reply.success;
        // Not awaited: the service has already confirmed the end, so a failure here is only logged
        // and does not undo the success.
        if (reply.success) void ServiceIM.quitGroup(groupId).catch(console.log);
        return reply;
      },
      { toast: '操作成功', back: 3 },
    );

  const leave = () => new ServiceGroupMember().callOutGroup({ group_id: groupId });

  // A reply can succeed as a call and still not have dissolved the group, so both flags must be
  // true.
  const dissolve = () =>
    end(async () => {
      const request = { group_id: groupId };
      const reply = await new ServiceGroupManage().callDestroyGroup(request);
      return { ...reply, success: reply.success && reply.data.destory_group_succ };
    });

  const askToDissolve = async () => {
    if (await ask('是否解散该群组', yesOrNo)) await dissolve();
  };

  // The last member of a private group dissolves it instead of leaving it. When the group never
  // loaded, the member count is undefined and not 1, so the plain leave request is sent.
  const askToLeave = async () => {
    if (!(await ask('是否退出该群组', yesOrNo))) return;
    if (group.data?.members.length !== 1) await end(leave);
    else if (group.data.info.type === GroupType.PRIVATE) await dissolve();
  };

  // Built once for two places: the loaded page, and the page of a group that is out of reach.
  const leaveButton = <Button size="wide" kind="danger" name="删除并退出" onPress={askToLeave} />;

  // Draws the loaded group. A visitor, who came from outside and has no role, gets the button to
  // apply; an owner gets the one to dissolve; everybody else may leave. `MemberSettings` also
  // needs a loaded chat.
  const settings = ({ info, members, me, userId, chat }: Group) => {
    const isRoom = info.type === GroupType.CHATROOM;
    const isVisitor = isFromOutside && !me.role;
    // A chat room goes by the member's role, other groups by the owner's account. The test for an
    // empty `userId` keeps an unknown user from matching an empty `owner_account`.
    const isOwner = isRoom
      ? me.role === GroupRole.GroupOwner
      : userId !== '' && info.owner_account === userId;
    // The loaded conversation's id goes before the one from the route, which serves only while
    // there is no chat.
    const groupIds = { groupId, imGroupId: chat?.conversation.receiverId ?? imGroupId };
    return (
      <MemberGrid
        info={info}
        members={members}
        role={me.role}
        onAdd={() => NavigationService.gotoSelectContact(groupIds)}
      >
        <GroupTexts info={info} role={me.role} />
        {isRoom ? <RoomSettings info={info} me={me} /> : null}
        {!isRoom && !isVisitor && chat ? <MemberSettings info={info} me={me} chat={chat} /> : null}
        <View style={styles.buttons}>
          {isVisitor ? (
            <Button
              size="wide"
              name="申请加群"
              onPress={() =>
                NavigationService.gotoGroupVerificationInformation({ groupId, imGroupId: '' })
              }
            />
          ) : isOwner ? (
            <Button
              size="wide"
              kind="danger"
              name={isRoom ? '删除并解除管理权' : '解散群组'}
              onPress={askToDissolve}
            />
          ) : (
            leaveButton
          )}
        </View>
      </MemberGrid>
    );
  };

  // A group that is gone never loads, and must not hold its members for that.
  const isOutOfReach = !group.data && group.isFailed && !isFromOutside;
  // The lone leave button is for somebody who came from within, whose group failed to load and
  // left no earlier data to show.
  return (
    <PageContainer>
      <LoadedPage of={group} scrolls={false}>
        {settings}
      </LoadedPage>
      {isOutOfReach ? <View style={styles.buttons}>{leaveButton}</View> : null}
    </PageContainer>
  );
}

/** Whoever has been removed before, or whose group is gone, has nothing left to end. */
async function isOut(groupId: string): Promise<boolean> {
  // A failed lookup answers false, so the real request is still tried. Only a successful list
  // without this group proves that the user is out; an empty list does so too.
  const { success, data } = await new ServiceGroupMember().quietly().callGetJoinGroup();
  return success && !data.some(({ group_id }) => group_id === groupId);
}

const styles = StyleSheet.create({
  buttons: { padding: 15 },
});
