import type { RouteEntry, Screen } from '../../navigation/stack';
import { late } from '../../widget/late';

/** Route names with their screens. `null` keeps the place of a screen that is still to be written. */
export type RouteTable = Record<string, RouteEntry | null>;

/** A screen whose code is loaded when it is first opened. */
export const page = (load: () => Promise<{ default: Screen }>): RouteEntry => ({
  screen: late(load),
});
