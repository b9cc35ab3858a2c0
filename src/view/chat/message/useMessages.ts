/*
 * Keeps the rows of one chat in state and feeds them from two sources. History pages and live
 * batches both pass through mergeItems, which replaces known items and sorts by time, so the two
 * may arrive in either order. The effect asks for the first page and subscribes to new messages;
 * further pages come when the caller runs getMoreLocalMessage. The paging position sits in refs,
 * so moving it neither renders nor rebuilds a callback.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { toast, toastLow } from '@/core/events';
import { Clipboard } from '@/platform/clipboard';
import type { ChatObject, MessageViewEntity } from '@/service/im/chatRecords';
import type { ZMessage } from '@/service/im/imRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { liftQuietly } from '@/widget/gesture/liftQuietly';
import { useAppEvent } from '@/widget/useAppEvent';
import { type ChatRow, isItem, mergeItems, toggleBar } from './messageRows';

const pageSize = 20;

/** The last part of a message is the newest of its items. */
const toItems = (message: ZMessage) => ServiceIM.getMessageViewEntity(message).reverse();

/** The rows of one chat, the newest first: its history page by page, and whatever comes meanwhile. */
export function useMessages(chat: ChatObject) {
  const { receiverId, type } = chat.conversation;
  const [rows, setRows] = useState<ChatRow[]>([]);
  const [isRefreshing, setRefreshing] = useState(true);
  /** Nothing of the history has come yet. */
  const [isBlank, setBlank] = useState(true);
  /** The messages that were read from the history, by their ids; the oldest last. */
  const history = useRef<string[]>([]);
  const nextPage = useRef({ number: 0, isLoading: false, noData: false });

  const getMoreLocalMessage = useCallback(async () => {
    const next = nextPage.current;
    if (next.isLoading || next.noData) return;
    // Set on the ref before the first await, so a second call in the same tick is turned away.
    // State would show the change only after a render.
    next.isLoading = true;
    setRefreshing(true);
    const oldest = history.current.at(-1) ?? null;
    const page = await ServiceIM.getLocalMessage(receiverId, type, pageSize, oldest);
    next.isLoading = false;
    setRefreshing(false);
    // Without a page the count and the blank flag stay as they were, and a later call asks for the
    // same page again.
    if (!page) return;
    setBlank(false);
    // While the first page is read the phone may still be fetching what is older.
    next.noData = next.number > 0 && page.length < pageSize;
    // Raised only after noData was worked out: 5 messages on the first page (number 0) leave
    // paging open, 5 on the second (number 1, and 5 < 20) end it.
    next.number += 1;
    history.current.push(...page.map(({ msgId }) => msgId));
    setRows((rows) => mergeItems(rows, page.flatMap(toItems), true));
  }, [receiverId, type]);

  useEffect(() => {
    void getMoreLocalMessage();
    return ServiceIM.newMessageChatCallback((items) => {
      // mergeItems puts a batch in front in its given order, so the last to arrive must come
      // first.
      const batch = items.filter(({ session }) => session === receiverId).reverse();
      if (batch.length > 0) setRows((rows) => mergeItems(rows, batch));
    });
  }, [getMoreLocalMessage, receiverId]);

  useAppEvent(TIMDefines.RNEventEmitterDefine.eventMessageClear, (isCleared, conversation) => {
    if (isCleared && conversation.receiverId === receiverId) setRows([]);
  });

  const toggle = useCallback(
    (item: MessageViewEntity) => setRows((rows) => toggleBar(rows, item)),
    [],
  );

  const _longPress = useCallback(
    (item: MessageViewEntity) => {
      liftQuietly();
      toggle(item);
    },
    [toggle],
  );

  const _copyPress = useCallback(
    (item: MessageViewEntity) => {
      // The bar of this item is open at this point, so toggling closes it.
      toggle(item);
      Clipboard.setString(item.text).catch(() => toast('复制失败'));
    },
    [toggle],
  );

  const _deleteMessage = useCallback(
    async (item: MessageViewEntity) => {
      const { messageId } = item;
      toggle(item);
      const isDeleted = await ServiceIM.deleteMessage(messageId).catch(() => false);
      toastLow(isDeleted ? '操作成功' : '操作失败');
      if (!isDeleted) return;
      // The last id here is where the next page starts, so a deleted message must not stay in it.
      history.current = history.current.filter((id) => id !== messageId);
      // One message can have several items, and they go together.
      setRows((rows) => rows.filter((row) => !isItem(row) || row.messageId !== messageId));
    },
    [toggle],
  );

  return {
    rows,
    isRefreshing,
    isBlank,
    getMoreLocalMessage,
    _longPress,
    _copyPress,
    _deleteMessage,
  };
}
