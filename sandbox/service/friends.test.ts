/*
 * Tests friendship through the services that the app calls: requests, agreement, parting, search
 * and address books. Each test begins with two newly settled people, and as runs a call in the
 * name of one of them. Besides the replies, the tests look at the world's relations, the message
 * box and the chat rules, to see that they agree with what was answered.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { AddModel } from '@/core/enumerations';
import { TIMError } from '@/platform/imModule/kinds';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceChat } from '@/service/ServiceChat';
import { ServiceFriends } from '@/service/ServiceFriends';
import { ServiceIMSession } from '@/service/ServiceIMSession';
import { ServicePublicSearch } from '@/service/ServicePublicSearch';
import { ServiceUserFriendApplication } from '@/service/ServiceUserFriendApplication';
import { rules } from '../chat/rules';
import { as, withSandbox } from '../testing';
import { messageBox } from '../world/messageBox';
import { type Person, people } from '../world/people';
import { blacklists, relations } from '../world/relations';

const friends = new ServiceFriends();
const { FriendAllowTypeServer } = TIMDefines;

withSandbox();

let ann: Person;
let bo: Person;
// New people for each test keep changed profiles and relations from reaching the next one.
beforeEach(() => {
  ann = people.settle({ nickname: '安然' });
  bo = people.settle({ nickname: '小波' });
});

/**
 * Reduces each row to the friend's id and the is_delete mark, so that both sides of a friendship
 * can be compared in one line.
 */
const friendsOf = async (person: Person) =>
  (await as(person, () => friends.callGetFriendList())).data.map((row) => [
    row.friend_id,
    row.is_delete,
  ]);

const unread = async (person: Person) =>
  (await as(person, () => new ServiceIMSession().callGetSessionList())).data
    .friend_application_no_read_count;

test('two people apply, agree, write to each other and part', async () => {
  // Nobody has applied yet, so there is nothing to agree to.
  const early = await as(bo, () => friends.callAgreeToAddFriend({ friend_id: ann.id }));
  expect(early.success).toBe(false);

  const asked = await as(ann, () => friends.callAddFriend({ id: bo.id, message: '我是安然' }));
  expect(asked.data).toEqual({ user_id: bo.id, status: 1 });
  // An application alone does not open the chat; the rules still refuse ann's messages to bo.
  expect(rules.refusal(ann.id, bo.id)).toBe(TIMError.notFriends);
  expect(await unread(bo)).toBe(1);
  const service = new ServiceUserFriendApplication();
  const list = await as(bo, () => service.callGetUserFriendApplication({}));
  expect(list.data).toMatchObject([{ friend_id: ann.id, message: '我是安然', status: 0 }]);
  // Reading clears the count of unread applications but does not answer them: bo can still agree
  // afterwards.
  await as(bo, () => service.callReadFriendApplication());
  expect(await unread(bo)).toBe(0);

  const agreed = await as(bo, () => friends.callAgreeToAddFriend({ friend_id: ann.id }));
  expect(agreed.data.status).toBe(0);
  expect([await friendsOf(ann), await friendsOf(bo)]).toEqual([
    [[bo.id, false]],
    [[ann.id, false]],
  ]);
  expect(rules.refusal(ann.id, bo.id)).toBeUndefined();
  // The applicant is the one who gets the message, and it carries the id of the person who agreed.
  expect(messageBox.of(ann.id).at(-1)?.envelope.data).toEqual({ type: 2003, id: bo.id });

  expect((await as(ann, () => friends.callDeleteFriends({ friend_id: bo.id }))).data.succ).toBe(
    true,
  );
  // Parting is one-sided in the lists: ann's becomes empty, while bo keeps the row marked as
  // deleted. Even so, bo can no longer write to her.
  expect([await friendsOf(ann), await friendsOf(bo)]).toEqual([[], [[ann.id, true]]]);
  expect(rules.refusal(bo.id, ann.id)).toBe(TIMError.notFriends);
});

describe('adding somebody ends as that person wants it', () => {
  // Each row has a name, the status that ann should get, and a step that sets the scene. In the
  // last row the one who blocks comes first, so it is bo's blacklist that ann is put on.
  test.each<[string, number, (ann: Person, bo: Person) => void]>([
    [
      'anybody may',
      0,
      (_, { profile }) => {
        profile.allow_type = FriendAllowTypeServer.TIM_FRIEND_ALLOW_ANY;
      },
    ],
    [
      'nobody may',
      2,
      (_, { profile }) => {
        profile.allow_type = FriendAllowTypeServer.TIM_FRIEND_DENY_ANY;
      },
    ],
    ['they are friends', 3, (one, other) => relations.befriend(one.id, other.id)],
    ['a passing contact asks', 1, (one, other) => relations.meet(one.id, other.id, 1)],
    ['the other has blocked them', 4, (one, other) => blacklists.add(other.id, one.id)],
  ])('%s: %i', async (_, status, prepare) => {
    prepare(ann, bo);
    const reply = await as(ann, () => friends.callAddFriend({ id: bo.id }));
    expect(reply.data.status).toBe(status);
  });
});

test('people are found only in the ways that they allow', async () => {
  // Sets the ways in which bo may be found, then lets ann search and tells whether he is among the
  // results.
  const isFound = async (text: string, ways: number[]) => {
    bo.profile.add_model = ways;
    const { data } = await as(ann, () =>
      new ServicePublicSearch().callSearchFor({ search_text: text }),
    );
    return data.some(({ id }) => id === bo.id);
  };
  const { AddModal_AccountId: accountId, AddModel_Close: closed, AddModal_Phone: phone } = AddModel;
  // An empty list of ways does not hide bo: his phone number finds him. Once the list names only
  // the account id, the same number no longer does.
  expect(await isFound(bo.phone, [])).toBe(true);
  expect(await isFound(bo.phone, [accountId])).toBe(false);
  // Finding by phone is allowed here, but the first ten digits alone are not enough.
  expect(await isFound(bo.phone.slice(0, 10), [phone])).toBe(false);
  expect(await isFound(String(bo.accountId), [accountId])).toBe(true);
  // The nickname finds bo though only the phone is listed as a way; it takes the closed setting to
  // stop that.
  expect(await isFound('小波', [phone])).toBe(true);
  expect(await isFound('小波', [closed])).toBe(false);
});

test('an address book shows who is here, and joins those who want that on both sides', async () => {
  const handIn = (owner: Person, ...numbers: string[]) =>
    as(owner, () =>
      new ServiceChat().callGetFriendsInfomation({
        contacts: numbers.map((number) => ({ fullName: '张三', phones: [{ number }] })),
      }),
    );
  // Address books write numbers with a country code, spaces and hyphens. This one must still match
  // bo, and the reply gives his number in its plain form.
  const number = `+86 ${bo.phone.slice(0, 3)}-${bo.phone.slice(3)}`;
  // The second number belongs to nobody here, so its row has an empty user_id and the name from
  // the address book.
  const { data } = await handIn(ann, number, '13000000000');
  expect(data).toMatchObject([
    { user_id: bo.id, nick: '小波', phone: bo.phone, is_friend: false },
    { user_id: '', nick: '张三', phone: '13000000000' },
  ]);

  ann.profile.auto_match_phone_contact = true;
  // Only ann wants automatic matching so far, so handing in her number does not make them friends.
  // The same call does so once bo has switched it on too.
  await handIn(bo, ann.phone);
  expect(relations.areFriends(ann.id, bo.id)).toBe(false);
  bo.profile.auto_match_phone_contact = true;
  await handIn(bo, ann.phone);
  expect(relations.areFriends(ann.id, bo.id)).toBe(true);
});
