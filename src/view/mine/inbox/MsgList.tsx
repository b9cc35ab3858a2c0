/*
 * Lists the user's messages page by page and decides what a press on one leads to. Rows come from
 * the server, but after a message is read or deleted the held rows are changed in place of loading
 * them again. Other parts of the app learn of such changes through events. A press goes to the
 * detail page, to a move-car event or to the dispatcher, depending on the envelope packed into the
 * message.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { AppEvents, EventNames, type MoveCarMessage } from '@/core/events';
import { readObject } from '@/core/json';
import { MoveCarMessageType, PushMessageType, PushTrigger } from '@/core/pushMessages';
import { NavigationService } from '@/navigation/NavigationService';
import { PushMessageDispatcher } from '@/navigation/PushMessageDispatcher';
import {
  type ResponseGetPushMessageHistoryData as Message,
  ServicePushMessage,
} from '@/service/ServicePushMessage';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { useSwipeDelete } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { messageTime } from './messageTime';

/** Who has seen the newest messages needs no badge for them. */
async function getMessageList(create_timestamp: number) {
  // The timestamp is the paging cursor, and 0 asks for the first page.
  const reply = await new ServicePushMessage().callGetMessageList({ create_timestamp });
  // Only a first page that has rows clears the badge; loading older pages leaves it alone.
  if (create_timestamp === 0 && reply.data.length > 0) {
    AppEvents.emit(EventNames.sendUnreadMessages, 0);
  }
  return reply;
}

/** The inbox: all that the backend has told the user, the newest first. */
export default function MsgList() {
  const { list, setRows } = usePagedList({
    load: getMessageList,
    // With no last row the cursor is 0, which getMessageList takes as the first page.
    cursor: (last) => last?.create_timestamp ?? 0,
    idOf: ({ id }) => id,
  });

  // The rows change only after the server has agreed, and the event then carries 0 as the unread
  // count.
  const setMessageAllRead = () =>
    submitOnce(() => new ServicePushMessage().callSetMessageAllRead(), {
      // is_red set to true means that the message has been read; the dot is drawn for rows without
      // it.
      onSuccess: () => setRows((rows) => rows.map((row) => ({ ...row, is_red: true }))),
      event: EventNames.sendUnreadMessages,
      payload: 0,
    });

  async function _setIsRead({ id, is_red }: Message) {
    // A message already read causes neither a request nor an event.
    if (is_red) return;
    // If the server refuses, the row keeps its dot and no event goes out.
    if (!(await new ServicePushMessage().callSetMessageRead({ message_id: id })).success) return;
    setRows((rows) => rows.map((row) => (row.id === id ? { ...row, is_red: true } : row)));
    AppEvents.emit(EventNames.readOneMessage, true);
  }

  // The order of the tests matters: the two move-car cases return early, and what is left goes
  // either to the dispatcher or to the detail page and is then marked as read.
  function _itemClick(row: Message) {
    // The envelope may be undefined, which is why each later access to it is optional.
    const envelope: MoveCarMessage | undefined = readObject(row.data.message_data);
    const showDetail = () => NavigationService.gotoMsgItemDetail({ data: row });
    const isAboutCar = envelope?.message_type === PushMessageType.MessageType_MoveCar;
    if (isAboutCar && envelope.data?.type === MoveCarMessageType.notice) return showDetail();
    if (isAboutCar && envelope.data?.type === MoveCarMessageType.request) {
      // The envelope is copied with the row's text added as content, so the listener needs no
      // access to the row.
      return AppEvents.emit(EventNames.requestMoveCar, { ...envelope, content: row.context });
    }
    // An envelope with data and a type other than system leads on. A system message, or one
    // without data, opens its detail page.
    const leadsOn = envelope?.data && envelope.message_type !== PushMessageType.MessageType_System;
    if (leadsOn) PushMessageDispatcher.processMessage(row.data.message_data, PushTrigger.MsgList);
    else showDetail();
    // Not awaited, so that opening the message does not wait for the server.
    void _setIsRead(row);
  }

  // The row leaves the list only on success. The event is the one that reading a message sends.
  const deleteMessageItem = ({ id }: Message) =>
    submitOnce(() => new ServicePushMessage().callDeleteMessageItem({ id }), {
      onSuccess: () => setRows((rows) => rows.filter((row) => row.id !== id)),
      failure: '删除失败！',
      event: EventNames.readOneMessage,
      payload: true,
    });

  useHeader({
    title: '消息列表',
    right: <HeaderButton text="全部设为已读" onPress={setMessageAllRead} />,
  });

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        {...useSwipeDelete(deleteMessageItem)}
        bounceFirstRowOnMount={false}
        renderItem={({ item }) => (
          <Pressable role="button" style={styles.row} onPress={() => _itemClick(item)}>
            {item.is_red ? null : <View role="img" aria-label="未读" style={styles.dot} />}
            <View style={styles.top}>
              <ZText style={styles.title} numberOfLines={1}>
                {item.title}
              </ZText>
              <ZText style={TextStyles.note}>{messageTime(item)}</ZText>
            </View>
            <ZText style={styles.text} numberOfLines={2}>
              {item.context}
            </ZText>
          </Pressable>
        )}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: 14,
    paddingLeft: 24,
    paddingRight: 15,
    rowGap: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  dot: {
    position: 'absolute',
    top: 21,
    left: 9,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.red,
  },
  top: { height: 22, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { ...TextStyles.body, flex: 1, fontSize: 16 },
  text: { ...TextStyles.detail, lineHeight: 20 },
});
