/*
 * Runs submitOnce against a plain array of screen keys that plays the navigator's stack. Popping
 * shortens that array, so a test reads from it which screens a submission has closed. Toasts are
 * caught as events and callbacks leave their names in a string, which shows what the user and the
 * caller have heard. The balance call is mocked, because a failed submission starts reading again
 * and the tests expect it to ask the server that way.
 */
import type { NavigationState } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { AppEvents, EventNames, FeedbackEvents, toast } from '@/core/events';
import { CallFailure } from '@/core/HttpClient';
import { onBackKey } from '@/core/layers';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceMyAccount } from '@/service/ServiceMyAccount';
import { cancelled, type Outcome, refused, submitOnce, succeeding } from './submitOnce';

const probe = vi.spyOn(ServiceMyAccount.prototype, 'callGetBalanceAccount');
probe.mockResolvedValue({ success: true } as never);

const saved = { success: true };

/** Stands in for the navigator. */
function openScreens(...keys: string[]): string[] {
  // Built anew at each call, so that it shows what a pop or the test itself has done to the keys
  // since.
  const state = () => ({
    key: 'stack',
    index: keys.length - 1,
    routes: keys.map((key) => ({ key })),
  });
  NavigationService.navigation = {
    getRootState: () => state() as NavigationState,
    // Cuts the array in place, which the test holds too: a count of 2 turns four keys into the
    // first two.
    dispatch: ({ payload }) => keys.splice(-(payload as { count: number }).count),
  };
  return keys;
}

test('a form that is sent twice goes out once, and closes its screens', async () => {
  const screens = openScreens('home', 'chat', 'settings', 'name');
  const send = vi.fn(async () => saved);
  // The second call starts while the first still waits, finds the place busy and answers undefined
  // without sending.
  await Promise.all([submitOnce(send, { back: 2 }), submitOnce(send, { back: 2 })]);
  expect(send).toHaveBeenCalledOnce();
  expect(screens).toEqual(['home', 'chat']);
});

test('whoever has left the form meanwhile loses no further screen', async () => {
  const screens = openScreens('home', 'chat', 'settings', 'name');
  const leave = async (...next: string[]) => {
    // Takes the form off the top while its submission is running, and puts the next screens, if
    // any, in its place.
    screens.splice(-1, 1, ...next);
    return saved;
  };
  await submitOnce(() => leave('profile'), { back: 2 });
  expect(screens).toEqual(['home', 'chat', 'settings', 'profile']);
  // The submission began on settings and profile. Only settings is left of these, so one screen
  // closes and not two.
  await submitOnce(() => leave(), { back: 2 });
  expect(screens).toEqual(['home', 'chat']);
});

const general = '操作失败，请稍后重试';
const answering = (outcome: unknown) => async () => outcome as Outcome;
/**
 * Tells the user first and then rejects with `isTold`, so a second toast from submitOnce would
 * show up in the list.
 */
const thrown = (code: number, code_message: string) => () => {
  toast(code_message);
  return succeeding(
    Promise.reject(new CallFailure({ success: false, code, code_message, time: '', isTold: true })),
  );
};

// Each row gives the submission, the toasts it must lead to and the callback that must hear of it,
// where an empty name stands for none.
test.each([
  ['a forgotten reply', answering(undefined), [general], 'unknown'],
  ['an exception', () => Promise.reject(new Error('broken')), [general], 'unknown'],
  ["another program's refusal", answering({ errCode: -1 }), [general], 'refused'],
  ['a refusal without words', answering({ success: false, code: 1 }), [general], 'refused'],
  ["the app's own refusal", answering(refused('余额不足')), ['余额不足'], 'refused'],
  ["an older client's refusal", thrown(1, '余额不足'), ['余额不足'], 'refused'],
  ["an older client's time-out", thrown(-1, '没有回音'), ['没有回音'], 'unknown'],
  ['a time-out', answering({ success: false, code: -1 }), [general], 'unknown'],
  ['an ended session', answering({ success: false, code: 2 }), [], 'refused'],
  ['calling off', answering(cancelled), [], ''],
])('%s is no success, and is told once', async (_, submit, told, kind) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const screens = openScreens('home', 'form');
  const toasts: string[] = [];
  const listener = AppEvents.addListener(FeedbackEvents.eventCommonError, (text) =>
    toasts.push(text),
  );
  let heard = '';
  // Appends and does not assign, so that a second callback would spoil the comparison.
  const hear = (what: string) => () => {
    heard += what;
  };
  const reply = await submitOnce(submit, {
    onSuccess: hear('success'),
    onRefused: hear('refused'),
    onUnknown: hear('unknown'),
    back: 1,
  });
  listener.remove();
  expect([reply, toasts, heard, screens.length]).toEqual([undefined, told, kind, 2]);
});

test('a refusal shows the reason and the own words of its screen', async () => {
  const told: string[] = [];
  // Both events write into one list, which therefore also proves the order: the server's reason
  // first, the screen's words after it.
  const listeners = [FeedbackEvents.eventCommonError, FeedbackEvents.eventCommonSuccess].map(
    (name) => AppEvents.addListener(name, (text) => told.push(text)),
  );
  await submitOnce(answering(refused('库存不能为0')), { failure: '修改失败' });
  await submitOnce(answering({ success: false, code: 1 }), { failure: '修改失败' });
  for (const listener of listeners) listener.remove();
  expect(told).toEqual(['库存不能为0', '修改失败', '修改失败']);
});

test('what is shown is read again once the server answers again, and not before', async () => {
  // Each probe takes one answer away. None left when the event arrives means that it waited for
  // the second, and did not come after the failed first.
  const answers = [{ code: -1 }, { code: 0 }];
  probe.mockReset().mockImplementation(async () => answers.shift() as never);
  const left = await new Promise((resolve) => {
    const listener = AppEvents.addListener(EventNames.serverAnswersAgain, () => {
      listener.remove();
      resolve(answers.length);
    });
    void submitOnce(answering({ success: false, code: -1, isTold: true }));
  });
  expect(left).toBe(0);
});

test('a sheet, a further screen and a step each send inside a submission', async () => {
  const screens = openScreens('home', 'order');
  const send = vi.fn(async () => saved);
  await submitOnce(async () => {
    // An open sheet raises the layer count, so the inner pair has a place of its own and sends
    // once. The cashier's new key makes the next place. The last call is back on the place that
    // the outer submission holds, and gets through only as a step: three in all.
    const sheet = onBackKey(() => {});
    await Promise.all([submitOnce(send), submitOnce(send)]);
    sheet.remove();
    screens.push('cashier');
    await submitOnce(send, { back: 1 });
    return (await submitOnce(send, { isStep: true })) ?? cancelled;
  });
  expect(send).toHaveBeenCalledTimes(3);
});

test("an opener's callback that fails takes nothing from the success", async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const screens = openScreens('home', 'form');
  // The rejection is caught and logged within the submission, so the reply still comes back and
  // the screen still closes.
  const onSuccess = () => Promise.reject(new Error('the opener is gone'));
  const reply = await submitOnce(() => succeeding(Promise.resolve('id')), { onSuccess, back: 1 });
  expect([reply?.data, screens]).toEqual(['id', ['home']]);
});
