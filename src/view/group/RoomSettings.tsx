/*
 * Shows the rows a chat room offers according to the person's role. Owners and administrators get
 * the blacklist and the appointment of administrators, everybody else a row for complaints in
 * their place.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { TIMDefines } from '@/service/im/TIMDefines';
import type { GetGroupInfo, GetGroupMemberData } from '@/service/ServiceGroupMember';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';

const { GroupOwner, GroupAdmin } = TIMDefines.GroupRole;

/** What people in a chat room can do there; those who run it, more. */
export function RoomSettings({ info, me }: { info: GetGroupInfo; me: GetGroupMemberData }) {
  // Passed on to the administrator page, which needs owner_account to keep the owner out of its
  // rows.
  const { owner_account, type, group_id } = info;
  const isManager = me.role === GroupOwner || me.role === GroupAdmin;
  // The nickname row depends on having any role at all, so somebody without one sees only the
  // complaints row.
  return (
    <Section>
      {me.role ? <Row title="我在本聊天室的昵称" value={me.nick_name} /> : null}
      {isManager ? (
        <>
          <Row title="黑名单" onPress={() => NavigationService.gotoGroupBlackList(info)} />
          <Row
            title="设置管理员"
            onPress={() =>
              NavigationService.gotoGroupSetupAdministrator({ owner_account, type, group_id })
            }
          />
        </>
      ) : (
        <Row title="投诉" onPress={() => showAlert('投诉')} />
      )}
    </Section>
  );
}
