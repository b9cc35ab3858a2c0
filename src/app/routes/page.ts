import { lazy } from 'react';
import type { RouteEntry, Screen } from '../../navigation/stack';

/** Route names with their screens. `null` keeps the place of a screen that is still to be written. */
export type RouteTable = Record<string, RouteEntry | null>;

type Load = () => Promise<{ default: Screen }>;

/** A network that fails for a moment shall not cost the user the screen. */
const patiently = async (load: Load, tries = 5): ReturnType<Load> => {
  try {
    return await load();
  } catch (error) {
    if (tries === 1) throw error;
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return patiently(load, tries - 1);
  }
};

/** A screen whose code is loaded when it is first opened. */
export const page = (load: Load): RouteEntry => ({ screen: lazy(() => patiently(load)) });
