import { useState } from 'react';

import { ServiceEvents } from '@/core/events';
import type { ChatObject } from '@/service/im/chatRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { submitOnce } from '../form/submitOnce';
import { useAppEvent } from '../useAppEvent';

type Flags = Pick<ChatObject, 'isTop' | 'isShield'>;

/** As the engine knows it: a chat that was opened from a profile knows nothing of it by itself. */
function flagsOf({ conversation, isTop, isShield }: ChatObject): Flags {
  const { type, receiverId } = conversation;
  if (!receiverId) {
    const own = ServiceIM.systemSession.session_config.find((entry) => entry.type === type);
    return { isTop: own?.is_top ?? isTop, isShield: own?.is_mute ?? isShield };
  }
  const isGroup = type === TIMDefines.TIMConversationType.GROUP;
  const known = isGroup ? ServiceIM._groupList.get(receiverId) : ServiceIM.findFriend(receiverId);
  const param = known?.session_param;
  return param ? { isTop: param.is_top, isShield: param.is_shield } : { isTop, isShield };
}

/** Pins or mutes a conversation, or no longer. Both travel together: the other is sent as it is known. */
export function saveFlags(chat: ChatObject, changed: Partial<Flags>) {
  const flags = { ...flagsOf(chat), ...changed };
  return submitOnce(() => ServiceIM.setConversationParam(chat, flags.isTop, flags.isShield), {
    onSuccess: () => Object.assign(chat, flags),
  });
}

/** Pin and mute of a conversation as two switches, which move back when the server refuses. */
export function useConversationFlags(chat: ChatObject) {
  const [known, setKnown] = useState(() => flagsOf(chat));
  const [wanted, setWanted] = useState<Partial<Flags>>();
  const learn = () => setKnown(flagsOf(chat));
  useAppEvent(ServiceEvents.messageRefreshFriendList, learn);

  const change = async (changed: Partial<Flags>) => {
    setWanted(changed);
    await saveFlags(chat, changed);
    learn();
    setWanted(undefined);
  };

  return {
    ...known,
    ...wanted,
    _setChatTop: (isTop: boolean) => change({ isTop }),
    _setShieldMessage: (isShield: boolean) => change({ isShield }),
  };
}
