/*
 * Asks the server for the other party of an order and opens a chat with them, leaving the run of
 * the request to `submitOnce`.
 */
import { openChat } from '@/navigation/openChat';
import type { ChatOrderInfo } from '@/navigation/params/chat';
import type { ResponseGetPersonalInfo } from '@/service/ServicePersonalInfo';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { submitOnce } from '../form/submitOnce';

/** Opens the chat with an `OrderParty` of an order. It begins with the order's card. */
export const contactByOrder = (order_id: string, party: number, card: ChatOrderInfo) =>
  submitOnce<ResponseGetPersonalInfo>(
    async () => {
      // A successful reply without a `user_id` is turned into a failure below, since no chat can
      // be opened without one.
      const request = { order_id, contact_obj_identity: party };
      const reply = await new ServiceTemporaryContact().callContactSellerByOrder(request);
      return reply.success && !reply.data.user_id ? { success: false } : reply;
    },
    {
      failure: '拉取信息失败',
      // `userId` comes after the card's fields, so the one from the reply wins.
      next: ({ data }) =>
        openChat({
          id: data.user_id,
          name: data.nick_name,
          header: data.header_image_id,
          params: { ...card, userId: data.user_id },
        }),
    },
  );
