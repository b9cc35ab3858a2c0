/*
 * Seeds a world and looks at it through the app's own services, then directly through the chat
 * store. The first half wants well filled lists, the second wants talks that lead somewhere.
 */
import { expect, test } from 'vitest';
import { ServiceFriends } from '@/service/ServiceFriends';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';
import { ServiceShare } from '@/service/ServiceShare';
import { chats } from './chat/chats';
import { seedWorld } from './seed';
import { as, withSandbox } from './testing';
import { people } from './world/people';

withSandbox();

test('a world opened for the first time has life in it', async () => {
  await seedWorld();
  const person = people.named('13800000001');
  const { data: friends } = await as(person, () => new ServiceFriends().callGetFriendList());
  const { data: groups } = await new ServiceGroupMember().callGetJoinGroup();
  const here = { latitude: 39.9, longitude: 116.4 };
  const { data: cards } = await new ServiceShare().callGetHomeShareCard(here);
  for (const list of [friends, groups, cards]) expect(list.length).toBeGreaterThan(2);

  const talks = chats.of(person.id).list();
  expect(talks.some(({ unread }) => unread > 0)).toBe(true);
  // A talk's `peer` is either a person's id or a group's `im_group_id`, so both lists together are
  // the allowed targets. A talk seeded with a stranger to this person would fail here.
  const peers = [...friends.map((row) => row.friend_id), ...groups.map((row) => row.im_group_id)];
  for (const { peer } of talks) expect(peers).toContain(peer);
});
