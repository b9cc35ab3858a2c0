/*
 * Pins the exact results of the text, money, time, colour, cipher and logo helpers of `Util`, and
 * of the validation rules that it spreads in. Expected values are written out by hand or built
 * from inputs made in the test, so a changed edge case shows at once. The tests need no order
 * among themselves. Only the last one touches shared state, the `AppEvents` emitter.
 */
import { describe, expect, it, vi } from 'vitest';
import { AESEncryption, md5 } from './cipher';
import { ImageRoots } from './config';
import { AppEvents, FeedbackEvents } from './events';
import { ShopLogoNames, Util } from './Util';
import { validators } from './validators';

describe('validators', () => {
  // Each row holds a rule's name, texts that it must accept and texts that it must refuse. The
  // accepted 2019-02-31 shows that `IsData` checks the ranges of month and day, not the calendar.
  const cases: [keyof typeof validators, accepted: string[], refused: string[]][] = [
    [
      'IsCorrectPhone',
      ['13912345678', '19900000000'],
      ['12912345678', '139123456789', '1391234567', ' 13912345678', ''],
    ],
    [
      'IsCorrectPass',
      ['abc_12', 'a'.repeat(20)],
      ['abc12', 'a'.repeat(21), 'abc-123', '密码密码密码'],
    ],
    [
      'IsRegisterCorrectPass',
      ['abc123', '(12345)', 'ab cd!'],
      ['123456', 'abcdef', '()()()', 'ab12', 'a1'.repeat(11)],
    ],
    ['IsEmail', ['li_1@mail.example.com ...'], ['li@mail', '@mail.com', 'a b@mail.com']],
    ['IsCarCode', ['沪A12345', '京AD12345', '粤Z1234港'], ['沪a12345', '沪A1234', 'A12345', '']],
    ['IsMoney', ['1', '100', '10.05', '0.01'], ['0', '01', '1.10', '0.0', '1.', '-1']],
    ['isMoney', ['0', '1', '10.50', '0.5', '0.00'], ['01', '1.234', '.5', '1.', '1e3']],
    [
      'IsData',
      ['2019-02-31', '1000-12-01'],
      ['2019-13-01', '2019-00-10', '2019-2-1', '0999-01-01', '2019-01-32'],
    ],
    ['IsTime', ['00:00', '23:59'], ['24:00', '9:00', '09:60', '09:00:00']],
    ['hourRegExp', ['23:59:59'], ['23:59', '23:59:60']],
    ['IsAddress', ['人民大道1-2号A座'], ['人民 大道', '', '人民大道，1号']],
    ['IsChinese', ['李雷abc'], ['李a', 'ab李雷']],
    [
      'IsBankAccount',
      ['1'.repeat(15), '1'.repeat(16), '1'.repeat(19)],
      ['1'.repeat(17), '1'.repeat(18), `${'1'.repeat(15)}a`],
    ],
    [
      'IsWebsite',
      ['www.example.com', 'a-b.cn'],
      ['example', '-a.com', 'a..com', 'http://a.com', 'a.c0m'],
    ],
    ['IsTelephone', ['021-12345678', '0571-1234567'], ['021-123456', '21-12345678', '02112345678']],
    [
      'IsDutyParagraph',
      ['A'.repeat(15), '1'.repeat(18), '1'.repeat(20)],
      ['1'.repeat(16), '1'.repeat(19), 'a'.repeat(15)],
    ],
    ['IsNumber', ['', '0123'], ['1.2', '-1']],
    ['IsAllNum', [' 12abc', '-.5', '3'], ['abc', '', '.a']],
    ['IsChineseCharacters', ['权益'], ['', '权益1']],
    ['IsContainCharacters', ['ab权c', 'ab\n权'], ['abc', '权\nab']],
    ['IsContainEmoji', ['好😀', '🎁'], ['好', '☺']],
    ['IsLetterOrNumber', ['', 'a1'], ['a_1', 'a 1']],
    [
      'isCorretCardNum',
      ['1'.repeat(15), '1'.repeat(18), `${'1'.repeat(17)}x`],
      ['1'.repeat(16), `X${'1'.repeat(17)}`],
    ],
  ];

  it.each(cases)('%s', (rule, accepted, refused) => {
    // Filtering down to the misjudged texts makes a failure print those very texts, where a plain
    // true or false would hide them.
    expect(accepted.filter((text) => !validators[rule](text))).toEqual([]);
    expect(refused.filter((text) => validators[rule](text))).toEqual([]);
  });
});

