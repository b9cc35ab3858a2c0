import { expect, test } from 'vitest';
import { AppEvents, FeedbackEvents, withLoading } from './events';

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
