/*
 * Holds the merged router to its size and order, then calls the goto functions of
 * NavigationService to see which of them dispatch nothing. LQHome, Login and late are replaced by
 * stubs, so the names are tested without loading the screens.
 */
import { expect, it, vi } from 'vitest';
import { NavigationService } from '@/navigation/NavigationService';
import { router } from '.';
import { MineRouter } from './MineRouter';

vi.mock('../LQHome', () => ({ default: () => null }));
vi.mock('@/view/account/Login', () => ({ default: () => null }));
vi.mock('@/widget/late', () => ({ late: () => () => null }));

it('holds every route of the app once, in its place', () => {
  const names = Object.keys(router);
  expect(names).toHaveLength(425);
  // Index 18 lies within the 166 names of MineRouter, which is spread first; a later table may
  // change the screen but not the place.
  expect(names.indexOf('Explore')).toBe(18);
  expect(Object.keys(MineRouter)).toHaveLength(166);
  expect(names.indexOf('CopyWritingEdit')).toBeLessThan(names.indexOf('ChooseReleaseWay'));
});

it('has a route for every goto function, but for those whose screen never existed', () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  NavigationService.router = router;
  const dispatch = vi.fn();
  // Two routes with the second in front, so that a goBack function has somewhere to go.
  const routes = [{ name: 'First' }, { name: 'Second' }];
  NavigationService.initNavigation({
    dispatch,
    getRootState: () => ({ key: 'root', index: 1, routes }) as never,
  });

  const gotos = Object.entries(NavigationService).filter(([name]) =>
    /^(goto|goBack)[A-Z]/.test(name),
  );
  const own = ['goBackNum'];
  const leadNowhere = gotos.filter(([name, goto]) => {
    dispatch.mockClear();
    vi.runAllTimers();
    if (!own.includes(name)) (goto as (value: number) => void)(1);
    return dispatch.mock.calls.length === 0 && !own.includes(name);
  });
  expect(gotos).toHaveLength(446 + own.length);
  // These 16 dispatch nothing, so 430 of the 446 that are called do. Both lists are sorted, since
  // only membership matters.
  expect(leadNowhere.map(([name]) => name).sort()).toEqual(
    [
      ...['gotoExcellentValue', 'gotoWishBuyV1', 'gotoClaimHome', 'gotoAddInVoiceV1'],
      ...['gotoDoorCardCaim', 'gotoServiceNotification', 'gotoAddCouponsV1'],
      ...['gotoMineStoreAddCardCoupons', 'gotoMineStoreAddCard', 'gotoCouponShareEquityMarket'],
      ...['gotoCouponShareEquityMarketV1', 'gotoCardShareEquityMarket', 'gotoPaymentSend'],
      ...['gotoCardShareEquityMarketv1', 'gotoPayForOtherSet', 'gotoThematicActiveDetail'],
    ].sort(),
  );
});
