/*
 * Edits the name the user goes by in one group and saves it with callSetUserGroupNameCard. The
 * field starts with the groupNickname from the route, and submitOnce reports the outcome and goes
 * back after a success.
 */
import type { GroupNicknameParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { GetGroupInfo, ServiceGroupMember } from '@/service/ServiceGroupMember';
import { submitOnce } from '@/widget/form/submitOnce';
import { TextEditPage } from '@/widget/form/TextEditPage';

/** What the user is called in one group. */
export default function ModifyGroupNicknames({ route }: ScreenProps<GroupNicknameParam>) {
  const { groupDetailInfo = new GetGroupInfo(), groupNickname } = route.params;

  // Nothing is checked or trimmed here: the text reaches the service just as the page submits it.
  const saveGroupInfo = (name: string) =>
    submitOnce(
      () =>
        new ServiceGroupMember().callSetUserGroupNameCard({
          group_id: groupDetailInfo.group_id,
          name,
        }),
      { toast: '群昵称修改成功', failure: '群昵称修改失败', back: 2 },
    );

  return (
    <TextEditPage
      title="我在本群的昵称"
      action="保存"
      text={groupNickname}
      onSubmit={saveGroupInfo}
    />
  );
}
