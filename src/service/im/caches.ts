import { AppEvents, ServiceEvents } from '@/core/events';
import { FriendStorage } from '@/core/featureStorage';
import { type GetFriendListData, ServiceFriends } from '../ServiceFriends';
import { GetGroupMemberData, type GroupList, ServiceGroupMember } from '../ServiceGroupMember';
import { SessionData } from '../ServiceIMSession';
import { type ResponsePersonalInfoData, ServicePersonalInfo } from '../ServicePersonalInfo';
import type { ChatObject } from './chatRecords';

/**
 * What the chat service does not know of people and groups: names, pictures, temporary
 * friendships, pin and mute. It belongs to one user and is gone with that user's session.
 */
export class Caches {
  userId = '';
  selfProfile: ResponsePersonalInfoData | undefined;
  /** Temporary friends included, in the server's order. */
  friendList: GetFriendListData[] = [];
  /** The server has told the friends: an empty list means that there are none. */
  private areFriendsKnown = false;
  /** Whom the user has blocked, as far as anybody has asked. */
  blackIds: ReadonlySet<string> = new Set();
  /** The joined groups by their chat id. */
  _groupList = new Map<string, GroupList>();
  /** Who has written in a group, by their ids; several messages of one person wait for one answer. */
  private _groupMemberMap = new Map<string, ReturnType<typeof fetchGroupMember>>();
  /** Article and application counts, and how the user treats the synthetic rows. */
  systemSession = new SessionData();
  conversationList: ChatObject[] = [];
  conversationListMeet: ChatObject[] = [];
  conversationListService: ChatObject[] = [];

  /** Answers that belong to an earlier session change nothing: each compares this number. */
  protected session = 0;

  forget(): void {
    this.session += 1;
    this.userId = '';
    this.selfProfile = undefined;
    this.friendList = [];
    this.areFriendsKnown = false;
    this.blackIds = new Set();
    this._groupList = new Map();
    this._groupMemberMap = new Map();
    this.systemSession = new SessionData();
    this.conversationList = [];
    this.conversationListMeet = [];
    this.conversationListService = [];
  }

  protected notify(): void {
    AppEvents.emit(ServiceEvents.messageRefreshFriendList);
  }

  protected storeFriends(): void {
    void FriendStorage.setFriendListToStorage(this.friendList);
  }

  findFriend(userId: string): GetFriendListData | undefined {
    return this.friendList.find(({ friend_id }) => friend_id === userId);
  }

  /** True for temporary friends, too. */
  isFriend(userId: string): boolean {
    return this.findFriend(userId) !== undefined;
  }

  async _getFriendList(): Promise<GetFriendListData[]> {
    const { session } = this;
    const { success, data } = await new ServiceFriends().callGetFriendList();
    if (!success || session !== this.session) {
      console.log('_getFriendList 获取失败！');
      return [];
    }
    this.friendList = data;
    this.areFriendsKnown = true;
    this.storeFriends();
    return data;
  }

  /** Makes up for an answer that was missed at sign-in; tells whether the friends are known now. */
  async learnFriends(): Promise<boolean> {
    if (!this.areFriendsKnown) {
      await this._getFriendList();
      this.notify();
    }
    return this.areFriendsKnown;
  }

  async _initGroupList(): Promise<void> {
    const { session } = this;
    const groups = await this.getGroupList();
    if (session !== this.session) return;
    for (const group of groups) this._groupList.set(group.im_group_id, group);
  }

  /** The joined groups as the server knows them now. */
  async getGroupList(): Promise<GroupList[]> {
    const { success, data } = await new ServiceGroupMember().callGetJoinGroup();
    return success ? data : [];
  }

  findGroup(groupId: string): GroupList | undefined {
    return [...this._groupList.values()].find(({ group_id }) => group_id === groupId);
  }

  /** Name and picture of somebody who writes in a group. */
  async getGroupMemberHeader(groupId: string, userId: string): Promise<GetGroupMemberData> {
    const members = this._groupMemberMap;
    const asked = members.get(userId) ?? fetchGroupMember(groupId, userId);
    members.set(userId, asked);
    const member = await asked;
    if (member) return member;
    members.delete(userId);
    return Object.assign(new GetGroupMemberData(), { nick_name: '未知成员' });
  }

  getGroupMemberInfo(groupId: string) {
    return new ServiceGroupMember().callGetGroupMember({ group_id: groupId });
  }

  getHeaderIcon(pictureId: string): string {
    return new ServicePersonalInfo().getUrlGetUserHeaderImageData(pictureId);
  }
}

async function fetchGroupMember(groupId: string, userId: string) {
  const request = { group_id: groupId, user_id: userId };
  const { success, data } = await new ServiceGroupMember().callGetJoinedGroupMember(request);
  if (success && data.member_account === userId) return data;
  console.log('服务器返回失败');
  return undefined;
}
