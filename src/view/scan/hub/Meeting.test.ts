/*
 * Runs the cards of meetingAt through PagedRows against the sandbox, with only the device's place
 * mocked. meetingWith prepares a code that others have scanned before the user, and loads the
 * first card. The tests then load more, reload or let somebody arrive, and compare the nicknames
 * in row order or the stored scans.
 */
import { randomUUID } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { AppEvents, FeedbackEvents } from '@/core/events';
import { PagedRows } from '@/widget/list/PagedRows';
import { as, withSandbox } from '../../../../sandbox/testing';
import { people } from '../../../../sandbox/world/people';
import { addScan, scans } from '../../../../sandbox/world/scans';
import { meetingAt } from './Meeting';

/**
 * Hoisted, because vi.mock is lifted above ordinary constants. The object is shared, so assigning
 * a new location moves the user from then on.
 */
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
  // The newest comes first on the strip. For 3 the arrivals are "3", "2", "1"; reversed, others[0]
  // is "1", the first card.
  const others = Array.from({ length: count }, (_, at) => arrive(`${count - at}`)).reverse();
  const cards = new PagedRows(meetingAt(code, 0, () => true).cards);
  const me = people.settle({ nickname: '我' });
  await as(me, cards.reload);
  const more = async (times: number) => {
    for (let done = 0; done < times; done++) await cards.loadMore();
  };
  const names = () => cards.held.rows.map(({ card }) => card.nick_name).join(' ');
  return { me, code, cards, others, arrive, more, names };
}

test('everybody comes once, whoever arrives meanwhile and however often the end is told', async () => {
  const { cards, arrive, more, names } = await meetingWith(12);
  await Promise.all([more(1), more(1)]);
  expect(names()).toBe('1 2');
  arrive('新来的');
  // Ten are left for twelve calls: the surplus ones must add nothing, and the newcomer waits for a
  // reload.
  await more(12);
  expect(names()).toBe('1 2 3 4 5 6 7 8 9 10 11 12');

  await cards.reload();
  expect(names()).toBe('新来的 1 2 3 4 5 6 7 8 9 10 11 12');
});

test('the footprint stays where and when the code was scanned, until it is scanned again', async () => {
  const { me, code, cards } = await meetingWith(1);
  const { time } = scans.of(me.id)[0] ?? {};
  place.location = { latitude: 30, longitude: 120 };
  await cards.reload();
  expect(scans.of(me.id)).toMatchObject([{ time, place: { latitude: 31 } }]);

  // A new meetingAt has kept no place, so this counts as another scan.
  await new PagedRows(meetingAt(code, 0, () => true).cards).reload();
  expect(scans.of(me.id)).toMatchObject([{ place: { latitude: 30 } }]);
  expect(scans.of(me.id)[0]?.time).not.toBe(time);
});

test('a reading that another has overtaken asks for nobody', async () => {
  const { me, code } = await meetingWith(1);
  const cards = new PagedRows(meetingAt(code, 0, () => true).cards);
  const told = vi.fn();
  AppEvents.addListener(FeedbackEvents.eventCommonError, told);
  await as(me, () => Promise.all([cards.reload(), cards.reload()]));
  expect(told).not.toHaveBeenCalled();
});

test('somebody who has hidden since is passed over', async () => {
  const { others, more, names } = await meetingWith(3);
  Object.assign(others[1] ?? {}, { isHidden: true });
  await more(1);
  expect(names()).toBe('1 3');
});

test('who is alone sees their own card, and after it whoever comes later', async () => {
  // With no ids, the search for the own card gives -1 + 1 = 0, which is already the end, so the
  // next page is asked for with skip 1.
  const { arrive, more, names } = await meetingWith(0);
  arrive('新来的');
  await more(1);
  expect(names()).toBe('我 新来的');
});
