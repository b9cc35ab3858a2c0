import { expect, test } from 'vitest';
import { AppEvents, announce, EventNames, FeedbackEvents, withLoading } from './events';

test('the screen stays covered until the last of several actions has ended', async () => {
  let isCovered = false;
  AppEvents.addListener(FeedbackEvents.SHOWLOADING, (show: boolean) => {
    isCovered = show;
  });
  let save = () => {};
  const saving = new Promise<void>((done) => {
    save = done;
  });
  const saved = withLoading(() => saving);
  await expect(withLoading(() => Promise.reject(new Error('offline')))).rejects.toThrow('offline');
  expect(isCovered).toBe(true);
  save();
  await saved;
  expect(isCovered).toBe(false);
});

test('an event is heard with its payload; another name or payload does not compile', () => {
  const counts: number[] = [];
  const listener = AppEvents.addListener(EventNames.sendUnreadMessages, (n) => counts.push(n));
  AppEvents.emit(EventNames.sendUnreadMessages, 3);
  announce({ event: EventNames.sendUnreadMessages, payload: 4 });
  announce({});
  listener.remove();
  expect(counts).toEqual([3, 4]);

  // @ts-expect-error: the key, where the text is meant
  AppEvents.emit('orderRefresh', {});
  // @ts-expect-error: a text for a count
  AppEvents.emit(EventNames.sendUnreadMessages, '3');
  // @ts-expect-error: the payload is missing
  announce({ event: EventNames.claimListRefresh });
  // @ts-expect-error: the payload of another event
  announce({ event: EventNames.claimListRefresh, payload: '' });
  // @ts-expect-error: the listener expects something else
  AppEvents.addListener(EventNames.claimListRefresh, (_plate: string) => {}).remove();
});
