import { toast } from '@/core/events';
import { ChatObject, type OutgoingItem } from '@/service/im/chatRecords';
import { isSameConversation } from '@/service/im/conversations';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMDefines } from '@/service/im/TIMDefines';
import { NavigationService } from './NavigationService';
import type { ChatParam } from './params';

interface Peer {
  /** `TIMConversationType`; with one person when left out. */
  type?: number;
  /** The person's user id, or the group's id in the chat. */
  id: string;
  name: string;
  /** The picture's id or address. */
  header: string;
}

interface Opening {
  /** What the chat begins with, as a greeting or a card. */
  items?: OutgoingItem[];
  /** Screens that close first, so that the way back leads past them. */
  pop?: number;
  params?: Parameters<typeof NavigationService.gotoChat>[0];
}

/** The chat with a person or a group, to write into without opening it. */
export async function chatWith({ type, id, name, header }: Peer): Promise<ChatObject> {
  const kind = type ?? TIMDefines.TIMConversationType.C2C;
  return new ChatObject(await ServiceIM.getConversation(kind, id), { name, header });
}

/** The same for a group that the user is in, by the id that the group services know. */
export async function chatWithGroup(groupId: string): Promise<ChatObject> {
  // One that was joined a moment ago is not known yet.
  if (!ServiceIM.findGroup(groupId)) await ServiceIM._initGroupList();
  const group = ServiceIM.findGroup(groupId);
  if (!group) throw new Error('the user is not in this group');
  const { im_group_id: id, group_name: name, group_face_url: header } = group;
  return chatWith({ type: TIMDefines.TIMConversationType.GROUP, id, name, header });
}

/** Opens the chat with a person or a group; answers whether it could be opened. */
export const openChat = ({ items, pop, params, ...peer }: Peer & Opening) =>
  open(chatWith(peer), { items, pop, params });

export const openGroupChat = (groupId: string, opening: Opening = {}) =>
  open(chatWithGroup(groupId), opening);

/** Opens the screen of a chat, unless it is in front already and is told nothing new. */
export function showChat(chat: ChatObject, params?: Opening['params']): void {
  const front = NavigationService.navigation?.getRootState()?.routes.at(-1);
  const shown = front?.name === 'Chat' ? (front.params as ChatParam | undefined)?.chat : undefined;
  const isShown = shown && isSameConversation(shown.conversation, chat.conversation);
  if (!isShown || params) NavigationService.gotoChat({ ...params, chat });
}

async function open(found: Promise<ChatObject>, { items, pop, params }: Opening) {
  try {
    const chat = await found;
    if (pop) NavigationService.pop(pop);
    showChat(chat, params);
    if (items?.length) void ServiceIM.sendMessages(items, chat);
    return true;
  } catch (error) {
    console.log('openChat:', error);
    toast('聊天暂时打不开，请稍后重试');
    return false;
  }
}
