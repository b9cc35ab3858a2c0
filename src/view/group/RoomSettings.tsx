import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { TIMDefines } from '@/service/im/TIMDefines';
import type { GetGroupInfo, GetGroupMemberData } from '@/service/ServiceGroupMember';
import { ImageRow } from '@/widget/row/ImageRow';
import { ZSplitLine } from '@/widget/ZSplitLine';

const { GroupOwner, GroupAdmin } = TIMDefines.GroupRole;

/** What people in a chat room can do there; those who run it, more. */
export function RoomSettings({ info, me }: { info: GetGroupInfo; me: GetGroupMemberData }) {
  const { owner_account, type, group_id } = info;
  const isManager = me.role === GroupOwner || me.role === GroupAdmin;
  return (
    <>
      {me.role ? (
        <>
          <ImageRow title="我在本聊天室的昵称" msg={me.nick_name} />
          <ZSplitLine />
        </>
      ) : null}
      {isManager ? (
        <>
          <ImageRow title="黑名单" onPress={() => NavigationService.gotoGroupBlackList(info)} />
          <ZSplitLine />
          <ImageRow
            title="设置管理员"
            onPress={() =>
              NavigationService.gotoGroupSetupAdministrator({ owner_account, type, group_id })
            }
          />
        </>
      ) : (
        <ImageRow title="投诉" onPress={() => showAlert('投诉')} />
      )}
    </>
  );
}
