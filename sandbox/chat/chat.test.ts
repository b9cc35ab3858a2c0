/*
 * Runs the app's chat module against the sandbox and checks what its users would see. Each test
 * gets two new people who are friends, starts an app for them and writes through it, while
 * controls cut lines, lose answers, refuse messages or expire signatures. Events come in later
 * than the calls that cause them, so the tests wait for them instead of reading at once. Apps that
 * were started are kept in one list and signed out after each test.
 */
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { machine } from '@/core/machine';
import type { IMModule } from '@/platform/imModule/IMModule';
import { MessageStatus, TIMConversationType, TIMImageType } from '@/platform/imModule/kinds';
import { ElemImage, ElemText, type ZMessage } from '@/platform/imModule/records';
import { startStandIn } from '@/platform/imModule/standIn';
import { TIMDefines } from '@/service/im/TIMDefines';
import { findControl } from '../control';
import { withSandbox } from '../testing';
import { groups } from '../world/groups';
import { messageBox } from '../world/messageBox';
import { type Person, people } from '../world/people';
import { blacklists, relations } from '../world/relations';
import { rules } from './rules';
import { signatures } from './signatures';

const { C2C, GROUP } = TIMConversationType;
const { Sending, SendSucc, SendFail } = MessageStatus;

/**
 * Filled by startApp and emptied after each test.
 */
const open: IMModule[] = [];
let ann: Person;
let bo: Person;

withSandbox();

/**
 * A random id keeps the people of one test apart from those of another.
 */
const newPerson = () => people.add(randomUUID(), '');
beforeEach(() => {
  ann = newPerson();
  bo = newPerson();
  relations.befriend(ann.id, bo.id);
});
// splice empties the list as it hands out its apps, so that none is signed out again after the
// next test.
afterEach(() => Promise.all(open.splice(0).map((im) => im.logout())));

/**
 * Looks at the first element only, which must be a text.
 */
const textOf = ({ elems }: ZMessage) => (elems[0] as ElemText).text;
const text = (words: string) => [Object.assign(new ElemText(), { text: words })];
/**
 * An unknown name gives undefined without an error, so a misspelt control would just do nothing.
 */
const control = (name: string, body: object) => findControl(name)?.(body);

/** The app on a person's phone, from its start on. */
async function startApp({ id }: Person, signature = signatures.issue(id, id)) {
  const events: ZMessage[] = [];
  const refusals: unknown[] = [];
  const im = startStandIn({ savePicture: async () => false, onWake: () => {} });
  // The listeners are set before signing in, so that messages delivered right at the start are
  // recorded as well. One message may be recorded several times, once for each report of its
  // status.
  im.addListener('TIM.newMessage', (message) => events.push(message));
  im.addListener('TIM.errorMessage', (report) => refusals.push(report));
  await im.init(1);
  await im.login(id, signature);
  open.push(im);
  return {
    im,
    events,
    refusals,
    signature,
    write: (to: Person, words: string) => im.sendMessages(to.id, text(words), C2C),
    texts: () => events.map(textOf),
    // Gives the newest first, and at most 20.
    history: async (with_: Person) =>
      (await im.getLocalMessage(with_.id, C2C, 20, null)).map(textOf),
  };
}

// Follows one message through both apps: the writer sees it as sending and then as sent under the
// same id, and the reader's count goes from 1 to 0.
test('a message shows at once, arrives, counts as unread and is read', async () => {
  const [annApp, boApp] = [await startApp(ann), await startApp(bo)];
  const result = annApp.write(bo, '你好');
  // The result is not awaited yet, since the message must show before the server has answered.
  await vi.waitFor(() => expect(annApp.events[0]?.status).toBe(Sending));
  expect(await result).toMatchObject({ success: true });
  const [first, last] = [annApp.events[0], annApp.events.at(-1)];
  expect(last).toMatchObject({ status: SendSucc, msgId: first?.msgId, isSelf: true });

  await vi.waitFor(() => expect(boApp.events).toHaveLength(1));
  expect(boApp.events[0]).toMatchObject({
    msgId: first?.msgId,
    sender: ann.id,
    isSelf: false,
    conversation: { receiverId: ann.id, type: C2C, unReadNum: 1 },
  });
  const [row] = await boApp.im.getConversationListAndLastMessage();
  expect(row?.lastMessage && textOf(row.lastMessage)).toBe('你好');
  expect((await boApp.im.getMessage()).map(textOf)).toEqual(['你好']);
  if (row) await boApp.im.setReadMessage(row.conversation);
  expect(await boApp.im.getUnreadMessageNum(await boApp.im.getConversation(C2C, ann.id))).toBe(0);
});

