// @vitest-environment happy-dom

import { act, type ComponentProps, createRef, useImperativeHandle } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Endpoints } from '@/core/config';
import type { WebFrame } from './WebFrame';
import { WebPage, type WebPageHandle } from './WebPage';

/**
 * The props of the latest drawn frame; undefined means that the page never drew one.
 */
let frame: ComponentProps<typeof WebFrame> | undefined;

vi.mock('../picture/WidgetIcons', () => ({ WidgetIcons: {} }));
// Stands in for the web view: it keeps its props for the tests and draws nothing.
vi.mock('./WebFrame', () => ({
  WebFrame(props: ComponentProps<typeof WebFrame>) {
    frame = props;
    useImperativeHandle(props.ref, () => ({
      // Runs the script at once, with `send` as the page's way to answer through `onMessage`.
      run: (script) => new Function('send', script)(props.onMessage),
    }));
    return null;
  },
}));

beforeEach(() => {
  frame = undefined;
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * Draws a hidden page and hands back its spies, with `inject` wrapped so that state changes settle
 * before the next step.
 */
function read(address: string, script: string) {
  const page = createRef<WebPageHandle>();
  const [onMessage, onFail] = [vi.fn(), vi.fn()];
  const props = { address, script, onMessage, onFail };
  const root = createRoot(document.createElement('div'));
  act(() => root.render(<WebPage hidden title="" ref={page} {...props} />));
  return { onMessage, onFail, inject: (text: string) => act(() => page.current?.inject(text)) };
}

const load = () => act(() => frame?.onLoad());
/**
 * Moves the fake clock by exactly the time that a page has to load or answer.
 */
const waitOut = () => act(() => vi.advanceTimersByTimeAsync(Endpoints.requestTimeout));

test('a hidden page answers its script and each later one, and fails when one stays silent', async () => {
  const { onMessage, onFail, inject } = read('https://example.com/', 'send("first")');
  // Dropped, since the page is still loading; that is why only two messages arrive below.
  inject('send("too early")');
  load();
  inject('send("second")');
  await waitOut();
  expect(onMessage.mock.calls).toEqual([['first'], ['second']]);
  expect(onFail).not.toHaveBeenCalled();

  // A comment alone runs but sends nothing, so the page stays asked until the time is over.
  inject('// says nothing');
  await waitOut();
  expect(onFail).toHaveBeenCalledOnce();
});

test('a page that never loads fails', async () => {
  const { onFail } = read('http://example.com/', '');
  await waitOut();
  expect(onFail).toHaveBeenCalledOnce();
});

// None of these has an `http(s)` origin, so the page starts out failed, tells so at once and draws
// no frame.
test.each([
  'javascript:alert(1)',
  'file:///etc/hosts',
  'data:text/html,x',
  '/control',
  '6901234',
  '',
])('"%s" is no address of a page', (address) => {
  expect(read(address, '').onFail).toHaveBeenCalledOnce();
  expect(frame).toBeUndefined();
});
