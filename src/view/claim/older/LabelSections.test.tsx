// @vitest-environment happy-dom

import { act, createContext } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { HttpClient } from '@/core/HttpClient';
import { BaseResponse } from '@/core/records';
import { unfinished } from './ClaimList';
import { LabelSections } from './LabelSections';

// Only the company's labels have a page, and so a journey.

vi.mock('@/service/readAgain', () => ({ readAgain: vi.fn() }));
// Stands in for the whole list module, so the notice becomes a spy that the plate test can check
// and no alert is raised.
vi.mock('./ClaimList', () => ({ unfinished: vi.fn() }));
// Gives the one export needed here, with no navigator above, so the sections can be drawn on their
// own.
vi.mock('@react-navigation/native', () => ({ NavigationContext: createContext(undefined) }));

/**
 * Holds both an associate and a post, so each fold opens on its card and not on its empty form.
 */
const stored = {
  associates: { associates_name: '王杰' },
  active_info: { active_title: '次卧招租' },
};

/** Answers the methods that the server is asked for, as they come. */
async function show(kind: 'address' | 'car', refused = '') {
  // Returned while still being filled: the tests see the calls made after show has ended as well.
  const asked: string[] = [];
  vi.spyOn(HttpClient.prototype, 'callPostResponse').mockImplementation(async (address) => {
    // Keeps the last part of the path: an address that ends in /EditClaimAddressInfoLabel is
    // recorded as EditClaimAddressInfoLabel.
    const method = address.split('/').at(-1) ?? '';
    asked.push(method);
    // Only the method named in refused fails; with the default empty text the load and the
    // clearing calls succeed.
    return { ...new BaseResponse(), success: method !== refused, data: stored };
  });
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => act(() => root.unmount()));
  // The asynchronous act lets the first load settle, so the labels are on the page before the
  // first press.
  await act(async () => root.render(<LabelSections kind={kind} id="7" />));
  return asked;
}

const press = (name: string) =>
  act(async () =>
    [...document.querySelectorAll<HTMLElement>('[aria-label], [role=button]')]
      .find((one) => (one.getAttribute('aria-label') ?? one.textContent) === name)
      ?.click(),
  );

// The taps first open a fold and then reach the card's button; a post has one more level, opened
// by its title.
test.each([
  ['DeleteClaimAddressAssociatesLabel', ['关联人', '删除'], '王杰'],
  ['EditClaimAddressAssociatesLabel', ['关联人', '编辑'], '王杰'],
  ['DeleteClaimAddressInfoLabel', ['信息发布', '次卧招租', '删除'], '次卧招租'],
  ['EditClaimAddressInfoLabel', ['信息发布', '次卧招租', '编辑'], '次卧招租'],
])("an address's label gives way to its form after %s", async (method, taps, label) => {
  const asked = await show('address');
  for (const name of taps) await press(name);
  // The exact list also proves that the labels aren't loaded a second time after the clearing.
  expect(asked).toEqual(['GetAddClaimAddressInfoLabel', method]);
  expect(document.body.textContent).not.toContain(label);
});

test('a label that the server has kept stays', async () => {
  const asked = await show('address', 'DeleteClaimAddressAssociatesLabel');
  for (const name of ['关联人', '删除']) await press(name);
  // The load and the refused deletion: without this count the test would pass even if the press
  // had reached nothing.
  expect(asked).toHaveLength(2);
  expect(document.body.textContent).toContain('王杰');
});

test("a plate's labels ask no server, and say so", async () => {
  const asked = await show('car');
  await press('关联人');
  expect(document.body.textContent).toContain('关联人名称');
  expect(asked).toEqual([]);
  expect(unfinished).toHaveBeenCalled();
});
