import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { oneAtATime } from '@/core/oneAtATime';
import { AppStateService } from '@/platform/AppStateService';
import type { ChatObject } from '@/service/im/chatRecords';
import { NotificationFlags } from '@/service/im/NotificationFlags';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMNative } from '@/service/im/TIMNative';
import { voicePlayer } from './message/voicePlayer';

/**
 * While a chat is in front it is the engine's own one, and whatever comes into it is read. Nothing counts
 * as read while the chat is blank: its history is still on its way.
 */
export function useOpenChat(chat: ChatObject, isBlank: boolean): void {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
    ServiceIM.initChat(chat);
    return () => voicePlayer.stop();
  }, [chat, isFocused]);

  useEffect(() => {
    if (!isFocused || isBlank) return;
    let isOpen = true;
    const markRead = () => ServiceIM.setReadMessage(chat.conversation);
    // One that has waited for the line finds out anew whether anybody is looking.
    const readWhenActive = oneAtATime(async () => {
      if (isOpen && AppStateService.isActive()) await markRead();
    });
    void readWhenActive();
    AppStateService.addAppStateChangeCallback(readWhenActive);
    const stopListening = ServiceIM.newMessageChatCallback((items) => {
      const { receiverId } = chat.conversation;
      if (items.some(({ isMe, session }) => !isMe && session === receiverId)) void readWhenActive();
    });
    return () => {
      stopListening();
      AppStateService.removeAppStateChangeCallback(readWhenActive);
      isOpen = false;
      void markRead();
    };
  }, [chat, isFocused, isBlank]);

  useEffect(() => {
    void ServiceIM.canclerNotification();
    const { FLAG_ONLY_ALERT_ONCE } = NotificationFlags;
    const before = TIMNative.setForegroundNotificationCompat(FLAG_ONLY_ALERT_ONCE);
    return () => void before.then(TIMNative.setForegroundNotificationCompat);
  }, []);
}
