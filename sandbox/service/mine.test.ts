/*
 * Runs the client's own service classes against the sandbox and checks the personal side of the
 * app: sign-ins, the points mall, referrals, web logins, the profile and the message lists. Each
 * test settles fresh people, acts as one of them and then compares the reply with the state of the
 * world behind it. Where something must be refused, the tests mostly check as well that no points,
 * stock or cards have moved.
 */
import { describe, expect, test } from 'vitest';
import { AccountType } from '@/core/enumerations';
import { ServiceMine } from '@/service/ServiceMine';
import { RequestSavePersonalInfo, ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { ServicePushMessageHistory } from '@/service/ServicePushMessageHistory';
import { ServiceUser } from '@/service/ServiceUser';
import { ServiceUserAccountScore } from '@/service/ServiceUserAccountScore';
import { ServiceUserRecordPromotionRegister } from '@/service/ServiceUserRecordPromotionRegister';
import { as, withSandbox } from '../testing';
import { cards } from '../world/cards';
import { accounts, audit } from '../world/ledger';
import { putOnSale } from '../world/listings';
import { messageBox } from '../world/messageBox';
import { logins, type Person, people } from '../world/people';
import { pointsMall } from '../world/pointsMall';
import { referrals } from '../world/referrals';
import { setStreak } from '../world/signIns';
import { stores } from '../world/stores';
import { webLogins } from '../world/webLogins';

withSandbox();

const somebody = (points = 0) => people.settle({ points });
const pointsOf = ({ id }: Person) => accounts.points(id).amount;

// Each row holds the length of the earlier streak, how many days ago it ended, and the expected
// reply. A streak of 2 that ended yesterday becomes day 3, while one of 5 that ended two days ago
// starts again at 1.
test.each([
  ['goes on from yesterday', 2, 1, { continous_sign_days: 3, add_sign_integral: 7 }],
  ['keeps the highest reward', 30, 1, { continous_sign_days: 31, add_sign_integral: 20 }],
  ['begins anew after a day without', 5, 2, { continous_sign_days: 1, add_sign_integral: 5 }],
])('a streak of sign-ins %s, once a day whatever the phone says', async (_, days, ago, reply) => {
  const me = somebody();
  setStreak(me.id, days, ago);
  const sign = (sign_time: string) =>
    as(me, () => new ServiceMine().callSign({ sign_address: '人民广场', sign_time }));
  // The second call claims to be a day later and is still refused, because the sandbox goes by its
  // own clock and not by sign_time. The points afterwards equal one reward, so the refused call
  // added nothing.
  expect((await sign('2030-01-01 08:00:00')).data).toMatchObject(reply);
  expect((await sign('2030-01-02 08:00:00')).success).toBe(false);
  expect(pointsOf(me)).toBe(reply.add_sign_integral);
});

describe('the points mall', () => {
  // The account type of the store decides whether its listing can be had for points, so a test
  // varies only that.
  function offer(accountType: number = AccountType.AccountType_IntegralStore) {
    const { ownerId: seller } = stores.open(somebody(), { accountType });
    return putOnSale({ seller, name: '咖啡券', price: 40, stock: 5 });
  }
  const exchange = (me: Person, good_id: string, count: number) =>
    as(me, () =>
      new ServiceUserAccountScore().callExchangeScore({ active_id: pointsMall.id, good_id, count }),
    );

  test('puts a card into the bag for each copy', async () => {
    const [me, listing] = [somebody(100), offer()];
    // Two copies at 40 leave 20 of the 100 points and 3 of the 5 in stock. The audit's points have
    // to sum to 0 even after the exchange.
    await exchange(me, listing.id, 2);
    expect(cards.of(me.id).map(({ card_name }) => card_name)).toEqual(['咖啡券', '咖啡券']);
    expect([pointsOf(me), listing.stock, audit().pointsSum]).toEqual([20, 3, 0]);
  });

  // The counts also fix the order of the checks. 3 copies cost 120 and fail on points alone. 6
  // copies exceed both the points and the stock, and the stock is reported. 101 copies exceed
  // everything, and the limit per exchange is reported.
  test.each([
    [3, '积分不足'],
    [6, '库存不足'],
    [101, '最多兑换100次'],
    [0, '购买数量不正确'],
    [-1, '购买数量不正确'],
    [1.5, '购买数量不正确'],
  ])('refuses %d copies, and nothing moves', async (count, message) => {
    const [me, listing] = [somebody(100), offer()];
    expect((await exchange(me, listing.id, count)).code_message).toBe(message);
    expect([pointsOf(me), listing.stock, cards.of(me.id)]).toEqual([100, 5, []]);
  });

  test('gives nothing for points that is sold for money', async () => {
    // The person holds 100 points and one copy costs 40, so the refusal can only come from the
    // kind of store.
    const { id } = offer(AccountType.AccountType_User);
    expect((await exchange(somebody(100), id, 1)).success).toBe(false);
  });
});

test('a referrer is named once, in time, and never in a circle', async () => {
  const [first, second, third, late] = [somebody(), somebody(), somebody(), somebody()];
  const promotion = new ServiceUserRecordPromotionRegister();
  const bind = async (me: Person, { phone }: { phone: string }) =>
    (await as(me, () => promotion.callBindPromoteUser({ phone }))).success;
  // Moves the registration back by 73 hours, past the time in which a referrer may still be named.
  late.registeredAt -= 73 * 3_600_000;

  // Builds a chain by both ways of binding: first refers second through a link, and second refers
  // third through a phone number.
  referrals.followLink(second, String(first.accountId));
  expect(await bind(third, second)).toBe(true);
  // In turn: third already has a referrer, first would close the circle, first names themselves,
  // the number belongs to nobody, and late comes too late.
  for (const [me, referrer] of [
    [third, first],
    [first, third],
    [first, first],
    [first, { phone: '13000000000' }],
    [late, first],
  ] as const) {
    expect(await bind(me, referrer)).toBe(false);
  }
  // Each binding gives 50 points to both sides. Second takes part in two and has 100, first and
  // third in one each, and the refused attempts gave nothing.
  expect([first, second, third, late].map(pointsOf)).toEqual([50, 100, 50, 0]);
  expect((await as(second, () => promotion.callPromoteToMeUser())).data.id).toBe(first.id);
});

describe('a web login', () => {
  const accept = async (me: Person, { code: url }: { code: string }) =>
    (await as(me, () => new ServiceUser().callAppWebScanLoginAccept({ url }))).success;

  test('belongs to who accepts it first, and is spent once the page has confirmed', async () => {
    const [me, login] = [somebody(), webLogins.open('management')];
    // Confirming before anybody has accepted must leave the login waiting and not use it up.
    webLogins.confirm(login);
    expect(login.state).toBe('waiting');
    // Accepting again as the same person succeeds, so a repeated request does no harm; another
    // person is refused from then on.
    expect([await accept(me, login), await accept(me, login)]).toEqual([true, true]);
    expect(await accept(somebody(), login)).toBe(false);
    webLogins.confirm(login);
    expect([login.state, login.person, await accept(me, login)]).toEqual(['signedIn', me, false]);
  });

  test('needs a live code, for the business side a store, and the session that accepted', async () => {
    const [me, login] = [somebody(), webLogins.open('business')];
    expect(await accept(me, { code: `${login.code}0` })).toBe(false);
    expect(await accept(me, login)).toBe(false);
    stores.open(me);
    expect(await accept(me, login)).toBe(true);
    // The login was accepted in a session that is now closed, so confirming it must end in expiry
    // and not sign anybody in.
    logins.closeAll(me);
    webLogins.confirm(login);
    expect(login.state).toBe('expired');
  });
});

test('a profile that is saved without a new picture keeps its own', async () => {
  const me = people.settle({ header_image_id: 'portrait' });
  // Only the nickname is filled in. The picture field goes out with its initial value, which must
  // not overwrite the stored portrait.
  const request = { ...new RequestSavePersonalInfo(), nick_name: '新名字' };
  await as(me, () => new ServicePersonalInfo().callSavePersonalInfo(request));
  expect(me.profile).toMatchObject({ nick_name: '新名字', header_image_id: 'portrait' });
});

test("merchants' messages and the system's are told apart", async () => {
  const me = somebody();
  // A message sent without a type lands in the system's list, one of type 2 in the merchants'
  // list.
  messageBox.send(me.id, { title: '欢迎', text: '' });
  messageBox.send(me.id, { title: '已发货', text: '', type: 2 });
  const history = new ServicePushMessageHistory();
  expect(await as(me, () => history.callBusinessNewsList(''))).toMatchObject([
    { msg_title: '已发货' },
  ]);
  expect(await as(me, () => history.callSystemMessageList(''))).toMatchObject([
    { msg_title: '欢迎' },
  ]);
});
