import { useRef, useState } from 'react';

import { ServiceEvents } from '@/core/events';
import type { ChatObject } from '@/service/im/chatRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { readAgain } from '@/service/readAgain';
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

let last: Promise<unknown> = Promise.resolve();

/**
 * Pins or mutes a conversation, or no longer. Both travel together, so a change waits for the one
 * before, and nobody else has to: no overlay covers the list meanwhile.
 */
export function saveFlags(chat: ChatObject, changed: Partial<Flags>): Promise<unknown> {
  last = last.then(async () => {
    const flags = { ...flagsOf(chat), ...changed };
    const { success } = await ServiceIM.setConversationParam(chat, flags.isTop, flags.isShield);
    if (success) Object.assign(chat, flags);
    else void readAgain();
  });
  return last;
}

/** Pin and mute of a conversation as two switches, which move back when the server refuses. */
export function useConversationFlags(chat: ChatObject) {
  const [known, setKnown] = useState(() => flagsOf(chat));
  const [wanted, setWanted] = useState<Partial<Flags>>();
  const newest = useRef<Promise<unknown>>(undefined);
  const learn = () => setKnown(flagsOf(chat));
  useAppEvent(ServiceEvents.messageRefreshFriendList, learn);

  const change = async (changed: Partial<Flags>) => {
    const saving = saveFlags(chat, changed);
    newest.current = saving;
    setWanted((before) => ({ ...before, ...changed }));
    await saving;
    learn();
    if (newest.current === saving) setWanted(undefined);
  };

  return {
    ...known,
    ...wanted,
    _setChatTop: (isTop: boolean) => change({ isTop }),
    _setShieldMessage: (isShield: boolean) => change({ isShield }),
  };
}
