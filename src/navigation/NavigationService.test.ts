/*
 * Runs the navigation service against React Navigation's real stack router, with no component
 * drawn. `navigate` keeps the router's state in a closure and hands the service a container that
 * reads and changes it; the tests then look at the route names and the parameters on top. The
 * service is one shared object, so its fields and screen table are set anew before each test, and
 * `navigate` has to come after that. Fake timers control the 300 ms during which a second screen
 * is refused.
 */
import { type NavigationState, StackRouter } from '@react-navigation/routers';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AppEvents, EventNames, FeedbackEvents } from '@/core/events';
import { machine } from '@/core/machine';
import { NavigationService } from './NavigationService';
import type { Screen } from './stack';

/**
 * Each call makes a new component, so two names share a screen only where the same value is used
 * twice, as with `editor`.
 */
const screen = (): Screen => () => null;
const editor = screen();
const names = [
  'LQHome',
  'Login',
  'Register',
  'Chat',
  'Bill',
  'BillDetail',
  'FootPrint',
  'FootPrintForIOS',
];

/** The navigator's own rules, without anything drawn. */
function navigate(first: string) {
  // The names are taken once, here, so a screen added to the table later would be unknown to this
  // router.
  const routeNames = Object.keys(NavigationService.router);
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  const router = StackRouter({ initialRouteName: first });
  let state = router.getInitialState(options);
  NavigationService.initNavigation({
    getRootState: () => state as NavigationState,
    dispatch(action) {
      const next = router.getStateForAction(state, action as never, options);
      // The router answers null to an action it cannot handle. Throwing makes such an action fail
      // the test instead of passing as a screen that did not open.
      if (!next) throw new Error(`nobody handles ${action.type}`);
      // An action may yield a partial state, for instance when the stack is reset. This fills in
      // the keys and the index that `shown` and `params` rely on.
      state = router.getRehydratedState(next, options);
    },
  });
  return {
    shown: () => state.routes.map((route) => route.name),
    params: () => state.routes[state.index]?.params as unknown,
  };
}

const toasts: string[] = [];
AppEvents.addListener(FeedbackEvents.eventCommonError, (text: string) => toasts.push(text));

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // Emptied in place, because the listener above is added once and goes on pushing into this same
  // array.
  toasts.length = 0;
  NavigationService.debounce = true;
  NavigationService.currentRouteName = '';
  NavigationService.router = Object.fromEntries(names.map((name) => [name, { screen: screen() }]));
  Object.assign(NavigationService.router, {
    CopyWritingEdit: { screen: editor },
    ChooseReleaseWay: { screen: editor },
  });
});

