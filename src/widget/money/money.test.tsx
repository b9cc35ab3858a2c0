// @vitest-environment happy-dom

import { act, createRef, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';

import { AppEvents, FeedbackEvents } from '@/core/events';
import { shortYuan, yuan } from '@/core/money';
import { amountChips } from './amountChips';
import { DiscountInput } from './DiscountInput';
import { MoneyInput } from './MoneyInput';
import { type MoneySetHandle, MoneySetWidget } from './MoneySetWidget';
import { NumberInput } from './NumberInput';
import { NumberStepper } from './NumberStepper';

/**
 * Only the stepper sends a second argument; the other widgets report a bare value.
 */
type Report = (value: number, error?: number) => void;

/**
 * Takes the first input of the whole document, so only one widget with a field may be mounted at a
 * time.
 */
const field = () => document.querySelector('input') as HTMLInputElement;

/** Draws a widget; the answer collects what its owner hears and what the user is told. */
function draw(widget: (report: Report) => ReactNode) {
  // Reports and toasts share one list, so the tests also check their order. A plain report is kept
  // as a number, one with an error as a text: 5 with error 0 becomes "5!0".
  const heard: (number | string)[] = [];
  const toasts = AppEvents.addListener(FeedbackEvents.eventCommonError, (text) => heard.push(text));
  // React expects this flag wherever `act` is used, and warns without it.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  act(() =>
    root.render(
      widget((value, error) => heard.push(error === undefined ? value : `${value}!${error}`)),
    ),
  );
  // Without the unmounting, `field` would find the input of an earlier test, and the old listener
  // would go on collecting.
  onTestFinished(() => {
    toasts.remove();
    act(() => root.unmount());
  });
  // The caller gets the live array, which goes on filling while `play` runs.
  return heard;
}

/** A step is the field's whole new text, "leave", or the name of something to press. */
function play(steps: string[]) {
  // React puts a setter of its own on the element to remember the last value. Writing through the
  // prototype's setter goes round it, so the input event counts as a change.
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set;
  for (const step of steps) {
    // Each step has its own `act`, so its render is done before the next step looks for buttons or
    // the field.
    act(() => {
      if (step === 'leave') return field().blur();
      // The brackets tell a press from a text: "[100]" presses the chip, "100" is typed. What
      // matches no button is typed as well.
      const pressed = [
        ...document.querySelectorAll<HTMLElement>('[role=button], [role=radio]'),
      ].find(({ textContent }) => step === `[${textContent}]`);
      if (pressed) return pressed.click();
      // Gives a later "leave" a focus to take away.
      field().focus();
      setValue?.call(field(), step);
      field().dispatchEvent(new Event('input', { bubbles: true }));
    });
  }
}

const widgets = {
  money: (report) => <MoneyInput maximum={10_000} onActualMoney={report} />,
  discount: (report) => <DiscountInput onActualDiscount={report} />,
  whole: (report) => <NumberInput maxNumber={100} onNumber={report} />,
  decimal: (report) => <NumberInput isAllNumber onNumber={report} />,
  stepper: (report) => <NumberStepper num={4} minimum={1} maximum={5} callBack={report} />,
  fixed: (report) => <NumberStepper num={4} canChange={false} callBack={report} />,
  chooser: (report) => <MoneySetWidget moneyChange={report} />,
} satisfies Record<string, (report: Report) => ReactNode>;

const [noMoney, noDiscount, noWhole] = ['请输入正确的金额', '请输入正确的折扣', '请输入整数'];

// Each row holds the widget, the steps, the text at the end and all that was heard. In the
// stepper's row with "9", "99" and "leave", both typed counts are told and then refused with the
// accepted 4, and leaving settles on 5.
test.each<[keyof typeof widgets, string[], string, (number | string)[]]>([
  ['money', ['1.15', 'leave'], '1.15', [115, 115]],
  ['money', ['.5'], '0.5', [50]],
  ['money', ['12.', 'leave'], '12.', [1200]],
  ['money', ['１２。５'], '12.5', [1250]],
  ['money', ['10000', '10001', '10001.'], '10000', [1e6, ...Array(2).fill('输入金额需小于10000')]],
  ['money', ['01', '1.234', 'abc.', '-5.', '1.2.', '1e3'], '', Array(6).fill(noMoney)],
  ['money', ['5', ''], '', [500, 0]],
  ['discount', ['8.55', '8.555', 'leave'], '8.55', [855, noDiscount, 855]],
  ['discount', ['.5', 'leave'], '0.5', [50, noDiscount]],
  ['discount', ['10', '10.5', '12.'], '10', [1000, '不能大于10折', '不能大于10折']],
  ['whole', ['15', '150', 'x', 'leave'], '15', ['您输入的值大于最大值', '请输入正确的数字', 15]],
  ['whole', ['1.5', 'leave', '', 'leave'], '', [0, noWhole, 0]],
  ['decimal', ['1.5', 'leave'], '1.5', [1.5]],
  ['stepper', ['[+]', '[+]', '[—]'], '4', [5, '5!0', 4]],
  ['stepper', ['9', '99', 'leave'], '5', [9, '4!0', 99, '4!0', 5]],
  ['stepper', ['', 'leave', '[—]'], '1', [0, '4!1', 1, '1!1']],
  ['stepper', ['1.5', 'a', '-2', 'leave'], '4', Array(3).fill(noWhole)],
  ['fixed', ['[+]', '[—]'], '4', []],
  ['chooser', ['30', '[100]', 'leave'], '', [0, 3000, 10_000]],
  ['chooser', ['[100]', '7'], '7', [10_000, 0, 700]],
])('%s: %j shows "%s" and tells %j', (kind, steps, shown, told) => {
  const heard = draw(widgets[kind]);
  play(steps);
  expect(field().value).toBe(shown);
  expect(heard).toEqual(told);
});

// The "[50]" press adds nothing, as the first chip is blocked with a ticket. Once "[10]" is chosen
// without one, taking the ticket again reports 5000, the first amount of the other list.
test('with a ticket its value is the amount, or the chip in the same place; the field says nothing', () => {
  const chooser = createRef<MoneySetHandle>();
  const heard = draw((report) => <MoneySetWidget ref={chooser} moneyChange={report} />);
  const takeTicket = (isUsed: boolean) =>
    act(() => chooser.current?.initMoneySetWiget(isUsed, 800));
  takeTicket(true);
  act(() => field().focus());
  play(['leave', '[50]']);
  takeTicket(false);
  play(['[10]']);
  takeTicket(true);
  expect(heard).toEqual([800, 1000, 5000]);
});

// At 15000 used, 200 stays open although its predecessor 100 is used up, because it begins a new
// row.
test.each([
  [0, []],
  [500, [10]],
  [6000, [50, 100]],
  [15_000, [50, 100]],
  [25_000, [50, 100, 200, 300]],
])('with %i fen of the limit used, %j cannot be chosen', (used, disabled) => {
  const chips = amountChips(false, used).filter(({ isDisabled }) => isDisabled);
  expect(chips.map(({ amount }) => amount / 100)).toEqual(disabled);
});

// The 199.6 shows that a fraction of a fen is cut off, not rounded up to 2.00.
test.each([
  [1, '0.01', '0.01'],
  [1250, '12.50', '12.5'],
  [100_000, '1000.00', '1000'],
  [199.6, '1.99', '1.99'],
])('%f fen read %s or %s', (fen, long, short) => {
  expect([yuan(fen), shortYuan(fen)]).toEqual([long, short]);
});
