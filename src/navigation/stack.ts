import type { NavigationAction, NavigationState } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { AppEvents, clearLoading, type EventName, type EventPayloads, toast } from '@/core/events';
import { waits } from '@/core/waits';
import type { RouteName } from './params';

/**
 * What a screen of the stack is given. Its route table holds its parameters to `RouteParams`;
 * opened without any, it finds an empty record.
 */
export interface ScreenProps<Params = undefined> {
  route: { key: string; name: string; params: Params };
}

// biome-ignore lint/suspicious/noExplicitAny: every screen reads parameters of its own
export type Screen = ComponentType<any>;

export interface RouteEntry {
  screen: Screen;
  /** Loads the screen's code ahead. */
  prepare?: () => Promise<void>;
}

/** What the service needs of the navigator: a container reference has it. */
interface Navigation {
  dispatch(action: NavigationAction): void;
  getRootState(): NavigationState | undefined;
}

const gotoInterval = 300;
/** In milliseconds: as long as a slow double tap takes. */
const settlingTime = 450;
let settling: ReturnType<typeof setTimeout> | undefined;
/** In milliseconds: as long as a slow tap takes from the touch to what it does. */
const tapTime = 500;
let straying: ReturnType<typeof setTimeout> | undefined;

/** Names the stack, so that no navigator inside a screen takes the action for itself. */
function dispatch(type: string, payload: object): void {
  const target = stack.navigation?.getRootState()?.key;
  if (target) stack.navigation?.dispatch({ type, payload, target });
}

/**
 * The stack of screens: which route each screen stands under, and how one opens and closes.
 * It knows no screen by itself, so that every screen may import it.
 */
export const stack = {
  /** Filled before the first screen is drawn. The order decides which name a screen opens under. */
  router: {} as Record<string, RouteEntry | undefined>,
  navigation: undefined as Navigation | undefined,
  /** The route that the last accepted `goto` opened. Closing a screen leaves it as it is. */
  currentRouteName: '',
  /** True while a `goto` may pass. */
  debounce: true,
  /** False for a moment after a back arrow was tapped. */
  mayTapBack: true,
  /** False for a moment after another screen has come to the front. */
  isSettled: true,
  /** False while a tap goes on whose row had only just come under the finger. */
  isTapMeant: true,

  /** Told each time another screen comes to the front. Parameters are private: none is logged. */
  initNavigation(navigation: Navigation): void {
    const state = navigation.getRootState();
    console.log('initNavigation:', state?.routes[state.index]?.name, state?.index);
    stack.navigation = navigation;
    stack.isSettled = false;
    clearTimeout(settling);
    settling = setTimeout(() => {
      stack.isSettled = true;
    }, settlingTime);
    if (waits.keepFor(state?.routes.map(({ key }) => key) ?? [])) clearLoading();
  },

  getFieldName(screen: Screen): string | undefined {
    return Object.keys(stack.router).find((name) => stack.router[name]?.screen === screen);
  },

  /** Opens a screen, unless another was opened a moment ago: a second tap opens nothing twice. */
  goto(screen: Screen, params?: unknown): void {
    if (!stack.debounce) {
      toast('请稍后……');
      return;
    }
    stack.debounce = false;
    setTimeout(() => {
      stack.debounce = true;
    }, gotoInterval);
    const name = stack.getFieldName(screen);
    if (!name) return;
    stack.push(name, params);
    stack.currentRouteName = name;
  },

  /** Opens a route at once. The screen that is already shown stays, unless it gets new parameters. */
  push(name: string, params?: unknown): void {
    stack.isTapMeant = true;
    const state = stack.navigation?.getRootState();
    const isShown = state?.routes[state.index]?.name === name;
    if (!isShown || (params ?? null) !== null) dispatch('PUSH', { name, params });
  },

  /** For the screens that are likely to come next: they open without a blank moment. */
  prepare(...names: RouteName[]): void {
    // What cannot be loaded now is tried again when the screen opens.
    for (const name of names) stack.router[name]?.prepare?.().catch(() => {});
  },

  /** Closes the topmost screens; the first one stays. */
  pop(count: number): void {
    if ((stack.navigation?.getRootState()?.index ?? 0) > 0) dispatch('POP', { count });
  },

  /** Makes one route the whole stack. */
  reset(name: RouteName): void {
    if (stack.router[name]) dispatch('RESET', { index: 0, routes: [{ name }] });
  },

  goBack(): void {
    stack.pop(1);
  },

  /** For back arrows: the second tap of a double tap meets the arrow of the screen below. */
  tapBack(leave: () => void): void {
    if (!stack.mayTapBack) return;
    stack.mayTapBack = false;
    setTimeout(() => {
      stack.mayTapBack = true;
    }, gotoInterval);
    leave();
  },

  /** Told of each touch, and again by a row whose tap may change something. */
  touchRow(isMeant: boolean): void {
    stack.isTapMeant = isMeant;
    clearTimeout(straying);
    straying = setTimeout(() => {
      stack.isTapMeant = true;
    }, tapTime);
  },

  /** Tells the event first: the screens below have changed by the time one sees them. */
  goBackNum<Name extends EventName>(
    count: number,
    event?: Name | null,
    ...payload: EventPayloads[Name]
  ): void {
    if (event) AppEvents.emit(event, ...payload);
    stack.pop(count);
  },
};

waits.screenInFront = () => stack.navigation?.getRootState()?.routes.at(-1)?.key;
