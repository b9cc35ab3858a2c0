/*
 * Sorts the native conversations into an ordinary list, one of people met and one for service, by
 * looking up the cached friend or group behind a conversation. A full load fetches the groups,
 * reads the conversations and hands them to `_RefreshConversation`, which replaces all three
 * lists. If a friend or group is not cached, it plans a reload of the contacts, which ends in
 * another build. The loads note `session` before they wait and compare it afterwards, so an answer
 * that arrives after `forget` does not fill the next user's lists.
 */
import { oneAtATime } from '@/core/oneAtATime';
import type { GetFriendListData } from '../ServiceFriends';
import type { GroupList } from '../ServiceGroupMember';
import { ServiceIMSession, SessionConfig } from '../ServiceIMSession';
import { Caches } from './caches';
import { ChatObject } from './chatRecords';
import { type ConversationAndLastMessage, TIMConverter, type ZConversation } from './imRecords';
import { TIMDefines } from './TIMDefines';
import { TIMNative } from './TIMNative';

const { TIMConversationType, FRIEND_ORIGIN } = TIMDefines;

const fullLoadInterval = 60_000;
const reloadDelay = 15_000;
const tradeOrigins: number[] = [FRIEND_ORIGIN.market, FRIEND_ORIGIN.order, FRIEND_ORIGIN.payment];

const listOfFriend = (friend: GetFriendListData) => {
  // The origin counts only while the friendship is temporary: a contact from an order is listed
  // under `SERVICE`, and under `C2C` once the flag is off.
  if (!friend.is_temporary_friend_ship_valid) return TIMConversationType.C2C;
  return tradeOrigins.includes(friend.source)
    ? TIMConversationType.SERVICE
    : TIMConversationType.MEET;
};

/** Sorts the chat service's conversations into the lists that the screens show. */
export class Conversations extends Caches {
  /**
   * When the last full load began, in milliseconds; 0 makes the next missing contact reload at
   * once.
   */
  private initConversationListTime = 0;
  /**
   * Numbers the requests of `getArticleMessage`. `forget` need not reset it, as the session is
   * compared as well.
   */
  private sessionListCalls = 0;
  private refreshTimer: ReturnType<typeof setTimeout> | undefined;

  override forget(): void {
    super.forget();
    // Otherwise a reload planned for the old session would run in the next one.
    clearTimeout(this.refreshTimer);
    // A leftover handle would look like a waiting timer, and `refreshServiceFriendList` would plan
    // no other.
    this.refreshTimer = undefined;
    this.initConversationListTime = 0;
  }

  /** Loads groups and conversations anew. */
  async initConversationList(): Promise<void> {
    const { session } = this;
    // Noted before the loading starts, so that a contact still missing in this very build normally
    // waits for the timer instead of setting off another reload at once.
    this.initConversationListTime = Date.now();
    // The groups first: a conversation that begins meanwhile then finds its group.
    await this._initGroupList();
    if (session === this.session) await this.rebuild();
  }

  /** Builds the lists from the cached friends and groups. */
  protected async rebuild(): Promise<void> {
    const { session } = this;
    const conversations = await TIMNative.getConversationListAndLastMessage();
    // The conversations were read for the session that asked; after a sign-out they are dropped.
    if (session === this.session) this._RefreshConversation(conversations);
  }

  protected async rebuildAndNotify(): Promise<void> {
    await this.rebuild();
    this.notify();
  }

  /** Tells of a change at once. The lists follow when the chat's own line stands; nobody waits for it. */
  protected refreshLists(): void {
    this.notify();
    // Nobody awaits this promise, so its failure has to be caught here.
    this.rebuildAndNotify().catch((error: unknown) => console.log('rebuild:', error));
  }

