/*
 * Decides what a row of the chat looks like. Rows that are no messages become a centred time,
 * greetings become a centred notice, and everything else goes to `ChatShowMessage`. While a
 * message's `isShowItem` is set, a small black bar with the actions stands above it. The row keeps
 * no state: what is shown follows from `data`, and presses go back through the callbacks.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  type ChatObject,
  imUtil,
  MessageType,
  type MessageViewEntity,
} from '@/service/im/chatRecords';
import { SayHelloMessage } from '@/service/im/customMessages';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { ChatShowMessage } from './ChatShowMessage';
import type { CellProps } from './cell';
import { type ChatRow, isItem } from './messageRows';

interface ItemActions extends Pick<CellProps, 'longPress'> {
  deletePress: (item: MessageViewEntity) => void;
  copyPress: (item: MessageViewEntity) => void;
}

/**
 * The row is wrapped in `memo`, which compares these props by identity. Callbacks made anew at
 * each render would defeat it, and an item changed in place does not redraw the row by itself.
 */
interface ChatMessageRowProps extends ItemActions {
  data: ChatRow;
  chat: ChatObject;
}

/** In characters: a greeting holds no more than the name of a place. */
const longestNotice = 200;

/** One row of a chat: a message, a time or a greeting. */
export const ChatMessageRow = memo(({ data, chat, ...actions }: ChatMessageRowProps) => {
  if (!isItem(data)) return <Notice text={imUtil.getTimeStr(data.timestamp, true)} />;
  // Tested before the ordinary message, so a greeting gets neither an avatar nor an action bar.
  if (data.customConvert instanceof SayHelloMessage) {
    return <Notice text={data.customConvert.tips.slice(0, longestNotice)} />;
  }
  // The callbacks for copying and deleting end at the bar; only `longPress` goes on to the
  // message.
  return (
    <>
      {data.isShowItem ? <ItemBar data={data} {...actions} /> : null}
      <ChatShowMessage data={data} chat={chat} longPress={actions.longPress} />
    </>
  );
});

const Notice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <ZText style={styles.noticeText}>{text}</ZText>
  </View>
);

/** What can be done with a message, above it. */
function ItemBar({ data, copyPress, deletePress }: ItemActions & { data: MessageViewEntity }) {
  // Copying is offered for text messages alone, deleting for every type. The bar keeps to the side
  // on which the message stands.
  const { isMe, messageType } = data;
  return (
    <View style={[styles.bar, { alignItems: isMe ? 'flex-end' : 'flex-start' }]}>
      <View style={styles.entries}>
        {messageType === MessageType.messageText ? (
          <Pressable role="button" onPress={() => copyPress(data)} style={styles.copy}>
            <ThumbRoom />
            <ZText style={styles.entry}>复制</ZText>
          </Pressable>
        ) : null}
        <Pressable role="button" onPress={() => deletePress(data)}>
          <ThumbRoom />
          <ZText style={styles.entry}>删除</ZText>
        </Pressable>
      </View>
      <View style={styles.pointer} />
    </View>
  );
}

/**
 * The pointer is a box without content: its 5 wide borders, with only the top one coloured, form a
 * triangle 10 wide and 5 high that points down at the message.
 */
const styles = StyleSheet.create({
  notice: { paddingHorizontal: 16, paddingVertical: 8 },
  noticeText: { textAlign: 'center', fontSize: 13, color: Colors.muted },
  bar: { zIndex: 1, marginHorizontal: '5%', marginTop: 4 },
  entries: { flexDirection: 'row', borderRadius: 3, backgroundColor: '#000' },
  entry: { width: 50, lineHeight: 24, textAlign: 'center', fontSize: 12, color: Colors.surface },
  copy: { borderRightWidth: 1, borderRightColor: Colors.surface },
  pointer: {
    marginHorizontal: 21,
    borderWidth: 5,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: '#000',
  },
});
