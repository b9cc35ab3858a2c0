/*
 * Checks the plain functions behind the card bag's forms by calling them directly, with no screen
 * rendered and no service called. Card entries go through `withShop`, `withRange` and `withNumber`
 * and end in `requestOf`; rules go from `draftOf` to `writtenRule`; a card's worth goes to
 * `crossedLimit`. The tests share no state, so their order does not matter.
 */
import { expect, test } from 'vitest';
import { CardRule, RequestAddCardRulerInfo } from '@/service/records/CardRule';
import { ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import { RequestAddCard } from '@/service/ServiceCardBagManager';
import { type CardEntry, requestOf, withNumber, withRange, withShop } from './cardEntry';
import { crossedLimit } from './contentLimits';
import { draftOf, type RuleDraft, writtenRule } from './ruleDraft';

/**
 * Later spreads win: the request's defaults, then this baseline, then the fields of the test. The
 * shop 青禾 and the card 借书证 are what the expected names further down are built from.
 */
const entry = (fields: Partial<CardEntry>): CardEntry => ({
  ...new RequestAddCard(),
  shop_name: '青禾',
  card_name: '借书证',
  card_type: 1,
  number: '',
  ...fields,
});

// Range 2 adds the city to the simple name, 1 leaves the simple name bare and 3 takes the full
// name. With no place the result must hold the range alone, so that no shop name is made up.
test('the shop’s name follows the range, unless no shop has been picked', () => {
  const names = { name: '青禾(花园店)', simple_name: '青禾', city: '上海市' };
  const place = { ...new ResponseRadiusPOIData(), ...names };
  expect(withShop(place)).toMatchObject({ use_range: 2, shop_name: '青禾(上海市)' });
  expect(withRange({ place }, 1).shop_name).toBe('青禾');
  expect(withRange({ place }, 3).shop_name).toBe('青禾(花园店)');
  expect(withRange({}, 1)).toEqual({ use_range: 1 });
});

// A number that goes from empty to '1' turns sharing on, while growing from '1' to '12' does not.
// Clearing it turns sharing off again, and a card of type 2 stays unshared.
test.each([
  [{}, '1', true],
  [{ number: '1' }, '12', false],
  [{ number: '1', is_shared: true }, '', false],
  [{ card_type: 2 }, '1', false],
])('%o with the number %j is shared: %s', (fields, number, isShared) => {
  expect(withNumber(entry(fields), number).is_shared).toBe(isShared);
});

// Kind 4 keeps its typed name. A coupon, kind 3, gets its suffix when new and the bare shop name
// when edited.
test.each([
  [1, true, '青禾会员卡'],
  [2, true, '青禾储值卡'],
  [4, true, '借书证'],
  [3, true, '青禾优惠券'],
  [3, false, '青禾'],
])('a card of kind %i, new: %s, is sent as %s', (card_type, isNew, name) => {
  expect(requestOf(entry({ card_type }), card_type === 3, isNew).card_name).toBe(name);
});

// The second half searches the request's whole JSON text, so that a leak under another field name
// would fail too.
test('an emptied number sends the stored envelope, a typed one a new envelope and nothing plain', () => {
  const stored = { card_number: 'sealed', secret_key: 'key' };
  expect(requestOf(entry(stored), false, false)).toMatchObject({ ...stored, use_range: 3 });
  const sent = JSON.stringify(requestOf(entry({ ...stored, number: 'ZY-2048' }), false, false));
  expect(sent).not.toMatch(/sealed|ZY-2048/);
});

// The second row hands in `has_base: true` and still expects no group: the flags are worked out
// anew after the draft is spread. In the last row '25.5' becomes 2550 fen, which is not zero.
test.each<[Partial<RuleDraft>, string[]]>([
  [{}, []],
  [{ spec_is_consume_sms: true, has_base: true }, []],
  [{ base_card_use_type: 1, spec_verify_type: 2 }, ['has_base', 'has_special']],
  [{ integral_date: '2030-01-01', dis_count_face_value: 1 }, ['has_integral', 'has_discount']],
  [{ rechargeAmount: '25.5' }, ['has_recharge']],
])('a rule with %o has the groups %j', (fields, groups) => {
  const written = writtenRule('id', { ...draftOf(new CardRule()), ...fields }, [], 0);
  const flags = Object.entries(written).filter(([name, isSet]) => name.startsWith('has_') && isSet);
  expect(flags.map(([name]) => name)).toEqual(groups);
});

// 115 fen is typed as 1.15 yuan, and 1.15 * 100 is slightly below 115 in floating point, so
// cutting off decimals would lose a fen. Cover 2 lies outside two pictures, hence 'a'.
test('a rule is written back in fen and whole days, with its first picture for a cover that is gone', () => {
  const rule = {
    ...new CardRule(),
    recharge_money_limit: 115,
    base_end_time: '2030-01-01 08:00:00',
  };
  expect(writtenRule('id', draftOf(rule), ['a', 'b'], 2)).toMatchObject({
    recharge_money_limit: 115,
    base_end_time: '2030-01-01',
    cover_image: 'a',
  });
});

// `JSON.stringify` drops keys whose value is undefined, so an undefined cover is not sent at all.
test('without pictures a rule names no cover', () => {
  expect(JSON.stringify(new RequestAddCardRulerInfo())).not.toContain('cover_image');
  expect(writtenRule('id', draftOf(new CardRule()), [], 0).cover_image).toBeUndefined();
});

// '0.995' rounds to 100 fen, which equals the lower limit and so does not cross it. 'abc' becomes
// NaN, for which both comparisons are false, whereas an empty text counts as 0.
test.each([
  ['5000', '元', '最高价格4000元'],
  ['', '元', '最低价格1元'],
  ['0.995', '元', undefined],
  ['abc', '元', undefined],
  ['20', '折', '最高折扣10折'],
] as const)('a worth of %j %s is told %s', (text, unit, message) => {
  expect(crossedLimit(text, unit)?.message).toBe(message);
});