it('cuts amounts after two decimals and keeps what binary fractions lose', () => {
  // 1.999 becomes "1.999" and loses its last digit, giving 1.99, while 1.9996 is already "2.000"
  // after rounding to three decimals. An empty text counts as zero.
  expect([1.9996, 1.999, 19.99, 1.15, '3', '', 0].map(Util.fomartMoney)).toEqual([
    '2.00',
    '1.99',
    '19.99',
    '1.15',
    '3.00',
    '0.00',
    '0.00',
  ]);
  // In binary fractions 19.99 * 100 is 1998.9999999999998, so cutting instead of rounding would
  // lose a cent.
  expect([19.99, 0.29, '1.1', 4.35].map(Util.elementConvertCent)).toEqual([1999, 29, 110, 435]);
});

it('reads local times', () => {
  // `new Date('2019-02-13')` would mean midnight UTC; the separate parts mean local midnight.
  // Months count from 0, so 1 is February.
  expect(Util.getDate('2019-02-13')).toEqual(new Date(2019, 1, 13));
  expect(Util.getDate1('2019-02-13 14:05:09')).toEqual(new Date(2019, 1, 13, 14, 5, 9));
  expect(Util.getFormatDateStr(Util.getTimestamp('2019-02-13 04:05:09'))).toBe(
    '2019-02-13 04:05:09',
  );
});

// Bit 0 is Monday, so 0b0000101 gives Monday and Wednesday, each followed by a space. In 255 the
// eighth bit belongs to no day and is ignored.
it.each([
  [0, ''],
  [0b0000101, '周一 周三 '],
  [0b1000000, '周日 '],
  [127, '每天'],
  [255, '每天'],
])('names the days of the mask %i', (mask, text) =>
  expect(Util.getThreshold2Week(mask)).toBe(text),
);

it('decodes a card number with the IV and key of its secret key', () => {
  // Each MD5 text is 32 characters long, which is where the secret key is split.
  const [iv, key] = [md5('iv'), md5('key')];
  expect(Util.getAESDecodeCardNumber(iv + key, AESEncryption('6200 会员', key, iv))).toBe(
    '6200 会员',
  );
});

it('keeps colours as numbers and texts', () => {
  // The top byte ff is masked away, and the leading zeros of 005fb3 have to survive as text.
  expect(Util.getColorHexStringWithColorNumberValue(0xff00_5f_b3)).toBe('#005fb3');
  expect(Util.getColorNumberWithHexString('#5FB3FF')).toBe(0x5fb3ff);
  expect(Util.getRGBArrayWithNumberColorValue(0x5fb3ff)).toEqual([0x5f, 0xb3, 0xff]);
});

it('writes each half of a surrogate pair as three bytes', () => {
  expect(Util.stringToByte('aé权')).toEqual([...new TextEncoder().encode('aé权')]);
  // The halves d83d and de00 are encoded separately, six bytes in all; `TextEncoder` would write
  // four for the whole character.
  expect(Util.stringToByte('😀')).toEqual([0xed, 0xa0, 0xbd, 0xed, 0xb8, 0x80]);
});

it('finds the logo of a branch, the earlier file first', () => {
  // The shop's name comes from the list itself, so the list must keep a `.jpeg` entry, and no
  // earlier file's name may be part of that shop's name.
  const doubled = ShopLogoNames.find((name) => name.endsWith('.jpeg')) as string;
  const shop = doubled.replace('.jpeg', '');
  expect(Util.shopImage(`${shop}（人民路店）`)).toBe(ImageRoots.SHOP_IMAGE + doubled);
  expect(Util.shopImage('无名小店')).toBe('');
});

it('never clears a running toast with an empty text', () => {
  const listener = vi.fn();
  const subscription = AppEvents.addListener(FeedbackEvents.eventCommonError, listener);
  Util.showError('');
  Util.showMessage('');
  subscription.remove();
  // One call is expected from two: the empty error sends nothing, while the empty message is
  // replaced by its default text.
  expect(listener.mock.calls).toEqual([['操作成功！']]);
});
