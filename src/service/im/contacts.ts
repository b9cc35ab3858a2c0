import { AppEvents } from '@/core/events';
import { ServiceFriends } from '../ServiceFriends';
import { Conversations } from './conversations';
import type { ZUserProfile } from './imRecords';
import { TIMDefines } from './TIMDefines';
import { TIMNative } from './TIMNative';

/** Follows what the contact screens change, so that the lists need no full reload. */
export class Contacts extends Conversations {
  /** Somebody has asked, agreed, left or changed a group: the lists show it at once. */
  protected eventZFriendshipProxy = (payload: unknown): void => {
    const { RNEventEmitterDefine } = TIMDefines;
    AppEvents.emit(RNEventEmitterDefine.eventZFriendshipProxyListener, payload);
    void this.reloadContacts();
  };

  /** Keeps what is not changed. Never rejects: a failure of the chat module is the answer. */
  async modifyProfile(changes: Partial<ZUserProfile>): Promise<unknown> {
    try {
      return await TIMNative.modifyProfile({ ...(await TIMNative.getSelfProfile()), ...changes });
    } catch (error) {
      return error;
    }
  }

  setFriendRemarkName(friendId: string, remark: string, label: string): void {
    Object.assign(this.findFriend(friendId) ?? {}, { remark, label });
    this.storeFriends();
    this.refreshLists();
  }

  setGroupName(groupId: string, name: string): void {
    const group = this.findGroup(groupId);
    if (group) group.group_name = name;
    this.refreshLists();
  }

  /** Two people have become friends: the temporary contact is an ordinary one from now on. */
  async setFriendTemporary(friendId: string, isTemporary: boolean): Promise<void> {
    const friend = this.findFriend(friendId);
    if (!friend) await this.addFriend(friendId);
    else if (friend.is_temporary_friend_ship_valid) {
      friend.is_temporary_friend_ship_valid = isTemporary;
    }
    this.refreshLists();
  }

  /** The group is left or dissolved: its conversation goes, too. */
  async quitGroup(groupId: string): Promise<void> {
    const group = this.findGroup(groupId);
    if (!group) return;
    this._groupList.delete(group.im_group_id);
    const { GROUP } = TIMDefines.TIMConversationType;
    const conversation = await TIMNative.getConversation(GROUP, group.im_group_id);
    await TIMNative.deleteConversation(conversation);
    await this.rebuildAndNotify();
  }

  /** Fetches the relation with a user, so that a conversation with them finds its row. */
  async addFriend(userId: string): Promise<boolean> {
    const { session } = this;
    const { success, data } = await new ServiceFriends().callGetSingleFriendInfo({
      friend_user_id: userId,
    });
    if (!success || session !== this.session) return false;
    const known = this.friendList.findIndex(({ friend_id }) => friend_id === userId);
    if (known >= 0) this.friendList[known] = data;
    else this.friendList.push(data);
    return true;
  }

  async deleteFriend(friendId: string): Promise<void> {
    this.friendList = this.friendList.filter(({ friend_id }) => friend_id !== friendId);
    this.storeFriends();
  }
}
