import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { withLoading } from '@/core/events';
import { joinChatRoom } from '@/navigation/joinChatRoom';
import type { ChatRoomPageParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { type ChatRoomCreateInfo, ServiceChatRoom } from '@/service/ServiceChatRoom';
import { Button } from '@/widget/Button';
import { submitOnce } from '@/widget/form/submitOnce';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { useNewest } from '@/widget/useNewest';
import { ZText } from '@/widget/ZText';

/** A scanned thing gets its chat room once enough people have asked for it. */
export default function WaitOpenGroup({ route }: ScreenProps<ChatRoomPageParam>) {
  const { id } = route.params;
  /** Null when it could not be loaded. */
  const [chatRoomInfo, setChatRoomInfo] = useState<ChatRoomCreateInfo | null>();
  const begin = useNewest();
  useHeader({ title: '等待开群' });

  const _getOpenGroupParams = useCallback(async () => {
    const isNewest = begin();
    const room = { common_object_id: id };
    const { success, data } = await withLoading(() =>
      new ServiceChatRoom().callGetChatRoomCreateInfo(room),
    );
    if (isNewest()) setChatRoomInfo(success ? data : null);
  }, [begin, id]);
  useEffect(() => void _getOpenGroupParams(), [_getOpenGroupParams]);

  return (
    <PageContainer style={styles.page}>
      {chatRoomInfo === null ? (
        <Button size="wide" name="点击重新加载" kind="outline" onPress={_getOpenGroupParams} />
      ) : chatRoomInfo?.group_id ? (
        <OpenRoom {...chatRoomInfo} />
      ) : chatRoomInfo ? (
        <ClosedRoom {...chatRoomInfo} />
      ) : null}
    </PageContainer>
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
