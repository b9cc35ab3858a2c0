/*
 * Ties the values that single areas of the app store to their keys. Three groups declare text and
 * flag entries, while the friend group calls the store itself and converts to and from text.
 */
import { readList } from './json';
import { entries, flagEntry, textEntry, ZAsyncStorage } from './storage';

export const MineStorage = entries({
  Nickname: textEntry('mine.nickname'),
  HeaderImgUri: textEntry('mine.headerImgUri'),
  FirstFriend: flagEntry('mine.FirstFriend'),
  HintUpdate: flagEntry('mine.HintUpdate'),
  PromptPage: flagEntry('home.PromptPageBackground'),
  StoreHeaderImgUri: textEntry('mine.AddSellerShopName'),
  StoreHeaderNewImgUri: textEntry('mine.StoreInformation'),
});

export const UserStorage = entries({
  AllowType: textEntry('user.allowType'),
  NickName: textEntry('user.nickName'),
  FaceUrl: textEntry('user.faceUrl'),
  IsLogin: flagEntry('user.isLogin'),
  AutoFriendType: textEntry('user.autoFriend'),
});

export const GuardianStorage = entries({
  /** The car plate that was scanned last for the guardian. */
  Carbrand: textEntry('guardian.carBrand'),
});

const friendList = 'FriendList';

export const FriendStorage = {
  // Comes back as text, '' before anything was stored. A stored false reads "false", which is
  // truthy, so compare the text.
  getBlackStatus: async () => (await ZAsyncStorage.getItem('isBlacked')) ?? '',
  setBlackStatus: (isBlacked: boolean | string) =>
    ZAsyncStorage.setItem('isBlacked', String(isBlacked)),

  getFriendListFromStorage: async <T>() => readList<T>(await ZAsyncStorage.getItem(friendList)),
  // A LongNumber is written as its marked string, which readList turns back into a LongNumber, so
  // long ids keep their digits.
  setFriendListToStorage: (friends: unknown[]) =>
    ZAsyncStorage.setItem(friendList, JSON.stringify(friends)),
};