describe('opening a screen', () => {
  // Bill opens at 0 ms, and Chat is refused at 200 and at 299. It opens at 300, counted from Bill:
  // a refusal does not start the time again.
  it('refuses a second screen within 300 ms, however many were refused in between', () => {
    const { shown } = navigate('LQHome');
    NavigationService.gotoBill();
    vi.advanceTimersByTime(200);
    NavigationService.gotoChat();
    vi.advanceTimersByTime(99);
    NavigationService.gotoChat();
    expect(shown()).toEqual(['LQHome', 'Bill']);
    expect(toasts).toEqual(['请稍后……', '请稍后……']);
    vi.advanceTimersByTime(1);
    NavigationService.gotoChat();
    expect(shown()).toEqual(['LQHome', 'Bill', 'Chat']);
    expect(NavigationService.currentRouteName).toBe('Chat');
  });

  it('hands parameters on as they are, but never a button press', () => {
    const { shown, params } = navigate('LQHome');
    const bill = { id: '7' };
    NavigationService.gotoBillDetail(bill);
    // `toBe` asks for the very same object, so a copy with equal fields would fail.
    expect(params()).toBe(bill);
    vi.advanceTimersByTime(300);
    // A `goto` function may be given directly as a press handler and then receives the event as
    // its first argument. The cast lets the test do the same.
    (NavigationService.gotoChat as (event: object) => void)({ nativeEvent: {} });
    expect(params()).toBeUndefined();
    vi.advanceTimersByTime(300);
    (NavigationService.gotoBill as (event: object) => void)({ nativeEvent: {} });
    expect(params()).toBeUndefined();
    expect(shown()).toEqual(['LQHome', 'BillDetail', 'Chat', 'Bill']);
  });

  // Title A opens Chat and title B opens a second one. The third call has no parameters and Chat
  // is already in front, so the stack stays at two.
  it('opens the same route anew only with parameters', () => {
    const { shown } = navigate('LQHome');
    for (const params of [{ title: 'A' }, { title: 'B' }, undefined]) {
      NavigationService.gotoChat(params);
      vi.advanceTimersByTime(300);
    }
    expect(shown()).toEqual(['LQHome', 'Chat', 'Chat']);
  });

  it('finds a screen with two names under the first', () => {
    const { shown } = navigate('LQHome');
    // `ChooseReleaseWay` and `CopyWritingEdit` hold the same component, and the one listed first
    // in the table gives its name to the route.
    NavigationService.gotoChooseReleaseWay();
    expect(shown()).toEqual(['LQHome', 'CopyWritingEdit']);
  });

  it('opens nothing where no screen stands, and leaves the way free', () => {
    const { shown } = navigate('LQHome');
    // The table has no screen for this one. Bill is asked for in the same instant and still opens,
    // so a call that opens nothing must not start the 300 ms.
    NavigationService.gotoWishBuyV1();
    NavigationService.gotoBill();
    expect(shown()).toEqual(['LQHome', 'Bill']);
  });

  it('chooses the footprint page by platform', () => {
    const { shown } = navigate('LQHome');
    NavigationService.gotoMineFootPrint();
    vi.advanceTimersByTime(300);
    machine.os = 'ios';
    NavigationService.gotoMineFootPrint();
    // The machine is shared by the tests, so the platform is put back before the check, which
    // might throw.
    machine.os = 'android';
    expect(shown()).toEqual(['LQHome', 'FootPrint', 'FootPrintForIOS']);
  });
});

describe('closing screens', () => {
  it('tells the event before it closes anything, and stops at the first screen', () => {
    const { shown } = navigate('LQHome');
    NavigationService.gotoBill();
    vi.advanceTimersByTime(300);
    NavigationService.gotoBillDetail({ id: '7' });
    const seen: unknown[] = [];
    // Notes the stack at the moment of the event: three screens, so a listener runs while the
    // closing screen is still there.
    const listener = AppEvents.addListener(EventNames.orderRefresh, (payload) =>
      seen.push(payload, shown()),
    );
    NavigationService.goBackNum(1, EventNames.orderRefresh, { stateType: 1 });
    listener.remove();
    expect(seen).toEqual([{ stateType: 1 }, ['LQHome', 'Bill', 'BillDetail']]);
    expect(shown()).toEqual(['LQHome', 'Bill']);
    // Going back does not touch this name. It still holds the screen opened last, not the one now
    // in front.
    expect(NavigationService.currentRouteName).toBe('BillDetail');
    NavigationService.gotoHomeFromGroupSetupAdministrator();
    NavigationService.goBack();
    expect(shown()).toEqual(['LQHome']);
  });

  it('replaces the whole stack at once, but keeps a login screen that is already alone', () => {
    const { shown } = navigate('LQHome');
    NavigationService.gotoBill();
    // No time has passed since Bill was opened, so the 300 ms must not hold up the way to the
    // login screen.
    NavigationService.gotoLogin();
    expect(shown()).toEqual(['Login']);
    const before = NavigationService.navigation?.getRootState();
    NavigationService.gotoLogin();
    // The same state object shows that the second call built no new stack, which would have
    // mounted the login screen afresh.
    expect(NavigationService.navigation?.getRootState()).toBe(before);
    NavigationService.gotoLQHome();
    expect(shown()).toEqual(['LQHome']);
  });
});

it('logs where the user is and nothing of what the screen was given', () => {
  navigate('LQHome');
  NavigationService.gotoRegister({ whereRegister: '来自微信的注册', token: 'secret' });
  const log = vi.mocked(console.log);
  // Hands the container over again now that the stack holds a route with a token, so logging the
  // whole state here would give it away.
  NavigationService.initNavigation(NavigationService.navigation as never);
  expect(log.mock.calls.flat().join()).not.toContain('secret');
});
