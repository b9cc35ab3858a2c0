import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { oneAtATime } from '@/core/oneAtATime';
import { AppStateService } from '@/platform/AppStateService';
import type { ChatObject } from '@/service/im/chatRecords';
import { NotificationFlags } from '@/service/im/NotificationFlags';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMNative } from '@/service/im/TIMNative';
import { voicePlayer } from './message/voicePlayer';

/** While a chat is in front it is the engine's own one, and whatever comes into it is read. */
export function useOpenChat(chat: ChatObject): void {
  const isFocused = useIsFocused();
  const [markRead] = useState(() => oneAtATime(() => ServiceIM.setReadMessage(chat.conversation)));

  useEffect(() => {
    if (!isFocused) return;
    ServiceIM.initChat(chat);
    const readWhenActive = () => void (AppStateService.isActive() && markRead());
    readWhenActive();
    AppStateService.addAppStateChangeCallback(readWhenActive);
    const stopListening = ServiceIM.newMessageChatCallback((items) => {
      const { receiverId } = chat.conversation;
      if (items.some(({ isMe, session }) => !isMe && session === receiverId)) readWhenActive();
    });
    return () => {
      stopListening();
      AppStateService.removeAppStateChangeCallback(readWhenActive);
      voicePlayer.stop();
      void markRead();
    };
  }, [chat, isFocused, markRead]);

  useEffect(() => {
    void ServiceIM.canclerNotification();
    const { FLAG_ONLY_ALERT_ONCE } = NotificationFlags;
    const before = TIMNative.setForegroundNotificationCompat(FLAG_ONLY_ALERT_ONCE);
    return () => void before.then(TIMNative.setForegroundNotificationCompat);
  }, []);
}
