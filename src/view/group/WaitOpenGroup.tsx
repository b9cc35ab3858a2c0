import { StyleSheet } from 'react-native';
import { joinChatRoom } from '@/navigation/joinChatRoom';
import type { ChatRoomPageParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { type ChatRoomCreateInfo, ServiceChatRoom } from '@/service/ServiceChatRoom';
import { Button } from '@/widget/Button';
import { submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** A scanned thing gets its chat room once enough people have asked for it. */
export default function WaitOpenGroup({ route }: ScreenProps<ChatRoomPageParam>) {
  const { id } = route.params;
  const chatRoomInfo = useLoaded(() =>
    new ServiceChatRoom().callGetChatRoomCreateInfo({ common_object_id: id }),
  );
  useHeader({ title: '等待开群' });

  return (
    <LoadedPage of={chatRoomInfo} style={styles.page}>
      {(room) => (room.group_id ? <OpenRoom {...room} /> : <ClosedRoom {...room} />)}
    </LoadedPage>
  );
}

const OpenRoom = (room: ChatRoomCreateInfo) => (
  <>
    <ZText style={styles.text}>该聊天室已经开放</ZText>
    <Button size="wide" name="进入聊天室" onPress={() => submitOnce(() => joinChatRoom(room, 1))} />
  </>
);

const ClosedRoom = (room: ChatRoomCreateInfo) => {
  const { rule_support_number: needed, current_support_num: present } = room;
  return (
    <>
      <ZText style={styles.text}>
        该聊天室需要有{needed}人才能打开,现有<ZText style={styles.count}>{present}</ZText>
        人,还剩<ZText style={styles.count}>{needed - present}</ZText>人
      </ZText>
      <Button size="wide" name="邀请好友" onPress={() => showAlert('邀请好友')} />
      <Button
        size="wide"
        name="聊天室开放提醒"
        kind="outline"
        onPress={() => showAlert('开群提醒')}
      />
    </>
  );
};

const styles = StyleSheet.create({
  page: { justifyContent: 'center', paddingHorizontal: 30, paddingBottom: 80 },
  text: { marginBottom: 24, fontSize: 16, lineHeight: 26, textAlign: 'center' },
  count: { fontSize: 18, color: Colors.danger },
});
