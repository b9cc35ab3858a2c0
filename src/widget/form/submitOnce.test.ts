import type { NavigationState } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/navigation/NavigationService';
import { submitOnce } from './submitOnce';

const saved = { success: true };

/** Stands in for the navigator. */
function openScreens(...keys: string[]): string[] {
  const state = () => ({
    key: 'stack',
    index: keys.length - 1,
    routes: keys.map((key) => ({ key })),
  });
  NavigationService.navigation = {
    getRootState: () => state() as NavigationState,
    dispatch: ({ payload }) => keys.splice(-(payload as { count: number }).count),
  };
  return keys;
}

test('a form that is sent twice goes out once, and closes its screens', async () => {
  const screens = openScreens('home', 'chat', 'settings', 'name');
  const send = vi.fn(async () => saved);
  await Promise.all([submitOnce(send, { back: 2 }), submitOnce(send, { back: 2 })]);
  expect(send).toHaveBeenCalledOnce();
  expect(screens).toEqual(['home', 'chat']);
});

test('whoever has left the form meanwhile loses no further screen', async () => {
  const screens = openScreens('home', 'chat', 'settings', 'name');
  const leave = async (...next: string[]) => {
    screens.splice(-1, 1, ...next);
    return saved;
  };
  await submitOnce(() => leave('profile'), { back: 2 });
  expect(screens).toEqual(['home', 'chat', 'settings', 'profile']);
  await submitOnce(() => leave(), { back: 2 });
  expect(screens).toEqual(['home', 'chat']);
});