  _RefreshConversation(
    native: ConversationAndLastMessage[],
    friends = this.friendList,
    groups = this._groupList,
  ): ChatObject[] {
    // A map keeps the last entry of a repeated id. Reversed, that is the first in the list, the
    // same one `findFriend` returns. The copy is needed because `reverse` changes its array.
    const friendsById = new Map([...friends].reverse().map((friend) => [friend.friend_id, friend]));
    const ordinary: ChatObject[] = [];
    const meet: ChatObject[] = [];
    const service: ChatObject[] = [];
    let friendsMissing = false;
    let groupsMissing = false;

    // The lists come out in the opposite order to the native one; conversations that are neither
    // `C2C` nor `GROUP` are passed over.
    for (const { conversation, lastMessage: raw } of [...native].reverse()) {
      const lastMessage = raw ? TIMConverter.ProcessZMessage(raw) : undefined;
      if (conversation.type === TIMConversationType.C2C) {
        const friend = friendsById.get(conversation.receiverId);
        if (!friend) {
          // The conversation stays out of the lists for now; the reload planned below can bring it
          // in.
          friendsMissing = true;
          continue;
        }
        const type = listOfFriend(friend);
        const item = friendItem(friend, conversation, lastMessage);
        if (type === TIMConversationType.C2C) ordinary.push(item);
        else
          (type === TIMConversationType.MEET ? meet : service).push(Object.assign(item, { type }));
      } else if (conversation.type === TIMConversationType.GROUP) {
        const group = groups.get(conversation.receiverId);
        if (group) ordinary.push(groupItem(group, conversation, lastMessage));
        else {
          console.log('未找到group_id :', conversation.receiverId);
          groupsMissing = true;
        }
      }
    }

    this._setConversationListMeet(meet);
    this._setConversationListService(service);
    this.refreshServiceFriendList(friendsMissing, groupsMissing);
    this.conversationList = ordinary;
    this.muteConversations(friends, groups);
    return ordinary;
  }

  private muteConversations(friends: GetFriendListData[], groups: Map<string, GroupList>): void {
    // People go by their friend id and groups by their chat id, together in one array. The whole
    // set is sent on each build, so a row that is no longer muted is simply absent.
    const muted = [
      ...friends.filter((row) => row.session_param?.is_shield).map((row) => row.friend_id),
      ...[...groups.values()]
        .filter((row) => row.session_param?.is_shield)
        .map((row) => row.im_group_id),
    ];
    // Not awaited: the lists stand even if muting fails, and the failure is only logged.
    TIMNative.setMuteConversationList(muted).catch((error: unknown) =>
      console.log('setMuteConversationList:', error),
    );
  }

  _setConversationListMeet(list: ChatObject[]): ChatObject[] {
    this.conversationListMeet = list;
    return list;
  }

  _setConversationListService(list: ChatObject[]): ChatObject[] {
    this.conversationListService = list;
    return list;
  }

  /** Plans a reload of friends and groups when a conversation's other side is not cached. */
  refreshServiceFriendList(friendsMissing: boolean, groupsMissing: boolean): void {
    if (!friendsMissing && !groupsMissing) return;
    // With a load that began 61 seconds ago the reload starts now; with one 10 seconds old it
    // waits another 15 seconds. Further calls in that time share the waiting timer.
    if (Date.now() - this.initConversationListTime > fullLoadInterval) {
      void this.reloadContacts();
    } else if (!this.refreshTimer) {
      this.refreshTimer = setTimeout(() => {
        // Cleared before the reload, so that a build which still misses somebody can plan the next
        // one.
        this.refreshTimer = undefined;
        void this.reloadContacts();
      }, reloadDelay);
    }
  }

  /** Reads friends, groups and the count of applications anew, however often it is asked for. */
  protected readonly reloadContacts = oneAtATime(async () => {
    const { session } = this;
    // Whoever registers has none yet, and is left alone.
    if (!this.userId) return;
    try {
      // Friends must be in the cache before the conversations are sorted. The session list does
      // not depend on them, so both requests run side by side.
      await Promise.all([this._getFriendList(), this.getArticleMessage()]);
      // `initConversationList` notes the session afresh, so it could not tell by itself that this
      // reload belongs to an earlier one.
      if (session !== this.session) return;
      await this.initConversationList();
      this.notify();
    } catch (error) {
      console.log('reloadContacts:', error);
    }
  });

