import { AppEvents } from '@/core/events';
import type { ZConversation } from '@/service/im/imRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { submitOnce } from '../form/submitOnce';

/** Removes a conversation's messages from the phone and closes the settings that asked for it. */
export function clearHistory(conversation: ZConversation, doneText: string) {
  const { eventMessageClear } = TIMDefines.RNEventEmitterDefine;
  return submitOnce(async () => ({ success: await ServiceIM.deleteLocalMessage(conversation) }), {
    failure: '操作失败',
    onSuccess: () => AppEvents.emit(eventMessageClear, true, conversation),
    toast: doneText,
    back: 1,
  });
}
