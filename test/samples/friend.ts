/*
 * Makes two friends and one stranger who sends an application, so the entries cover both a known
 * person and someone still asking.
 */
import { makePeople } from '../support';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const [friend, other, stranger] = await makePeople('安安', '夏雨', '老周');
  for (const { id } of [friend, other]) await control('friends', { one: me.id, other: id });
  const message = '我是昨天一起拼单的老周';
  // Here one is the sender and other the receiver; FriendVerification then carries the same
  // stranger's id.
  await control('friendApplication', { one: stranger.id, other: me.id, message });
  const userId = friend.id;
  const userProfile = { friend_id: userId, nick_name: '安安', remark: '同事安安', label: '' };
  return {
    ChoseFriend: { userProfile },
    DetailedInformations: { userId },
    FriendVerification: { userId: stranger.id },
    InformationSetting: { paramInformations: { userId } },
    SearchResultList: { searchText: '咖啡' },
    SetNotes: { userProfile, isFriend: true },
  };
};
export default samples;
