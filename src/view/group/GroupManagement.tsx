import { NavigationService } from '@/navigation/NavigationService';
import type { GroupManagementParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { TIMDefines } from '@/service/im/TIMDefines';
import { GetGroupInfo } from '@/service/ServiceGroupMember';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ImageRow } from '@/widget/row/ImageRow';
import { ZSplitLine } from '@/widget/ZSplitLine';

const { GroupType } = TIMDefines;

/** What only the owner of a group does. */
export default function GroupManagement({ route }: ScreenProps<GroupManagementParam>) {
  const { groupInfo = new GetGroupInfo(), im_group_id: imGroupId } = route.params;
  const { owner_account, type, group_id } = groupInfo;
  useHeader({ title: '群管理' });

  return (
    <PageContainer isGrey>
      <ImageRow
        title="群主管理权转让"
        onPress={() => NavigationService.gotoSelectGroupOwner({ groupId: group_id, imGroupId })}
      />
      <ZSplitLine />
      <ImageRow
        title="查看入群请求"
        onPress={() => NavigationService.gotoGroupRequest(groupInfo)}
      />
      <ZSplitLine />
      {type === GroupType.PUBLIC ? (
        <ImageRow
          title="管理员设置"
          onPress={() =>
            NavigationService.gotoGroupSetupAdministrator({ owner_account, type, group_id })
          }
        />
      ) : null}
      {type === GroupType.CHATROOM ? (
        <ImageRow
          title="群黑名单"
          onPress={() => NavigationService.gotoGroupBlackList(groupInfo)}
        />
      ) : null}
    </PageContainer>
  );
}