  /** The kind of list that holds a conversation. */
  getConversationType({ type, receiverId }: ZConversation): number {
    if (type === TIMConversationType.GROUP) return TIMConversationType.GROUP;
    // Only a cached friend can lead to `SERVICE` or `C2C`; an unknown person counts as `MEET`.
    const friend = type === TIMConversationType.C2C ? this.findFriend(receiverId) : undefined;
    return friend ? listOfFriend(friend) : TIMConversationType.MEET;
  }

  /** An answer that is overtaken by a newer one changes nothing. */
  async getArticleMessage() {
    const { session } = this;
    this.sessionListCalls += 1;
    const call = this.sessionListCalls;
    const reply = await new ServiceIMSession().callGetSessionList();
    // If call 1 is answered after call 2 has begun, 1 differs from 2 and the cache is left alone.
    // The caller gets the reply all the same.
    const isNewest = session === this.session && call === this.sessionListCalls;
    if (reply.success && reply.data && isNewest) this.systemSession = reply.data;
    return reply;
  }

  /** Pins and mutes a row. */
  async setConversationParam({ conversation }: ChatObject, isTop: boolean, isShield: boolean) {
    const { receiverId, type } = conversation;
    const { session } = this;
    const request = {
      session_object_id: receiverId,
      session_type: type,
      is_top: isTop,
      is_shield: isShield,
    };
    const reply = await new ServiceIMSession().callSessionSetup(request);
    // The cache changes only once the server has agreed, so a refused request leaves the row as it
    // was.
    if (!reply.success || session !== this.session) return reply;
    const param = { is_top: isTop, is_shield: isShield };
    if (type === TIMConversationType.C2C) {
      const friend = this.findFriend(receiverId);
      if (friend) friend.session_param = param;
    } else if (type === TIMConversationType.GROUP) {
      const group = this._groupList.get(receiverId);
      if (group) group.session_param = param;
    } else {
      // Rows that are neither a person nor a group keep their settings in `systemSession`, found
      // by type alone.
      this.setSyntheticParam(type, isTop, isShield);
    }
    this.storeFriends();
    this.refreshLists();
    return reply;
  }

  private setSyntheticParam(type: number, isTop: boolean, isShield: boolean): void {
    const configs = this.systemSession.session_config;
    let config = configs.find((entry) => entry.type === type);
    if (!config) {
      config = Object.assign(new SessionConfig(), { type });
      // The new entry joins the shared array, so the next change of this type finds it and adds no
      // second one.
      configs.push(config);
    }
    // The same setting is called `is_mute` here and `is_shield` on friends and groups.
    Object.assign(config, { is_top: isTop, is_mute: isShield });
  }

  /** Takes a conversation out of the lists; its messages and the friendship stay. */
  async deleteConversation(conversation: ZConversation): Promise<boolean> {
    for (const list of [
      this.conversationList,
      this.conversationListService,
      this.conversationListMeet,
    ]) {
      const at = list.findIndex((row) => isSameConversation(row.conversation, conversation));
      // Cuts the row out of the existing array, before the native call: it is gone from the lists
      // even if that call then fails.
      if (at >= 0) list.splice(at, 1);
    }
    const isDeleted = await TIMNative.deleteConversation(conversation);
    this.notify();
    return Boolean(isDeleted);
  }
}

/**
 * The id alone is not enough: a person and a group with equal ids must stay apart.
 */
export const isSameConversation = (one: ZConversation, other: ZConversation) =>
  one.receiverId === other.receiverId && one.type === other.type;

type LastMessage = ConversationAndLastMessage['lastMessage'];

/**
 * An empty remark falls back to the nickname, and a friend without `session_param` is neither
 * pinned nor muted.
 */
const friendItem = (friend: GetFriendListData, conversation: ZConversation, last: LastMessage) =>
  new ChatObject(conversation, {
    name: friend.remark || friend.nick_name,
    header: friend.header_image_id,
    isTop: friend.session_param?.is_top ?? false,
    isShield: friend.session_param?.is_shield ?? false,
    lastMessage: last,
  });

const groupItem = (group: GroupList, conversation: ZConversation, last: LastMessage) =>
  new ChatObject(conversation, {
    name: group.group_name,
    header: group.group_face_url,
    isTop: group.session_param?.is_top ?? false,
    isShield: group.session_param?.is_shield ?? false,
    lastMessage: last,
  });
