import { toast } from '@/core/events';
import { stack } from './stack';

const isAbsent = () => toast('该页面暂未开放');

function open(route: string, params?: unknown): void {
  const entry = stack.router[route];
  if (entry) stack.goto(entry.screen, params);
  else isAbsent();
}

/** Buttons hand the press on to whatever they call: that is no parameter. */
const isPress = (params: unknown) =>
  typeof params === 'object' && params !== null && 'nativeEvent' in params;

/** Opens a screen that takes no parameters. */
export const plain = (route: string) => () => open(route);

/** Opens a screen and hands the parameters on as they are. */
export const to =
  <Params>(route: string) =>
  (params: Params) =>
    open(route, params);

/** The same for a screen that also opens without them. */
export const toOptional =
  <Params>(route: string) =>
  (params?: Params) =>
    open(route, isPress(params) ? undefined : params);

/** Opens a screen however soon after another one. */
export const atOnce = (route: string) => () => {
  if (stack.router[route]) stack.push(route);
  else isAbsent();
};

/** Closes a fixed number of screens. */
export const back = (count: number) => () => stack.pop(count);

/** Closes as many screens as the caller says. */
export const backBy = () => (count: number) => stack.pop(count);

/** Makes one screen the whole stack. */
export const reset = (route: string) => () => stack.reset(route);

/** Screens call these, but no such screen exists. */
export const nowhere = (..._params: unknown[]) => isAbsent();
