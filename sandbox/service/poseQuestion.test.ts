/*
 * Tests the question service, and the neighbours that share its data, through the same client
 * classes the app calls. Each test starts with two new persons and a new code, puts some records
 * straight into the world and then acts through the services. The function as runs a call for one
 * person and leaves that person signed in, so a later call without it still belongs to the last
 * one named. The order of calls therefore matters in the longer tests.
 */
import { randomUUID } from 'node:crypto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FriendSourceType, QuestionType } from '@/core/enumerations';
import { RandomChoseType, ServiceLottery } from '@/service/ServiceLottery';
import { ServiceMarketAdvertLottery } from '@/service/ServiceMarketAdvertLottery';
import { ServiceMessageBoard } from '@/service/ServiceMessageBoard';
import { ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { ServiceUserGroupActivity } from '@/service/ServiceUserGroupActivity';
import { ServiceUserRecordScanHistory } from '@/service/ServiceUserRecordScanHistory';
import { as, withSandbox } from '../testing';
import { activities } from '../world/activities';
import { cards } from '../world/cards';
import { thingOf } from '../world/codeKinds';
import { crystalBalls } from '../world/crystalBalls';
import { type Person, people } from '../world/people';
import { questions } from '../world/questions';
import { addScan } from '../world/scans';
import { personBehind } from '../world/strangers';

const service = new ServicePoseQuestion();
const page = { page_size: 10 };

withSandbox();

let ann: Person;
let bo: Person;
let code: string;
// A random code gives each test a thing of its own, so threads and scans of other tests do not get
// into its counts.
beforeEach(() => {
  ann = people.settle({ nickname: '安然' });
  bo = people.settle({ nickname: '小波' });
  code = randomUUID();
});
// One test sets the clock; without this its date would remain for the tests after it.
afterEach(() => void vi.useRealTimers());

/**
 * Puts a thread by Ann directly into the world, past the checks of the service. Fields in more
 * replace the defaults.
 */
const ask = (more = {}) =>
  questions.add({ objectId: thingOf(code).id, type: 0, authorId: ann.id, text: '酸吗', ...more });

test('only its author takes something away', async () => {
  const thread = ask();
  const answer = questions.addUnder(thread, { authorId: ann.id, text: '不酸' });
  const reply = questions.addUnder(answer, { authorId: ann.id, text: '真的' });
  const days = { start_time: '2030-01-01', end_time: '2030-01-01' };
  const facts = { title: '散步', activity_address: '石桥', person_num_limit: 2, ...days };
  const group_activity_id = activities.add(ann.id, thingOf(code), facts);
  const scan_record_id = addScan({ person: ann.id, code }).id;
  // The order runs from the innermost post outwards, so each one still stands when its turn comes.
  for (const remove of [
    () => service.callDeleteClosely({ closely_id: reply.id }),
    () => service.callDeleteAnswer({ answer_id: answer.id }),
    () => service.callDeleteQuestion({ question_id: thread.id }),
    () => new ServiceUserGroupActivity().callDeleteUserGroupActivity({ group_activity_id }),
    () => new ServiceUserRecordScanHistory().callDeleteById({ scan_record_id }),
  ]) {
    // Bo tries first, while the record is still there. Ann's success right after shows that he was
    // refused for who he is, not because the record was missing.
    expect((await as(bo, remove)).success).toBe(false);
    expect((await as(ann, remove)).success).toBe(true);
  }
});

test('a person has one vote, and the answer with the most is the best', async () => {
  const thread = ask();
  const liked = questions.addUnder(thread, { authorId: bo.id, text: '不酸' });
  // A second answer without votes, so that choosing the best one has something to choose between.
  questions.addUnder(thread, { authorId: bo.id, text: '不知道' });
  const vote = () => service.callPutOrCancelQuestionOrAnswerUseful({ answer_id: liked.id });
  // Voting twice has to leave votes_number at 1, since the request does not ask to cancel.
  await as(ann, vote);
  await as(ann, vote);
  // Still runs as Ann, which is why is_useful is expected to be true.
  const { data } = await service.callGetPoseQuestion({
    common_object_id: thread.objectId,
    ...page,
  });
  expect(data).toMatchObject([
    {
      answer_count: 2,
      most_vote_number_ask_answer: { id: liked.id, votes_number: 1, is_useful: true },
    },
  ]);
});

test.each([
  ['no thing', { put_question: '酸吗', common_object_id: '' }],
  ['no words', { put_question: ' ' }],
  ['a picture of nobody', { put_question: '酸吗', upload_images_ids: ['x'] }],
])('a question with %s is refused', async (_, fields) => {
  // The fields of a row come last, so the first row can replace the valid object id with an empty
  // one.
  const request = { common_object_id: thingOf(code).id, ...fields };
  expect((await as(ann, () => service.callPutQuestion(request))).success).toBe(false);
});

test('nobody writes a market comment without an order', async () => {
  const request = { put_question: '好', question_type: QuestionType.market };
  // Compares the message and not just the failure, so that a refusal for another reason does not
  // pass the test.
  expect((await as(ann, () => service.callPutQuestion(request))).code_message).toBe(
    '购买后才能评价',
  );
});

test('nothing gives away who wrote anonymously', async () => {
  const thread = ask({ isAnonymous: true });
  // The thread's id must not lead to its author by way of the stranger lookup either.
  expect(() => personBehind(FriendSourceType.Comment, thread.id, bo)).toThrow();
  const message = { put_question: '晚安', question_type: QuestionType.message };
  await as(ann, () => service.callPutQuestion(message));
  // Drawing the message makes Bo its finder, which lets him answer and read it.
  const drawn = await as(bo, () => service.callGetNotReadNewestByType({}));
  const { id } = drawn.data.main_comment;
  // Bo is still signed in, so this is his answer to Ann's message.
  await service.callInsertQuestionAnswerClosely({ answer_id: id, content: '你也是' });
  const [own] = (await as(ann, () => service.callGetMineMessage(page))).data;
  // For a message this field carries the id of the response being answered, not the id of a user.
  const reply_for_user_id = own?.owner_comment_data.recent_response.id;
  await service.callInsertQuestionAnswerClosely({
    answer_id: id,
    reply_for_user_id,
    content: '谢谢',
  });

  const seen = await as(bo, () =>
    Promise.all([
      service.callGetMineMessage(page),
      service.callGetMineMessageDetail({ question_id: id, ...page }),
      new ServiceMessageBoard().callGetMineMessageDetail({ id, ...page }),
      service.callGetPoseQuestion({ common_object_id: thread.objectId, ...page }),
    ]),
  );
  const text = JSON.stringify([drawn, seen]);
  // Three of the four reads contain Ann's last words: the list and both details. The count shows
  // that the next check does not pass merely because the results are empty.
  expect(text.match(/谢谢/g)).toHaveLength(3);
  expect(text).not.toMatch(new RegExp(`${ann.id}|安然`));

  const stranger = people.settle({ nickname: '路人' });
  const read = () => service.callGetMineMessageDetail({ question_id: id, ...page });
  // Someone who neither wrote nor found the message cannot open it, even with its id.
  expect((await as(stranger, read)).success).toBe(false);
});

test('a ball gives its prize once, however often it is asked for', async () => {
  const draw = () => new ServiceLottery().callRandomActivity({ code, number: 0 });
  const prize = () => new ServiceMarketAdvertLottery().callGetAdvertActivityPrize();
  // Before a draw there is no prize to fetch.
  expect((await as(ann, prize)).success).toBe(false);
  expect((await draw()).data).toBe(RandomChoseType.RandomChoseType_Award);
  expect((await draw()).success).toBe(false);
  // Fetching twice must name the same prize, and the single card below shows that the second fetch
  // added nothing.
  expect((await prize()).data.name).toBe((await prize()).data.name);
  expect(cards.of(ann.id)).toHaveLength(1);
});

test('the last chance of a day comes at eleven, and new ones the day after', () => {
  // Each draw uses a new code, so only the hour and the earlier draws of the day can make a
  // difference. Month 0 is January.
  const drawAt = (day: number, hour: number) => {
    vi.setSystemTime(new Date(2030, 0, day, hour));
    return crystalBalls.draw(ann.id, thingOf(randomUUID()), 3);
  };
  const hours = [9, 9, 9, 9, 9, 10, 11, 12];
  // The five draws at nine and the one at eleven return 0; those at ten and twelve do not. On the
  // next day the first draw returns 0 again.
  expect(hours.map((hour) => drawAt(1, hour))).toEqual([0, 0, 0, 0, 0, 5, 0, 4]);
  expect(drawAt(2, 9)).toBe(0);
});
