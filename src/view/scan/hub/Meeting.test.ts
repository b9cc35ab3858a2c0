import { randomUUID } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { as, withSandbox } from '../../../../sandbox/testing';
import { people } from '../../../../sandbox/world/people';
import { addScan } from '../../../../sandbox/world/scans';
import { Meeting } from './Meeting';

vi.mock('@/platform/StateService', () => {
  const place = { hasInit: true, location: { latitude: 31, longitude: 121 }, detailAddress: {} };
  return { StateService: { getLocationData: async () => place } };
});

withSandbox();

async function meetingWith(count: number) {
  const code = randomUUID();
  const arrive = (nickname: string) => addScan({ person: people.settle({ nickname }).id, code });
  const others = Array.from({ length: count }, (_, at) => arrive(`${count - at}`)).reverse();
  const meeting = new Meeting(code, 0, () => true);
  await as(people.settle({ nickname: '我' }), meeting.getMeetList);
  const more = async (times: number) => {
    for (let done = 0; done < times; done++) await meeting.loadMoreMeetPersonInfo();
  };
  const names = () => meeting.held.cards?.map(({ nick_name }) => nick_name).join(' ');
  return { meeting, others, arrive, more, names };
}

test('everybody comes once, whoever arrives meanwhile and however often the end is told', async () => {
  const { meeting, arrive, more, names } = await meetingWith(12);
  await Promise.all([more(1), more(1)]);
  expect(names()).toBe('1 2');
  arrive('新来的');
  await more(12);
  expect(names()).toBe('1 2 3 4 5 6 7 8 9 10 11 12');

  await meeting.getMeetList();
  await more(1);
  expect(names()).toBe('新来的 1');
});

test('somebody who has hidden since is passed over', async () => {
  const { others, more, names } = await meetingWith(3);
  Object.assign(others[1] ?? {}, { isHidden: true });
  await more(1);
  expect(names()).toBe('1 3');
});

test('who is alone sees their own card, and after it whoever comes later', async () => {
  const { meeting, arrive, more, names } = await meetingWith(0);
  expect(meeting.held.isSelf).toBe(true);
  arrive('新来的');
  await more(1);
  expect(names()).toBe('我 新来的');
});
