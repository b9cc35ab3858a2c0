// @vitest-environment happy-dom

import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Pressable, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { submitOnce } from '../form/submitOnce';
import { MenuButton } from './MenuButton';
import { SettlingRow, SettlingRows, touchAsMeant } from './SettlingRow';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
// The clock is faked along with the timers, so advancing them also ages the rows.
vi.useFakeTimers();

/**
 * One root for every drawing, so the list remembers which row stood at each place before.
 */
const root = createRoot(document.body.appendChild(document.createElement('div')));
const accepted: string[] = [];
const accept = (name: string) =>
  submitOnce(async () => ({ success: true }), { onSuccess: () => accepted.push(name) });

const uncovered = { width: 50, backgroundColor: 'red' };

/**
 * Touches are asked from the outside in: the outer view marks a touch as meant, a row may overrule
 * that, and its menu button overrules the row.
 */
const draw = (...names: string[]) =>
  act(() =>
    root.render(
      <View onStartShouldSetResponderCapture={touchAsMeant}>
        <SettlingRows>
          {names.map((name, at) => (
            <SettlingRow key={name} id={name} index={at}>
              <Pressable accessibilityLabel={name} onPress={() => accept(name)} />
              <MenuButton text="删除" style={uncovered} onPress={() => accept(name)} />
            </SettlingRow>
          ))}
        </SettlingRows>
        <Pressable accessibilityLabel="确定" onPress={() => accept('全部')} />
      </View>,
    ),
  );

/** Who is accepted by a tap at this place. */
async function tap(place: number, control = '[aria-label]') {
  accepted.length = 0;
  const row = document.querySelectorAll(control)[place];
  // The press of the mouse makes the rows judge the touch, before the click sets off the action.
  for (const type of ['mousedown', 'mouseup', 'click']) {
    row?.dispatchEvent(new MouseEvent(type, { bubbles: true, buttons: 1 }));
  }
  // Lets the reply arrive, as a name is noted on success and not on the tap itself.
  await act(() => vi.advanceTimersByTimeAsync(0));
  return accepted.join();
}

test('a tap changes nothing while another row has just taken the place', async () => {
  draw('甲', '乙');
  expect([await tap(0), await tap(1)]).toEqual(['甲', '乙']);
  // Places 0 and 1 change hands and refuse the tap. Place 3 had no row before, so 丙 counts at
  // once.
  draw('生人', '甲', '乙', '丙');
  expect([await tap(0), await tap(1), await tap(3)]).toEqual(['', '', '丙']);
  // The refusal does not outlast its touch: a control outside the rows works right after it.
  expect([await tap(0), await tap(0, '[aria-label=确定]')]).toEqual(['', '全部']);
  // 900 is past the settling time of 800.
  await act(() => vi.advanceTimersByTimeAsync(900));
  expect(await tap(0)).toBe('生人');
  draw('甲', '乙', '丙');
  expect(await tap(0)).toBe('');
  // Only a row that was swiped shows this one.
  expect(await tap(0, '[role=button]')).toBe('甲');
  // The clock now stands long before the row's arrival. The distance counts in either direction,
  // or the row would refuse taps until the clock had caught up.
  vi.setSystemTime(0);
  expect(await tap(0)).toBe('甲');
});