// The first half loses connections and an answer, the second disturbs the deliveries themselves.
// The reader must still see each text once and in the order of writing.
test('nothing is missing, doubled or out of order, whatever the lines do', async () => {
  const [annApp, boApp] = [await startApp(ann), await startApp(bo)];
  await annApp.write(bo, '1');
  // Texts 2 and 3 are written while bo's line is cut, so bo's app must fetch them when it is back.
  control('chatCut', { user: bo.id, time: 100 });
  for (const words of ['2', '3']) await annApp.write(bo, words);
  // The server writes text 4 but cuts ann's line before she hears of it. Her app sends it again
  // under the same id, so it may arrive only once.
  control('chatFaults', { user: ann.id, loseAnswers: 1 });
  expect(await annApp.write(bo, '4')).toMatchObject({ success: true });
  await vi.waitFor(() => expect(boApp.texts()).toEqual(['1', '2', '3', '4']));

  control('chatFaults', { user: bo.id, repeat: true, reorder: true, delay: 5 });
  // The four are written without waiting for each other, so that several are on their way
  // together.
  await Promise.all(['5', '6', '7', '8'].map((words) => annApp.write(bo, words)));
  const all = ['1', '2', '3', '4', '5', '6', '7', '8'];
  await vi.waitFor(() => expect(boApp.texts()).toEqual(all));
  // The history has the newest first. reverse changes the list itself, which is fine only because
  // nothing uses it afterwards.
  expect(await annApp.history(bo)).toEqual(all.reverse());
});

// The server keeps no refused message, so the app must remember it over a restart and put it in
// its place among those that the server gives.
test('a refused message stays where it was, for its writer only, until it is sent again or cleared', async () => {
  const [annApp, boApp] = [await startApp(ann), await startApp(bo)];
  await annApp.write(bo, 'before');
  control('chatFaults', { user: ann.id, refuse: 20010 });
  expect(await annApp.write(bo, 'refused')).toMatchObject({ success: false, code: 20010 });
  // Sets the faults anew without a refusal, so that the later resending can succeed.
  control('chatFaults', { user: ann.id });
  await boApp.write(ann, 'after');
  await annApp.im.logout();
  // Somebody else signs in between ann's two visits. They must not find her chats or her refused
  // message.
  await startApp(newPerson()).then(async (other) => {
    expect(await other.im.getConversationListAndLastMessage()).toEqual([]);
  });

  const reopened = await startApp(ann);
  // The newest comes first: the refused text stays between the one written before it and the one
  // after.
  const [after, refused, before] = await reopened.im.getLocalMessage(bo.id, C2C, 20, null);
  expect([after, refused, before].map((message) => message && textOf(message))).toEqual([
    'after',
    'refused',
    'before',
  ]);
  expect(refused?.status).toBe(SendFail);
  expect(await reopened.im.resendMessageById(refused?.msgId ?? '')).toMatchObject({
    success: true,
  });
  await vi.waitFor(() => expect(boApp.texts().at(-1)).toBe('refused'));
  // Sent again, the message counts as new and moves from the middle to the front.
  expect(await reopened.history(bo)).toEqual(['refused', 'after', 'before']);

  control('chatFaults', { user: ann.id, refuse: 20010 });
  // This one is known to ann's app only, so clearing the chat must delete what the app itself
  // remembers, too.
  await reopened.write(bo, 'refused, too');
  await reopened.im.deleteLocalMessage(await reopened.im.getConversation(C2C, bo.id));
  expect(await reopened.history(bo)).toEqual([]);
});

// With the line down the text waits inside the app. Deleting it there must also take it out of
// what is still to be sent.
test('a message that its writer deletes before the line stands again reaches nobody', async () => {
  const [annApp, boApp] = [await startApp(ann), await startApp(bo)];
  control('chatCut', { user: ann.id, time: 100 });
  const writing = annApp.write(bo, 'better not');
  // The message gets its id when it shows, and deleting needs that id.
  await vi.waitFor(() => expect(annApp.events).toHaveLength(1));
  expect(await annApp.im.deleteMessage(annApp.events[0]?.msgId ?? '')).toBe(true);
  // A later text that does arrive proves that the line stands again and that the deleted one was
  // not merely late.
  await annApp.write(bo, 'hello');
  // The deleted text's promise must settle as well, or the test would hang here.
  await writing;
  await vi.waitFor(() => expect(boApp.texts()).toEqual(['hello']));
  expect(await annApp.history(bo)).toEqual(['hello']);
});

