/*
 * Edits the name of a group in a one-field page. Each change recomputes the length limit and may
 * bring a notice; saving asks for confirmation, updates the group and then passes the new name to
 * ServiceIM.
 */
import { useState } from 'react';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import type { GroupTextParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceIM } from '@/service/im/ServiceIM';
import { GetGroupInfo } from '@/service/ServiceGroupMember';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';
import { TextEditPage } from '@/widget/form/TextEditPage';
import { updateGroup } from './updateGroup';

const mostCharacters = 30;
const mostIdeographs = 15;

export default function ModifyGroupName({ route }: ScreenProps<GroupTextParam>) {
  const { groupDetailInfo = new GetGroupInfo(), isReadOnly } = route.params;
  const { group_id, name } = groupDetailInfo;
  const [maxLength, setMaxLength] = useState(mostCharacters);

  const _renderMaxLength = (text: string) => {
    const isChinese = Util.IsChineseCharacters(text);
    setMaxLength(isChinese ? mostIdeographs : mostCharacters);
    // For Chinese text the notice begins at 11 characters, ahead of the limit of 15, and returns
    // with each further change above 10. Other text gets its notice on reaching exactly 30.
    if (isChinese && text.length > 10) toast('群名称最多能有15个汉字');
    if (!isChinese && text.length === mostCharacters) toast('已达到群聊名称上限');
  };

  const saveGroupInfo = async (newGroupName: string) => {
    if (!(await ask('确认提交信息', yesOrNo))) return;
    await submitOnce(
      async () => {
        const reply = await updateGroup(group_id, { name: newGroupName });
        // ServiceIM is given the name only after the update has succeeded, so a refused name does
        // not get there. The reply is returned unchanged, and submitOnce still sees a failure as
        // one.
        if (reply.success) ServiceIM.setGroupName(group_id, newGroupName);
        return reply;
      },
      { back: 3 },
    );
  };

  return (
    <TextEditPage
      title="群聊名称"
      action="保存"
      text={name}
      maxLength={maxLength}
      isEditable={!isReadOnly}
      onChangeText={_renderMaxLength}
      onSubmit={saveGroupInfo}
    />
  );
}
