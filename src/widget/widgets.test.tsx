// @vitest-environment happy-dom

import { act, type ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { toast, withLoading } from '@/core/events';
import { ask } from './dialog/ask';
import { DialogHost } from './dialog/DialogHost';
import { ErrorToast } from './feedback/ErrorToast';
import { LoadingOverlay } from './feedback/LoadingOverlay';
import { FeedbackLayer } from './feedback/OnTop';
import { CheckBox } from './form/CheckBox';
import { DateChooser } from './form/DateChooser';
import { FormRow } from './form/FormRow';
import { SuggestionRow } from './form/SuggestionRow';
import { VerifyCodeInput } from './form/VerifyCodeInput';
import { Pager } from './Pager';

let root: Root;

beforeEach(() => {
  // React looks for this global before it accepts `act`, and warns without it.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  // Time stands still until `wait` moves it, and `Date` moves along with the timers.
  vi.useFakeTimers();
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(() => {
  // Unmounting comes first, so that the components clear their timers while the fake clock that
  // made them is still in place.
  act(() => root.unmount());
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const draw = (element: ReactNode) => act(() => root.render(element));
const text = () => document.body.textContent;
/**
 * The async form lets promise callbacks run between the timers, and `act` then flushes what they
 * render.
 */
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

function type(typed: string) {
  const input = document.querySelector('input') as HTMLInputElement;
  // React puts its own `value` setter on the element to remember the last text. Assigning through
  // that would make the event look like no change, so the prototype's setter is called instead.
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set;
  act(() => {
    setValue?.call(input, typed);
    input.dispatchEvent(new Event('input', { bubbles: true }));
  });
  return input;
}

function press(what: string) {
  const all = [...document.querySelectorAll<HTMLElement>('body *')];
  // Parents come before their children in document order, so the last match is the innermost
  // element, and its click bubbles up to whatever handles it.
  const found = all.findLast((one) =>
    [one.textContent, one.getAttribute('aria-label')].includes(what),
  );
  if (!found) throw new Error(`nothing reads ${what}`);
  act(() => found.click());
}

test('a newer message replaces the shown one and stays for its own two seconds', async () => {
  draw(
    <>
      <ErrorToast />
      <FeedbackLayer />
    </>,
  );
  act(() => toast('密码错误'));
  await wait(1500);
  act(() => toast('请输入手机号'));
  expect(text()).toBe('请输入手机号');
  // An empty message neither clears the shown one nor restarts its time: the second toast came at
  // 1500 ms and goes at 3500 ms, not at the 2000 ms of the first.
  act(() => toast(''));
  await wait(1999);
  expect(text()).toBe('请输入手机号');
  await wait(1);
  expect(text()).toBe('');
});

test('a question asked during a wait lies over the overlay, and under that of its own call', async () => {
  draw(
    <>
      <LoadingOverlay />
      <FeedbackLayer />
      <DialogHost />
    </>,
  );
  // True only when the waiting sign is drawn inside the dialog, not merely somewhere on the page.
  const isCovered = () => !!document.querySelector('[aria-modal] [role=status]');
  // Holds the function that ends each running call. `pop` ends the newest first, so the call from
  // before the question goes on after the second is over.
  const ends: (() => void)[] = [];
  const call = () => void withLoading(() => new Promise<void>((end) => ends.push(end)));
  act(call);
  act(() => void ask('确定支付?'));
  expect(text()).toContain('数据请求中...');
  expect(isCovered()).toBe(false);
  act(call);
  expect(isCovered()).toBe(true);
  await act(async () => ends.pop()?.());
  expect(isCovered()).toBe(false);
  await act(async () => ends.pop()?.());
  await wait(300);
  expect(text()).not.toContain('数据请求中...');
});

test('the code button counts down after an accepted press only', async () => {
  // Answering false refuses the press, and the label has to stay as it was.
  const onPress = vi.fn(() => false);
  draw(<VerifyCodeInput onPress={onPress} onChangeText={() => {}} />);
  press('获取验证码');
  expect(text()).toBe('获取验证码');

  onPress.mockReturnValue(true);
  press('获取验证码');
  expect(text()).toBe('60秒后重新获取');
  await wait(59_000);
  press('1秒后重新获取');
  // The two calls are the refused press and the accepted one. The press at one second left added
  // none.
  expect(onPress).toHaveBeenCalledTimes(2);
  await wait(1000);
  press('重新获取');
  expect(text()).toBe('60秒后重新获取');
});

test('a check box shows what its owner says, and only asks for a change', () => {
  const onValueChange = vi.fn();
  const isTicked = () => document.querySelector('[role=checkbox]')?.getAttribute('aria-checked');
  draw(<CheckBox isChoice={false} onValueChange={onValueChange} />);
  press('选择');
  expect(onValueChange).toHaveBeenLastCalledWith(true);
  // The mock passes no new `isChoice` back, so the box must still show the old state.
  expect(isTicked()).toBe('false');
  draw(<CheckBox isChoice canNotClicked onValueChange={onValueChange} />);
  expect(isTicked()).toBe('true');
  press('选择');
  expect(onValueChange).toHaveBeenCalledTimes(1);
});

test.each([
  { button: '确定', answer: true },
  { button: '取消', answer: false },
])('$button closes the dialog and answers $answer', async ({ button, answer }) => {
  draw(<DialogHost />);
  const answered = vi.fn();
  act(() => void ask('确定删除?').then(answered));
  press(button);
  await wait(200);
  expect(answered).toHaveBeenCalledWith(answer);
  expect(text()).toBe('');
});

// In the first row the space and the letter drop out and the full-width zeros become plain ones,
// which leaves 13800139, cut after seven digits to 1380013. The second row has a numeric keyboard
// but no `isDigits`, so its letters stay.
test.each([
  [{ isDigits: true, maxLength: 7 }, '138 a００139', '1380013'],
  [{ keyboardType: 'numeric' }, 'SF123', 'SF123'],
] as const)('a field refuses by its rule, not by its keyboard: %o', (props, typed, taken) => {
  const onChangeText = vi.fn();
  draw(<FormRow {...props} onChangeText={onChangeText} />);
  const input = type(typed);
  expect(onChangeText).toHaveBeenLastCalledWith(taken);
  expect(input.value).toBe(taken);
});

test('a day is chosen when it is confirmed, and exists in its month', async () => {
  const onDateChange = vi.fn();
  const bounds = { minDate: new Date(2024, 0, 1), maxDate: new Date(2024, 5, 15) };
  draw(
    <>
      <DateChooser {...bounds} date={new Date(2024, 0, 31)} onDateChange={onDateChange} />
      <DialogHost />
    </>,
  );
  // The first round cancels, so the single recorded call also proves that a cancelled choice is
  // not handed on.
  for (const answer of ['取消', '确定']) {
    press('选择日期');
    press('2月');
    press(answer);
    await wait(0);
  }
  // Months count from 0, so this is 29 February: the 31st of January is drawn back to the last day
  // of February in a leap year.
  expect(onDateChange.mock.calls).toEqual([[new Date(2024, 1, 29)]]);
});

test('suggestions that come late replace no newer ones, and do not return after a choice', async () => {
  const delays: Record<string, number> = { 咖: 300, 咖啡: 100, 咖啡馆: 500 };
  // `setTimeout` hands its third argument to `found`, so each search resolves with one suggestion
  // after its own delay.
  const search = (typed: string) =>
    new Promise<string[]>((found) => setTimeout(found, delays[typed], [`${typed}一号店`]));
  const onChoose = vi.fn();
  draw(<SuggestionRow search={search} textOf={String} onChoose={onChoose} />);
  // The first text takes 300 ms to answer and the second 100 ms, so the older answer would come
  // last. The third text is kept for the choice below.
  for (const typed of Object.keys(delays).slice(0, 2)) type(typed);
  await wait(400);
  expect(text()).toBe('咖啡一号店');
  type('咖啡馆');
  press('咖啡一号店');
  // The last search needs 500 ms, so its answer has had time to arrive and must not reopen the
  // list.
  await wait(600);
  expect([text(), onChoose.mock.calls]).toEqual(['', [['咖啡一号店']]]);
});

/** What the pager in the document shows. */
const inView = () =>
  [...document.querySelectorAll('p')]
    .filter((page) => !page.closest('[aria-hidden=true]'))
    .map((page) => page.textContent);

test('a page stays in view when another comes before it', () => {
  // Both rounds draw into the same root, so the second updates the pager: 甲 moves from index 0 to
  // 1, and only its key tells that it is the same page.
  for (const names of ['甲乙', '丙甲乙']) {
    draw(<Pager pages={[...names].map((name) => <p key={name}>{name}</p>)} />);
    expect(inView()).toEqual(['甲']);
  }
});

test('a looping pager turns by itself from its last page to its first', async () => {
  draw(
    <Pager
      loops
      turnsAfter={2000}
      pages={['一', '二', '三'].map((name) => <p key={name}>{name}</p>)}
    />,
  );
  const seen = [];
  for (let turn = 0; turn < 5; turn++) {
    // Looking before waiting records the page at the start too. A second page in view at the same
    // time would make the joined text longer.
    seen.push(...inView());
    await wait(2000);
  }
  expect(seen.join('')).toBe('一二三一二');
});
