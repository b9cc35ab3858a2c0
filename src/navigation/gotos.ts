import { toast } from '@/core/events';
import type { RouteName, RouteParams } from './params';
import { stack } from './stack';

function open(route: RouteName, params?: unknown): void {
  const entry = stack.router[route];
  if (entry) stack.goto(entry.screen, params);
}

/** Buttons hand the press on to whatever they call: that is no parameter. */
const isPress = (params: unknown) =>
  typeof params === 'object' && params !== null && 'nativeEvent' in params;

type Arguments<Params> = [Params] extends [undefined]
  ? []
  : undefined extends Params
    ? [params?: Params]
    : [params: Params];

/** Opens a screen with the parameters that `RouteParams` names for it, handed on as they are. */
export const to =
  <Route extends RouteName>(route: Route) =>
  (...[params]: Arguments<RouteParams[Route]>) =>
    open(route, isPress(params) ? undefined : params);

/** Opens a screen however soon after another one. */
export const atOnce = (route: RouteName) => () => stack.push(route);

/** Closes a fixed number of screens. */
export const back = (count: number) => () => stack.pop(count);

/** Closes as many screens as the caller says. */
export const backBy = () => (count: number) => stack.pop(count);

/** Makes one screen the whole stack. */
export const reset = (route: RouteName) => () => stack.reset(route);

/** Screens call these, but no such screen exists. */
export const nowhere = () => toast('该页面暂未开放');