// Closing the app is imitated by taking away its way to connect: its line is cut while new sockets
// do nothing.
test('a message that was on its way when the app closed is sent at the next start', async () => {
  const [annApp, boApp] = [await startApp(ann), await startApp(bo)];
  // An app that is closed opens no more lines.
  let attempts = 0;
  // Never opens and reports nothing, so the first app stays cut off. It only counts how often a
  // line was tried.
  class DeadSocket {
    constructor() {
      attempts += 1;
    }
    close() {}
  }
  vi.stubGlobal('WebSocket', DeadSocket);
  control('chatCut', { user: ann.id });
  // Not awaited, because this app never gets an answer.
  void annApp.write(bo, 'late');
  // One attempt shows that the app noticed the cut and has met the dead socket. Only then may the
  // real one come back for the second app.
  await vi.waitFor(() => expect(attempts).toBe(1));
  vi.stubGlobal('WebSocket', WebSocket);
  expect(boApp.events).toEqual([]);
  // The second start must find the waiting text by itself, as nothing writes it again.
  await startApp(ann, annApp.signature);
  await vi.waitFor(() => expect(boApp.texts()).toEqual(['late']));
});

// 10,000 messages at 100 a page take 100 pages, and an empty one ends the loop.
test('a long chat is read page by page to its beginning', async () => {
  control('chatHistory', { from: ann.id, to: bo.id, count: 10_000 });
  const app = await startApp(ann);
  let page = await app.im.getLocalMessage(bo.id, C2C, 100, null);
  const seen = new Set<string>();
  while (page.length > 0) {
    // A set alone would hide doubled messages, but a page that skipped some would leave its size
    // below 10,000.
    for (const { msgId } of page) seen.add(msgId);
    // The last of a page is its oldest, and the next page goes on before it.
    page = await app.im.getLocalMessage(bo.id, C2C, 100, page.at(-1)?.msgId ?? null);
  }
  expect(seen.size).toBe(10_000);
});

test('a group hears its members and nobody else', async () => {
  const outsider = newPerson();
  // Gives the members directly, so that no group need be created. It holds for any group id.
  vi.spyOn(rules, 'members').mockReturnValue([ann.id, bo.id]);
  const [annApp, boApp, other] = [
    await startApp(ann),
    await startApp(bo),
    await startApp(outsider),
  ];
  // The outsider's try comes first, so that a text that slipped through would show up in bo's list
  // as '?'.
  expect(await other.im.sendMessages('group1', text('?'), GROUP)).toMatchObject({ success: false });
  await annApp.im.sendMessages('group1', text('all'), GROUP);
  await vi.waitFor(() => expect(boApp.texts()).toEqual(['all']));
  expect(boApp.events[0]?.conversation).toMatchObject({ receiverId: 'group1', type: GROUP });
});

// Covers the sizes, the loading with a renewed signature and the refusal of foreign keys.
test('a picture comes in three sizes, to those who see the message', async () => {
  const [annApp, boApp] = [await startApp(ann), await startApp(bo)];
  const { default: jpeg } = await import('jpeg-js');
  const [width, height] = [1600, 800];
  const { data } = jpeg.encode({ width, height, data: Buffer.alloc(width * height * 4, 99) }, 50);
  // Stands in for reading the picked file from the phone, whose path below leads nowhere.
  vi.spyOn(machine, 'filePart').mockResolvedValue(
    new Blob([data as never], { type: 'image/jpeg' }),
  );
  const image = Object.assign(new ElemImage(), { path: '/picked.jpg' });
  expect(await annApp.im.sendMessages(bo.id, [image], C2C)).toMatchObject({ success: true });

  await vi.waitFor(() => expect(boApp.events).toHaveLength(1));
  const [message] = boApp.events as [ZMessage];
  const { imageList } = message.elems[0] as ElemImage;
  expect(imageList.map(({ type }) => type)).toEqual([1, 2, 4]);
  expect(imageList[0]).toMatchObject({ width, height });
  const thumb = await boApp.im.loadImageBase64Data(message.msgId, TIMImageType.Thumb);
  const answer = await fetch(thumb.filePath);
  const small = jpeg.decode(await answer.arrayBuffer());
  // 1600 by 800 becomes 480 by 240, so the shape of two to one is kept.
  expect([small.width, small.height]).toEqual([480, 240]);

  // The key in a file's address comes with a signature. After bo signs in anew, the picture must
  // load through a fresh address.
  control('chatExpire', { user: bo.id });
  await boApp.im.login(bo.id, signatures.issue(bo.id, bo.id));
  const again = await boApp.im.loadImageBase64Data(message.msgId, TIMImageType.Thumb);
  expect((await fetch(again.filePath)).ok).toBe(true);

  const stranger = newPerson();
  const { key } = signatures.check(stranger.id, signatures.issue(stranger.id, 'phone'));
  // One key is genuine but belongs to a person outside the chat, the other is made up. Both must
  // be refused.
  for (const other of [key, 'guess']) {
    const stolen = thumb.filePath.replace(/key=[^&]+/, `key=${other}`);
    expect((await fetch(stolen)).status).toBe(403);
  }
});

