import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { TIMDefines } from '@/service/im/TIMDefines';
import type { GetGroupInfo } from '@/service/ServiceGroupMember';
import { ImageRow } from '@/widget/row/ImageRow';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';

const { GroupType, GroupRole } = TIMDefines;

interface GroupTextsProps {
  info: GetGroupInfo;
  /** The user's own role. */
  role: string;
}

/** What a group says about itself, to read and, for those who run it, to change. */
export function GroupTexts({ info, role }: GroupTextsProps) {
  const isRoom = info.type === GroupType.CHATROOM;
  const isReadOnly = role !== GroupRole.GroupOwner && role !== GroupRole.GroupAdmin;
  const param = { groupDetailInfo: info, isReadOnly };

  return (
    <View style={styles.block}>
      <ImageRow
        title={isRoom && role !== GroupRole.GroupMember ? '聊天室名称' : '群聊名称'}
        msg={info.name}
        onPress={() => NavigationService.gotoModifyGroupName(param)}
      />
      <ZSplitLine />
      <ImageRow
        title={isRoom ? '聊天室二维码' : '群二维码'}
        onPress={() => NavigationService.gotoGroupQRCode(param)}
      />
      <ZSplitLine />
      {isRoom ? (
        <>
          <ImageRow title="活动公告" msg={info.notification} onPress={() => showAlert('等待')} />
          <ZSplitLine />
          <ImageRow
            title="规则"
            msg={info.introduction}
            onPress={() => NavigationService.gotoGroupOfAnnouncement({ ...param, isRules: true })}
          />
        </>
      ) : (
        <ImageRow
          title="群公告"
          msg={info.notification}
          onPress={() => NavigationService.gotoGroupOfAnnouncement(param)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Their upper half belongs to the pictures above.
  block: {
    marginBottom: 10,
    borderTopWidth: 8,
    borderTopColor: Colors.surface,
    backgroundColor: Colors.surface,
  },
});
