// @vitest-environment happy-dom

import { NavigationContext } from '@react-navigation/native';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { AppEvents, EventNames } from '@/core/events';
import { useReloads } from './useReloads';

// Vitest lifts this call above the imports, so the factory fetches React itself. The hook needs
// nothing but the context from that package.
vi.mock('@react-navigation/native', async () => {
  const { createContext } = await import('react');
  return { NavigationContext: createContext(undefined) };
});
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

/**
 * One object for all renders: the hook loads again whenever the source's identity changes.
 */
const source = { reload: vi.fn(), close() {} };
const Page = () => void useReloads(source, {});

test('a covered screen reads what it may have missed when it is seen again', async () => {
  const turns: Record<string, () => void> = {};
  const addListener = (turn: string, listener: () => void) => {
    // Keeps the hook's listeners by event name, so that the test can play the navigator.
    turns[turn] = listener;
    return () => {};
  };
  const navigation = { isFocused: () => true, addListener };
  const root = createRoot(document.createElement('div'));
  await act(() =>
    root.render(
      <NavigationContext value={navigation as never}>
        <Page />
      </NavigationContext>,
    ),
  );
  const reads = (happens?: () => void) => {
    // Clears earlier calls, among them the load on mounting, so only what `happens` causes is
    // counted.
    source.reload.mockClear();
    happens?.();
    return source.reload.mock.calls.length;
  };
  const miss = () => AppEvents.emit(EventNames.serverAnswersAgain);
  expect(reads(miss)).toBe(1);
  turns.blur?.();
  expect(reads(miss)).toBe(0);
  expect(reads(turns.focus)).toBe(1);
  // The previous focus has settled the missed event, and without `reloadsOnReturn` a plain return
  // loads nothing.
  turns.blur?.();
  expect(reads(turns.focus)).toBe(0);
});
