/*
 * Offers the management pages of a group as a list of rows. The rows only navigate, each passing
 * on the group data from the route; nothing is loaded or changed here. The group's type decides
 * which rows appear.
 */
import { NavigationService } from '@/navigation/NavigationService';
import type { GroupManagementParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { TIMDefines } from '@/service/im/TIMDefines';
import { GetGroupInfo } from '@/service/ServiceGroupMember';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';

const { GroupType } = TIMDefines;

/** What only the owner of a group does. */
export default function GroupManagement({ route }: ScreenProps<GroupManagementParam>) {
  // The default stands in only when the route carries no `groupInfo`; the rows then work with the
  // default fields of `GetGroupInfo`.
  const { groupInfo = new GetGroupInfo(), im_group_id: imGroupId } = route.params;
  const { owner_account, type, group_id } = groupInfo;
  useHeader({ title: '群管理' });

  // Transfer of ownership and join requests are there for every type. A public group adds the
  // administrators and a chat room the black list, so at most three rows show.
  return (
    <PageContainer isGrey>
      <Section>
        <Row
          title="群主管理权转让"
          onPress={() => NavigationService.gotoSelectGroupOwner({ groupId: group_id, imGroupId })}
        />
        <Row title="查看入群请求" onPress={() => NavigationService.gotoGroupRequest(groupInfo)} />
        {type === GroupType.PUBLIC ? (
          <Row
            title="管理员设置"
            onPress={() =>
              NavigationService.gotoGroupSetupAdministrator({ owner_account, type, group_id })
            }
          />
        ) : null}
        {type === GroupType.CHATROOM ? (
          <Row title="群黑名单" onPress={() => NavigationService.gotoGroupBlackList(groupInfo)} />
        ) : null}
      </Section>
    </PageContainer>
  );
}
