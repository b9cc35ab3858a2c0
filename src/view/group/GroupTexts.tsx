/*
 * Shows a group's name, QR code and texts as rows that open the pages behind them. The type
 * decides on the wording and on whether there are two text rows or one, and the role decides
 * whether the pages are told to be read-only. Both facts travel in param, which the rules row
 * extends with isRules.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { TIMDefines } from '@/service/im/TIMDefines';
import type { GetGroupInfo } from '@/service/ServiceGroupMember';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';

const { GroupType, GroupRole } = TIMDefines;

interface GroupTextsProps {
  info: GetGroupInfo;
  /** The user's own role. */
  role: string;
}

/** What a group says about itself, to read and, for those who run it, to change. */
export function GroupTexts({ info, role }: GroupTextsProps) {
  const isRoom = info.type === GroupType.CHATROOM;
  // Both comparisons must hold, so editing is open to exactly two roles and any other value,
  // unknown ones included, means reading only.
  const isReadOnly = role !== GroupRole.GroupOwner && role !== GroupRole.GroupAdmin;
  // The whole info goes along, so the text and QR pages take the group's name, picture and texts
  // from it without loading the group again.
  const param = { groupDetailInfo: info, isReadOnly };

  return (
    <Section>
      <Row
        title={isRoom && role !== GroupRole.GroupMember ? '聊天室名称' : '群聊名称'}
        value={info.name}
        onPress={() => NavigationService.gotoModifyGroupName(param)}
      />
      <Row
        title={isRoom ? '聊天室二维码' : '群二维码'}
        onPress={() => NavigationService.gotoGroupQRCode(param)}
      />
      {isRoom ? (
        <>
          <Row title="活动公告" value={info.notification} onPress={() => showAlert('等待')} />
          <Row
            title="规则"
            value={info.introduction}
            onPress={() => NavigationService.gotoGroupOfAnnouncement({ ...param, isRules: true })}
          />
        </>
      ) : (
        <Row
          title="群公告"
          value={info.notification}
          onPress={() => NavigationService.gotoGroupOfAnnouncement(param)}
        />
      )}
    </Section>
  );
}