// Tells failures that are worth another try from those that are final. A broken connection and 502
// are tried again, 413 is not.
test.each<[what: string, answers: (number | 'broken')[], status: number]>([
  ['breaks once gets through by itself', ['broken'], SendSucc],
  ['meets a failing gateway gets through by itself', [502], SendSucc],
  ['is refused is marked', [413], SendFail],
])('a picture whose upload %s', async (_, answers, status) => {
  const app = await startApp(ann);
  vi.spyOn(machine, 'filePart').mockResolvedValue(new Blob([readFileSync('assets/favicon.png')]));
  const upload = vi.spyOn(globalThis, 'fetch');
  for (const answer of answers) {
    // Each answer is used up by one call. After that the spy lets calls through to the real fetch,
    // so that a second try reaches the sandbox.
    if (answer === 'broken') upload.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    else upload.mockResolvedValueOnce(new Response('', { status: answer }));
  }
  await app.im.sendMessages(bo.id, [Object.assign(new ElemImage(), { path: '/a.jpg' })], C2C);
  upload.mockRestore();
  // A set keeps the order of first appearance. For the retried uploads it also proves that no
  // failure showed in between.
  expect([...new Set(app.events.map((event) => event.status))]).toEqual([Sending, status]);
});

// Writes 30 texts around a change of signature: ten before the refusal, ten after it, five while
// signing in starts and five a moment later. None may fail, get lost or overtake another.
test('texts that meet an old signature wait for the new one and keep their order', async () => {
  const [annApp, boApp] = [await startApp(ann), await startApp(bo)];
  const words = Array.from({ length: 30 }, (_, at) => String(at));
  const write = (some: string[]) => some.map((word) => annApp.write(bo, word));
  const renew = () => annApp.im.login(ann.id, signatures.issue(ann.id, ann.id));
  control('chatExpire', { user: ann.id });
  // The line must be cut as well, so that the app signs in again and meets the expired signature.
  control('chatCut', { user: ann.id });
  // Some before the old signature is refused, some afterwards, some while the new one is tried.
  const early = write(words.slice(0, 10));
  // The app reports the refused signature once, although ten texts are waiting.
  await vi.waitFor(() => expect(annApp.refusals).toHaveLength(1));
  const tooEarly = vi.fn();
  // Is called as soon as any of the early texts settles, whether sent or failed.
  void Promise.race(early).then(tooEarly);
  // Trying the expired signature again must fail for the caller and still leave the waiting texts
  // alone.
  await expect(annApp.im.login(ann.id, annApp.signature)).rejects.toMatchObject({ code: 70001 });
  expect(tooEarly).not.toHaveBeenCalled();
  write(words.slice(10, 20));
  // Not awaited yet, so that the next texts fall into the time of signing in.
  const signingIn = renew();
  write(words.slice(20, 25));
  // Lets pending promise steps run once, so that the last five meet a later state than the five
  // before.
  await Promise.resolve();
  write(words.slice(25));
  await signingIn;
  for (const result of await Promise.all(early)) expect(result).toMatchObject({ success: true });
  await vi.waitFor(() => expect(boApp.texts()).toEqual(words));
  // A page of 50 has room for doubles, so 30 means that each was stored once.
  expect(await annApp.im.getLocalMessage(bo.id, C2C, 50, null)).toHaveLength(30);
});

// Code 70001 stands for a signature that does not hold, 6208 for one that a newer sign-in
// elsewhere has replaced.
test('signing in fails with the codes that the app knows', async () => {
  const signIn = async (signature: string) => {
    // These apps never get signed in, so they are not put on the list of those to sign out.
    const im = startStandIn({ savePicture: async () => false, onWake: () => {} });
    await im.init(1);
    return im.login(ann.id, signature);
  };
  await expect(signIn('forged')).rejects.toMatchObject({ code: 70001 });
  const old = signatures.issue(ann.id, 'old phone');
  // Issuing for another phone is what makes the old signature invalid; no app has to sign in with
  // it.
  signatures.issue(ann.id, 'new phone');
  await expect(signIn(old)).rejects.toMatchObject({ code: 6208 });
});

