// @vitest-environment happy-dom

import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { MarketAreaPopup, MarketSortPopup } from './marketPopups';

/**
 * Searches the document anew at each call, so it can find the option to press and later prove that
 * none is left.
 */
const options = () => [...document.querySelectorAll<HTMLElement>('[role=radio]')];

// Each case gives an option's text, its popup and the exact arguments expected. The sort popup
// reports id and name, the area popup the number alone.
test.each([
  ['综合排序', MarketSortPopup, [-1, '综合排序']],
  ['3km', MarketAreaPopup, [3]],
  ['全城', MarketAreaPopup, [0]],
])('%s is reported, and the list closes', (name, Popup, choice) => {
  // React looks for this global flag before it accepts `act` without a warning.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  const [onChoice, closeModal] = [vi.fn(), vi.fn()];
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => act(() => root.unmount()));
  act(() => root.render(<Popup show {...{ onChoice, closeModal }} />));
  const option = options().find(({ textContent }) => textContent === name);
  act(() => option?.click());
  // Comparing the whole list of calls also fails on a second call or an extra argument. If the
  // option isn't found, no click happens and the empty list fails here.
  expect(onChoice.mock.calls).toEqual([choice]);
  expect(closeModal.mock.calls).toEqual([[false]]);
  expect(options()).toEqual([]);
});
