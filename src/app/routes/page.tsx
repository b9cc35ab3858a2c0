import type { RouteEntry, Screen, ScreenProps } from '@/navigation/stack';
import { late } from '@/widget/late';

/** Route names with their screens. `null` keeps the place of a screen that is still to be written. */
export type RouteTable = Record<string, RouteEntry | null>;

const noParams = {};

/** A screen whose code is loaded when it is first opened. */
export function page(load: () => Promise<{ default: Screen }>): RouteEntry {
  const Content = late<ScreenProps<unknown>>(load);
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is read
  const Page = ({ route }: ScreenProps<unknown>) => (
    <Content route={route.params == null ? { ...route, params: noParams } : route} />
  );
  return { screen: Page, prepare: Content.prepare };
}
