import { useState } from 'react';
import { toastLow } from '@/core/events';
import type { SetNotesParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceIM } from '@/service/im/ServiceIM';
import { GetFriendListData, ServiceFriends } from '@/service/ServiceFriends';
import { submitOnce } from '@/widget/form/submitOnce';
import { TextField } from '@/widget/form/TextField';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';

/** What the user calls a friend, and a line about them. */
export default function SetNotes({ route }: ScreenProps<SetNotesParam>) {
  const { userProfile = new GetFriendListData(), isFriend } = route.params;
  // A friend's record may lack what nobody has written yet.
  const [remark, setRemark] = useState(userProfile.remark ?? '');
  const [label, setLabel] = useState(userProfile.label ?? '');

  const save = async () => {
    if (!isFriend) return toastLow('你们不是好友');
    await submitOnce(
      async () => {
        const { friend_id } = userProfile;
        const request = { friend_user_id: friend_id, remark, label };
        const reply = await new ServiceFriends().callUpdateFriendRemarkAndLabel(request);
        if (reply.success) ServiceIM.setFriendRemarkName(friend_id, remark, label);
        return reply;
      },
      { failure: '请求失败', toast: '保存成功', back: 1 },
    );
  };

  useHeader({ title: '设置备注和标签', right: <HeaderButton text="完成" onPress={save} /> });

  return (
    <PageContainer isGrey>
      <TextField
        label="备注名"
        value={remark}
        onChangeText={setRemark}
        placeholder={userProfile.remark || '请输入备注名(不超过15字)'}
        maxLength={15}
        limitText="不能超过15个字哦！"
      />
      <TextField
        label="描述"
        value={label}
        onChangeText={setLabel}
        placeholder="添加更多备注信息（不超过20字）"
        maxLength={20}
        limitText="不超过20字"
      />
    </PageContainer>
  );
}
