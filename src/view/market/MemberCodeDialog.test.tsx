// @vitest-environment happy-dom

import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { NavigationService } from '@/navigation/NavigationService';
import { MemberCodeDialog } from './MemberCodeDialog';

// The dialog imports the service by this same path, so it gets the mock as well and the calls can
// be counted without real navigation.
vi.mock('@/navigation/NavigationService', () => ({
  NavigationService: { gotoQRFeedBack: vi.fn() },
}));
// Plain element names replace the svg components, so that React DOM can render both codes.
vi.mock('react-native-svg', () => ({ default: 'svg', Path: 'path', Rect: 'rect' }));

test('a number that does not work is reported under its card, once the dialog has gone', async () => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  // The dialog takes time to close, so the clock is moved by hand further down.
  vi.useFakeTimers();
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => {
    act(() => root.unmount());
    vi.useRealTimers();
  });
  act(() => root.render(<MemberCodeDialog startsOpen cardId="card-1" cardNumber="ZY2048" />));
  expect(document.body.textContent).toContain('ZY2048');

  const buttons = [...document.querySelectorAll<HTMLElement>('[role=button]')];
  act(() => buttons.find(({ textContent }) => textContent === '问题反馈')?.click());
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(NavigationService.gotoQRFeedBack).toHaveBeenCalledExactlyOnceWith({ CardId: 'card-1' });
  // Empty text shows that the dialog itself has gone, not just that the report was opened.
  expect(document.body.textContent).toBe('');
});
