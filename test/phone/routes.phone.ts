/*
 * Opens one screen after another with sample data and collects what is wrong with each. A separate
 * process makes the samples first, and the test signs in as the person they belong to. Each screen
 * is pushed, left to become quiet, measured for misplaced things and popped again. Faults are
 * gathered with the screen's name and compared at the very end, so one bad screen does not hide
 * the others.
 */
import { execFileSync } from 'node:child_process';
import { expect, test } from '@jest/globals';
import { closeLayers } from '@/core/layers';
import type { RouteName } from '@/navigation/params';
import { stack } from '@/navigation/stack';
import { device, outside, pause } from './device';
import { type Box, layOut, tellLayout, textOf } from './layout';
import {
  isIos,
  keyboardTop,
  lowerKeyboard,
  raiseKeyboard,
  screen,
  signIn,
  waitFor,
} from './support';

interface Made {
  me: { phone: string; password: string };
  screens: [RouteName, object | null][];
}

/** Whom the samples show themselves to, and what each screen opens with. */
function makeSamples(): Made {
  const command = ['--import', 'tsx', 'test/phone/makeSamples.ts'];
  const env = { ...process.env, SANDBOX: outside.sandbox };
  const made = execFileSync(process.execPath, command, { env, encoding: 'utf8' });
  // JSON cannot carry functions, so a marker stands for each callback and becomes one that does
  // nothing.
  return JSON.parse(made, (_, value) => (value === '[callback]' ? () => {} : value));
}

/** Until the screen has its answers, and has drawn them. */
async function quiet(): Promise<void> {
  // The pause comes first, so a screen just pushed has time to start its calls. While calls are
  // running, tellLayout() is not reached.
  do await pause(20);
  while (device.calls > 0 || tellLayout());
}

/**
 * The box itself comes first and the outermost last, so a find() over the result meets the nearest
 * scroller.
 */
const around = (box: Box): Box[] => (box.parent ? [box, ...around(box.parent)] : [box]);

/** What only the place of things tells: words without room, and fields that a thumb cannot use. */
async function findMisplaced(): Promise<string[]> {
  const faults: string[] = [];
  let hasFieldAtFoot = false;
  for (const box of layOut()) {
    const { type, props } = box.view;
    const frames = around(box);
    if (type === 'Text' && textOf(box.view).trim()) {
      // One collapsed frame is enough, be it the text's own or that of something around it.
      const isFlat = frames.some(({ width, height }) => width < 1 || height < 1);
      if (isFlat) faults.push(`no room for "${textOf(box.view)}"`);
    }
    if (type !== 'TextInput') continue;
    const scroller = frames.find(({ view }) => view.type === 'RCTScrollView')?.view.props;
    if (!scroller) hasFieldAtFoot ||= box.bottom > device.window.height - 100;
    else if (!/handled|always/.test(scroller.keyboardShouldPersistTaps))
      faults.push(`the scroller around "${props.placeholder}" swallows the tap after typing`);
    else if (isIos && box.bottom > keyboardTop && !scroller.automaticallyAdjustKeyboardInsets)
      faults.push(`the keyboard lies over "${props.placeholder}"`);
  }
  if (!hasFieldAtFoot) return faults;
  await raiseKeyboard();
  // Some bars slide up.
  await waitFor(() => {
    const fields = layOut().filter(({ view }) => view.type === 'TextInput');
    // The lowest field counts. With no field at all the maximum is -Infinity and the gap infinite,
    // so that also fails and is tried again.
    const gap = keyboardTop - Math.max(...fields.map(({ bottom }) => bottom));
    // Thrown so that waitFor tries again; the last message becomes a fault, and the keyboard is
    // lowered in either case.
    if (gap < 0 || gap > 20) throw new Error(`the field lies ${gap} above the keyboard`);
  }).catch(({ message }) => faults.push(message));
  await lowerKeyboard();
  return faults;
}

test('every screen opens without an error, and with its fields in reach', async () => {
  const { me, screens } = makeSamples();
  await signIn(me);
  const faults: string[] = [];
  for (const [name, params] of screens) {
    // Emptied in place, so that errors of the previous screen are not charged to this one.
    device.errors.length = 0;
    await stack.router[name]?.prepare?.();
    stack.push(name, params);
    await quiet();
    const { routes, index } = stack.navigation?.getRootState() ?? { routes: [], index: 0 };
    const shown = routes[index]?.name;
    const found = [...(await findMisplaced()), ...device.errors];
    // A screen may send the visitor on to another, which counts as a fault here.
    if (shown !== name) found.push(`leads to ${shown}`);
    if (screen.queryByText(/页面打开失败/)) found.push('throws');
    faults.push(...found.map((fault) => `${name}: ${fault}`));
    closeLayers();
    // The index was read after the screen had opened, so it includes anything the screen pushed by
    // itself.
    stack.pop(index);
  }
  expect(faults).toEqual([]);
}, 900_000);
