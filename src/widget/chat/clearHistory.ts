import { toastLow } from '@/core/events';
import type { ZConversation } from '@/service/im/imRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { submitOnce } from '../form/submitOnce';

/** Removes a conversation's messages from the phone and closes the settings that asked for it. */
export function clearHistory(conversation: ZConversation, doneText: string) {
  const isOpen = ServiceIM.chatObject?.conversation.receiverId === conversation.receiverId;
  return submitOnce(
    async () => {
      const success = await ServiceIM.deleteLocalMessage(conversation);
      if (!success) toastLow('操作失败');
      return { success };
    },
    {
      toast: doneText,
      event: isOpen ? TIMDefines.RNEventEmitterDefine.eventMessageClear : undefined,
      payload: true,
      back: 1,
    },
  );
}
