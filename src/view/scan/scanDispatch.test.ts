/*
 * Runs searchCode on the seeded sandbox and compares what the user gets to see. Screens, toasts
 * and the login all go into one list, so their order and number can be checked as well. scan
 * searches as the same user each time, and refuse makes the sandbox turn down one service method
 * for that user.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ScanCodeType } from '@/core/enumerations';
import { AppEvents, FeedbackEvents } from '@/core/events';
import { HttpClient } from '@/core/HttpClient';
import { StorageTokens } from '@/core/storage';
import type { ScanRequestParams } from '@/navigation/params';
import { findControl } from '../../../sandbox/control';
import { seedWorld } from '../../../sandbox/seed';
import { cast } from '../../../sandbox/seed/people';
import { seededCodes } from '../../../sandbox/seed/things';
import { as, withSandbox } from '../../../sandbox/testing';
import { logins } from '../../../sandbox/world/people';
import { specimens } from '../../../sandbox/world/specimens';
import { searchCode } from './scanDispatch';

/** What the user is shown, in order: screens with their parameters, and toasts. */
const shown = vi.hoisted(() => [] as unknown[][]);

// Any screen name yields a recording function, so a wrong screen shows up in the list instead of
// failing as a missing method.
vi.mock('@/navigation/NavigationService', () => ({
  NavigationService: new Proxy(
    {},
    { get: (_, name) => (params: unknown) => shown.push([name, params]) },
  ),
}));

withSandbox();
// Done once for the whole file: the tests share one seeded world, and what one of them changes
// there stays for the next.
beforeAll(async () => {
  await seedWorld();
  AppEvents.addListener(FeedbackEvents.eventCommonError, (text) => shown.push(['toast', text]));
  // The login is reached through HttpClient and not through NavigationService, so the mock above
  // would not record it.
  HttpClient.gotoLogin = () => void shown.push(['gotoLogin']);
});
beforeEach(() => {
  // The mock and the listeners hold this very array, so it is emptied and not replaced.
  shown.length = 0;
  vi.spyOn(console, 'error').mockReturnValue();
  // Names no method, so that a refusal set by one test does not reach the next.
  findControl('serviceFaults')?.({ user: cast.小雨.id });
});

/**
 * Leaving out the request is not the same as an empty one: goods lead to gotoExploreGoodsList
 * without it, but to gotoScannerForGoods with {}.
 */
const scan = (code: string, request?: ScanRequestParams, isInFront = () => true) =>
  as(cast.小雨, () => searchCode(code, { request, isInFront, startScan() {} }));

const refuse = (method: string) =>
  findControl('serviceFaults')?.({ user: cast.小雨.id, method, refuse: '请稍后再试' });

test.each([
  ['商品', 'gotoExploreGoodsList', { scannerType: 1 }],
  ['书籍', 'gotoExploreGoodsList', { scannerType: 11 }],
  ['药品', 'gotoExploreGoodsList', { scannerType: 12 }],
  ['车牌', 'gotoExploreGoodsList', { scannerType: 2, carDetail: { nick_name: '老周' } }],
  ['共享单车', 'gotoExploreGoodsList', { scannerType: 3 }],
  ['广告', 'gotoExploreGoodsList', { scannerType: 4 }],
  ['列车', 'gotoExploreGoodsList', { scannerType: 25 }],
  ['点餐码', 'gotoExploreGoodsList', { scannerType: 27 }],
  ['网址', 'gotoAdvertisementPage', { type: 5 }],
  ['公众号', 'gotoAdvertisementPage', { type: 15 }],
  ['未知的码', 'gotoAdvertisementPage', { type: 0 }],
  ['个人二维码', 'gotoDetailedInformations', { userId: expect.stringMatching(/^u/) }],
  ['群二维码', 'gotoChatInforSetting', { type: 1, imGroupId: '' }],
  ['店铺二维码', 'gotoSellerStore', { sellerId: expect.stringMatching(/./) }],
  ['挪车码', 'gotoWebMoveCar', { scannerType: 34 }],
  ['守护手环', 'gotoFamilyDetail', { scannerType: 26 }],
  ['网页登录', 'gotoWebLoginPage', { requestUrl: expect.stringContaining('/login/') }],
])("the sandbox's specimen of %s leads to %s", async (kind, goto, params) => {
  // A kind without a specimen falls back to an empty text, which leads to none of these screens,
  // so the row fails.
  await scan(specimens.all().find((specimen) => specimen.kind === kind)?.text ?? '');
  expect(shown.at(-1)).toMatchObject([goto, params]);
});

test.each(['javascript:alert(1)', '../../x?a=1#b&c', ' ', '__proto__', '码'.repeat(50_000)])(
  'an odd text is an unknown code, handed on as it is (%#)',
  async (code) => {
    await scan(code);
    // Compares the whole list exactly: even a single space or 50,000 characters must arrive
    // unaltered, and nothing else may be shown.
    expect(shown).toEqual([['gotoAdvertisementPage', { code, type: 0 }]]);
  },
);

const { coffee, officialAccount, plate } = seededCodes;

// Each outcome is the full list: toMatchObject allows further fields in the parameters, but no
// further entries. The book code shows a toast first and then the form.
test.each<[string, ScanRequestParams, unknown[][]]>([
  [coffee, {}, [['gotoScannerForGoods', { dataSourceType: 20002, goodsDetail: { price: 5980 } }]]],
  [coffee, { home: true, invoice: true }, [['gotoExploreGoodsList', { scannerType: 1 }]]],
  [coffee, { health: true }, [['toast', '只能扫药品码，请重试']]],
  [officialAccount, {}, [['gotoAdvertisementPage', { type: 0 }]]],
  [
    '9780000000002',
    { invoice: true },
    [
      ['toast', '无法识别此商品，请手动添加信息'],
      ['gotoAddCommonGoodsInfo', { id: '9780000000002', type: ScanCodeType.ScanCode_Type_Books }],
    ],
  ],
  ['', {}, [['toast', '请输入条码']]],
])('the general scanner, given %s with %o', async (code, request, outcome) => {
  await scan(code, request);
  expect(shown).toMatchObject(outcome);
});

// A refused type or goods record ends the scan after the toast. A refused car record does not: the
// kind is known by then, so the page opens, only without carDetail.
test.each([
  ['GetScannerType', coffee, []],
  ['GetCommonGoodsInfoByCode', coffee, []],
  ['GetCarBrandDetailByCodeId', plate, [['gotoExploreGoodsList', { code: plate, scannerType: 2 }]]],
])('a refusal of %s is not taken for an answer', async (method, code, outcome) => {
  refuse(method);
  await scan(code, {});
  expect(shown).toEqual([['toast', '请稍后再试'], ...outcome]);
});

test('an ended session leads to the login, and to no car', async () => {
  await StorageTokens.setUserId(cast.小雨.id);
  // Not awaited yet: the session ends while the scan is under way. Only the login may follow, with
  // no toast beside it.
  const scanned = scan(coffee);
  logins.closeAll(cast.小雨);
  await scanned;
  expect(shown).toEqual([['gotoLogin']]);
});

test('an answer opens nothing once the user has left the scanner', async () => {
  // The scan itself still runs; only its outcome is held back, toasts included.
  await scan(coffee, undefined, () => false);
  expect(shown).toEqual([]);
});
