/*
 * Gives the person under test a friend, a temporary friend and one incoming message, then returns
 * chat entries.
 */
import { TIMConversationType } from '@/platform/imModule/kinds';
import { makePeople, sandbox } from '../support';
import type { MakeSamples } from '../sweep';

const location = { latitude: 31.2304, longitude: 121.4737, desc: '人民广场' };

const samples: MakeSamples = async ({ me, control }) => {
  const [friend, met] = await makePeople('安安', '同车的小周');
  await control('friends', { one: me.id, other: friend.id });
  await control('temporaryFriends', { one: me.id, other: met.id });
  await control('chatWrite', { from: met.id, to: me.id, text: '你也在读这本书吗？' });
  // Points at the friend only. The id of the other person appears in no entry, so that chat can be
  // met only through the seeded data.
  const conversation = { type: TIMConversationType.C2C, receiverId: friend.id };
  return {
    ChatFriendsDetail: { itemData: { conversation, name: '安安', header: '' } },
    ChatLocationDetails: { data: { location } },
    ChatShowLargePic: { url: `${sandbox.url}/mobile/chat/icon/header.png` },
    SearchLocation: { location, callback: () => {} },
    SecondConversationList: { type: TIMConversationType.MEET },
  };
};
export default samples;
