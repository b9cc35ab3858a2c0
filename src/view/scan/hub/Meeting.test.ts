import { randomUUID } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { PagedRows } from '@/widget/list/PagedRows';
import { as, withSandbox } from '../../../../sandbox/testing';
import { people } from '../../../../sandbox/world/people';
import { addScan, scans } from '../../../../sandbox/world/scans';
import { meetingAt } from './Meeting';

const place = vi.hoisted(() => ({
  hasInit: true,
  location: { latitude: 31, longitude: 121 },
  detailAddress: {},
}));
vi.mock('@/platform/StateService', () => ({
  StateService: { getLocationData: async () => place },
}));

withSandbox();

async function meetingWith(count: number) {
  const code = randomUUID();
  const arrive = (nickname: string) => addScan({ person: people.settle({ nickname }).id, code });
  const others = Array.from({ length: count }, (_, at) => arrive(`${count - at}`)).reverse();
  const cards = new PagedRows(meetingAt(code, 0, () => true).cards);
  const me = people.settle({ nickname: '我' });
  await as(me, cards.reload);
  const more = async (times: number) => {
    for (let done = 0; done < times; done++) await cards.loadMore();
  };
  const names = () => cards.held.rows.map(({ card }) => card.nick_name).join(' ');
  return { me, cards, others, arrive, more, names };
}

test('everybody comes once, whoever arrives meanwhile and however often the end is told', async () => {
  const { cards, arrive, more, names } = await meetingWith(12);
  await Promise.all([more(1), more(1)]);
  expect(names()).toBe('1 2');
  arrive('新来的');
  await more(12);
  expect(names()).toBe('1 2 3 4 5 6 7 8 9 10 11 12');

  await cards.reload();
  expect(names()).toBe('新来的 1 2 3 4 5 6 7 8 9 10 11 12');
});

test('the footprint stays where the code was scanned, wherever its page is read again', async () => {
  const { me, cards } = await meetingWith(1);
  place.location = { latitude: 30, longitude: 120 };
  await cards.reload();
  expect(scans.of(me.id)[0]?.place.latitude).toBe(31);
});

test('somebody who has hidden since is passed over', async () => {
  const { others, more, names } = await meetingWith(3);
  Object.assign(others[1] ?? {}, { isHidden: true });
  await more(1);
  expect(names()).toBe('1 3');
});

test('who is alone sees their own card, and after it whoever comes later', async () => {
  const { arrive, more, names } = await meetingWith(0);
  arrive('新来的');
  await more(1);
  expect(names()).toBe('我 新来的');
});
