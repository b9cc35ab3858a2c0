import { toast } from '../core/events';
import { ChatObject, type OutgoingItem } from '../service/chatRecords';
import { ServiceIM } from '../service/ServiceIM';
import { TIMDefines } from '../service/TIMDefines';
import { NavigationService } from './NavigationService';

interface OpenChat {
  /** `TIMConversationType`; with one person when left out. */
  type?: number;
  /** The person's user id, or the group's id in the chat. */
  id: string;
  name: string;
  /** The picture's id or address. */
  header: string;
  /** What the chat begins with, as a greeting or a card. */
  items?: OutgoingItem[];
  /** Screens that close first, so that the way back leads past them. */
  pop?: number;
  params?: Parameters<typeof NavigationService.gotoChat>[0];
}

/** Opens the chat with a person or a group; answers whether it could be opened. */
export async function openChat({ type, id, name, header, items, pop, params }: OpenChat) {
  const kind = type ?? TIMDefines.TIMConversationType.C2C;
  try {
    const chat = new ChatObject(await ServiceIM.getConversation(kind, id), { name, header });
    ServiceIM.initChat(chat);
    if (pop) NavigationService.pop(pop);
    NavigationService.gotoChat(params);
    if (items?.length) void ServiceIM.sendMessages(items, chat);
    return true;
  } catch (error) {
    console.log('openChat:', error);
    toast('聊天暂时打不开，请稍后重试');
    return false;
  }
}
