import { toast } from '@/core/events';
import { openChat } from '@/navigation/openChat';
import type { ChatOrderInfo } from '@/navigation/params/chat';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';

/** Opens the chat with an `OrderParty` of an order. It begins with the order's card. */
export async function contactByOrder(order_id: string, party: number, card: ChatOrderInfo) {
  const { success, data } = await new ServiceTemporaryContact().callContactSellerByOrder({
    order_id,
    contact_obj_identity: party,
  });
  if (!success || !data.user_id) return toast('拉取信息失败');
  await openChat({
    id: data.user_id,
    name: data.nick_name,
    header: data.header_image_id,
    params: { ...card, userId: data.user_id },
  });
}