// Each case prepares a new person, so that no relation carries over from the one before.
test('a friend request through the chat module follows the rules of the backend', async () => {
  const { im } = await startApp(ann);
  const { TIM_FRIEND_ALLOW_ANY, TIM_FRIEND_DENY_ANY } = TIMDefines.FriendAllowTypeServer;
  // In order: the other accepts anybody, is on ann's blacklist, accepts nobody, is a friend
  // already, has ann on theirs, or must be asked first.
  const cases: [prepare: (other: Person) => unknown, status: number][] = [
    [({ profile }) => Object.assign(profile, { allow_type: TIM_FRIEND_ALLOW_ANY }), 0],
    [({ id }) => blacklists.add(ann.id, id), 30515],
    [({ profile }) => Object.assign(profile, { allow_type: TIM_FRIEND_DENY_ANY }), 30516],
    [({ id }) => relations.befriend(ann.id, id), 30520],
    [({ id }) => blacklists.add(id, ann.id), 30525],
    [() => {}, 30539],
  ];
  for (const [prepare, status] of cases) {
    const other = newPerson();
    prepare(other);
    expect(await im.addFriend(other.id, '你好')).toEqual({ identifier: other.id, status });
    // Only 0, a friend at once, and 30520, a friend before, may leave the two as friends.
    expect(relations.areFriends(ann.id, other.id)).toBe([0, 30520].includes(status));
  }
  // Oneself and an unknown person are errors of the call, not a status in its answer.
  for (const id of [ann.id, 'nobody']) {
    await expect(im.addFriend(id, '')).rejects.toMatchObject({ code: 6011 });
  }

  const asked = newPerson();
  // Two requests at the same time must leave a single message in the box of the one who is asked.
  await Promise.all([im.addFriend(asked.id, '是我'), im.addFriend(asked.id, '是我')]);
  expect(messageBox.of(asked.id)).toHaveLength(1);
});

// Met is known to ann without being a friend, so the list must leave them out while the profile
// call still finds them.
test('the chat module lists friends alone, and tells of others what anybody may see', async () => {
  const met = newPerson();
  relations.meet(ann.id, met.id, TIMDefines.FRIEND_ORIGIN.meet);
  Object.assign(met.profile, { nick_name: '路人', location: '上海' });
  Object.assign(relations.find(ann.id, bo.id) ?? {}, { remark: '同桌' });
  const [{ im }, metApp] = [await startApp(ann), await startApp(met)];
  // Birthday and place are both filled in, so that their empty values below show that they are
  // withheld.
  await metApp.im.modifyProfile({ birthday: 19900307 });

  expect(await im.getFriendList()).toMatchObject([{ identifier: bo.id, remark: '同桌' }]);
  // The unknown id is left out of the answer without an error.
  expect(await im.getUsersProfile(['nobody', met.id])).toMatchObject([
    { identifier: met.id, nickName: '路人', location: '', birthday: 0 },
  ]);
  // The remark is ann's own name for bo, so somebody else must not get it.
  expect(await metApp.im.getUsersProfile([bo.id])).toMatchObject([{ remark: '' }]);
});

// Ann creates the group and thereby runs it, bo is a plain member, and the outsider may not even
// name themselves.
test('a name card is changed by its member or by who runs the group', async () => {
  const outsider = newPerson();
  const group = groups.create(TIMDefines.GroupType.PUBLIC, ann.id, {}, [bo.id]);
  const cases: [by: Person, of: Person, isAllowed: boolean][] = [
    [bo, bo, true],
    [ann, bo, true],
    [bo, ann, false],
    [outsider, bo, false],
    [outsider, outsider, false],
  ];
  for (const [by, of, isAllowed] of cases) {
    // A new name for each case, so that a match cannot stem from an earlier one.
    const name = randomUUID();
    const { im } = await startApp(by);
    const isDone = await im.modifyMemberNameCard(group.imId, of.id, name).then(
      () => true,
      () => false,
    );
    // The answer and the stored name must agree: a refusal that changed the name anyway would fail
    // here.
    expect([isDone, group.members.get(of.id)?.nameCard === name]).toEqual([isAllowed, isAllowed]);
  }
});
