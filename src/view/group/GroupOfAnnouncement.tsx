/*
 * Edits one text of a group, either its announcement or its rules, in a shared text page. The
 * isRules parameter selects a record whose field both reads the shown text from the group and keys
 * the update, so the text shown and the text saved belong to the same property. Saving first asks
 * the record's own question. Leaving goes through askToLeave, by way of the arrow before the first
 * change and of the leave check after it.
 */
import { useState } from 'react';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { GroupTextParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { GetGroupInfo } from '@/service/ServiceGroupMember';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { openDialog } from '@/widget/dialog/DialogHost';
import { ModalAlertDialog } from '@/widget/dialog/ModalAlertDialog';
import { useLeaveCheck } from '@/widget/form/confirmLeave';
import { submitOnce } from '@/widget/form/submitOnce';
import { TextEditPage } from '@/widget/form/TextEditPage';
import { BackButton } from '@/widget/page/BackButton';
import { updateGroup } from './updateGroup';

const mostCharacters = 240;
const mostIdeographs = 120;

/**
 * The const assertion keeps field a literal type here and in rules; widened to string, it could no
 * longer index groupDetailInfo with a known result.
 */
const announcement = {
  field: 'notification',
  title: '群公告',
  question: '该公告会通知全部群成员，是否发布?',
} as const;
const rules = { field: 'introduction', title: '规则', question: '确认提交信息' } as const;

/** What a group announces to its members, or the rules of a chat room. */
export default function GroupOfAnnouncement({ route }: ScreenProps<GroupTextParam>) {
  const { groupDetailInfo = new GetGroupInfo(), isReadOnly, isRules } = route.params;
  const { field, title, question } = isRules ? rules : announcement;
  const [maxLength, setMaxLength] = useState(mostCharacters);
  const [isChanged, setChanged] = useState(false);

  // The arrow always asks; once there is something to lose, every way back does.
  useLeaveCheck(isChanged && askToLeave);
  // Handed to the page only while the text is editable and unchanged. After the first change the
  // leave check asks on every way back, and an arrow that asked as well would put the question
  // twice.
  const arrow = <BackButton isWhite onPress={() => askToLeave(NavigationService.goBack)} />;

  const onChangeAnnouncement = (text: string) => {
    setChanged(true);
    // The limit follows the text at each change, so it returns from 120 to 240 once the text no
    // longer passes the check.
    setMaxLength(Util.IsChineseCharacters(text) ? mostIdeographs : mostCharacters);
  };

  const _saveGroupAnnouncement = async (text: string) => {
    if (!(await ask(question, yesOrNo))) return;
    await submitOnce(() => updateGroup(groupDetailInfo.group_id, { [field]: text }), { back: 3 });
  };

  return (
    <TextEditPage
      title={title}
      action="保存"
      text={groupDetailInfo[field]}
      placeholder={isReadOnly ? `暂无${title}` : `请编辑${title}`}
      maxLength={maxLength}
      limitText={`已达到${title}上限`}
      isMultiline
      isEditable={!isReadOnly}
      autoFocus={!isReadOnly}
      left={isReadOnly || isChanged ? undefined : arrow}
      onChangeText={onChangeAnnouncement}
      onSubmit={_saveGroupAnnouncement}
    />
  );
}

/**
 * Runs leave only if the dialog is answered with true. The positive button means staying, so the
 * value from onPress is inverted; a press on the cover or the back key counts as staying too.
 */
async function askToLeave(leave: () => void): Promise<void> {
  const leaves = await openDialog<boolean>((answer) => (
    <ModalAlertDialog
      startsOpen
      messageText="退出此次编辑？"
      positiveText="继续编辑"
      negativeText="退出"
      onPress={(stays) => answer(!stays)}
      onCoverPress={() => answer(false)}
      onPressBack={() => answer(false)}
    />
  ));
  if (leaves) leave();
}
