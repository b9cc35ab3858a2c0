import type { ChatOrderInfo } from '@/navigation/params';
import type { OutgoingItem } from '@/service/im/chatRecords';
import { CommodityMessage, OrderInfoMessage } from '@/service/im/customMessages';
import { ChatCustomStorage } from './input/ChatCustomStorage';

const { getCustomCommontidy, setCustomCommontidy, getCustomOderInfo, setCustomOderInfo } =
  ChatCustomStorage;

/** What a card is about, and where the last such thing that the user sent a card of is kept. */
function subjectOf(item: OutgoingItem) {
  if (item instanceof CommodityMessage) {
    return { id: item.commodity_id, getLast: getCustomCommontidy, setLast: setCustomCommontidy };
  }
  if (item instanceof OrderInfoMessage) {
    return { id: item.orderInfo_id, getLast: getCustomOderInfo, setLast: setCustomOderInfo };
  }
  return undefined;
}

function cardOf({ userId, cardDetail, orderDetailsData, ...order }: ChatOrderInfo) {
  if (cardDetail && userId !== '') {
    const { id, title = '', goodImage = '' } = cardDetail;
    const fields = { commodity_id: id, commodity_name: title, commodity_image: goodImage };
    return Object.assign(new CommodityMessage(), fields);
  }
  if (orderDetailsData) {
    const { image_id, title, context } = orderDetailsData.goods_info.product_image;
    return Object.assign(new OrderInfoMessage(), {
      orderInfo_id: orderDetailsData.order_id,
      orderInfo_image: image_id,
      orderInfo_name: title,
      orderInfo_context: context,
    });
  }
  const { orderInfo_id, orderInfo_image = '', orderInfo_name = '', orderInfo_context = '' } = order;
  const fields = { orderInfo_id, orderInfo_image, orderInfo_name, orderInfo_context };
  return orderInfo_id ? Object.assign(new OrderInfoMessage(), fields) : undefined;
}

/** The card with which a chat about a thing or an order begins, unless it is the last one sent. */
export async function entryCard(params: ChatOrderInfo) {
  const card = cardOf(params);
  const subject = card && subjectOf(card);
  return subject && subject.id !== (await subject.getLast()) ? card : undefined;
}

export function rememberSent(items: OutgoingItem[]): void {
  for (const subject of items.map(subjectOf)) void subject?.setLast(subject.id);
}
