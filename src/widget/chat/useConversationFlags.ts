import { useRef, useState } from 'react';

import type { ChatObject } from '@/service/im/chatRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';

export type Flags = Pick<ChatObject, 'isTop' | 'isShield'>;

/** As the engine knows it: a chat that was opened from a profile knows nothing of it by itself. */
export function flagsOf({ conversation, isTop, isShield }: ChatObject): Flags {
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

/** Pin and mute of a conversation as two switches, which move back when the server refuses. */
export function useConversationFlags(chat: ChatObject) {
  const [shown, setShown] = useState(() => flagsOf(chat));
  const saved = useRef(shown);
  const latest = useRef(shown);
  const queue = useRef(Promise.resolve());

  const show = (flags: Flags) => {
    latest.current = flags;
    setShown(flags);
  };

  async function save(flags: Flags): Promise<void> {
    // It rejects only after the server took the flags, when the lists cannot be built anew.
    const isSaved = await ServiceIM.setConversationParam(chat, flags.isTop, flags.isShield).catch(
      () => true,
    );
    if (isSaved) {
      saved.current = flags;
      Object.assign(chat, flags);
    } else if (latest.current === flags) show(saved.current);
  }

  /** One call after another, so that the server ends with what the switches show. */
  const change = (changed: Partial<Flags>) => {
    const flags = { ...latest.current, ...changed };
    show(flags);
    queue.current = queue.current.then(() => save(flags));
  };

  return {
    ...shown,
    _setChatTop: (isTop: boolean) => change({ isTop }),
    _setShieldMessage: (isShield: boolean) => change({ isShield }),
  };
}
