/*
 * Checks how recognised text is split into pairs and told apart by kind, and how a card is located
 * from the code on it.
 */
import { expect, test } from 'vitest';
import { pairsOf, RecogType } from './documents';
import { findPart, isSpecimenOf, specimenLayout } from './specimens';

test('a read is taken as it stands, without what is no pair', () => {
  expect(pairsOf('姓名: 林,住址,时间:8:30,性别:')).toEqual([
    ['姓名', ' 林'],
    ['性别', ''],
  ]);
});

test("the driver's licence does not pass for the car's", () => {
  expect(isSpecimenOf(RecogType.RecogTypePlate, '姓名:林,准驾车型:C1')).toBe(true);
  expect(isSpecimenOf(RecogType.RecogTypeDrive, '姓名:林,准驾车型:C1')).toBe(false);
});

// A code 312 wide means a card of 960 by 600 that begins 608 left of it and 256 above. At x 500
// the card would begin at -108, so it is cut to 0 and 852 remain. Width 0 yields the whole photo.
test.each([
  ['whole', { x: 708, y: 456, width: 312 }, { x: 100, y: 200, width: 960, height: 600 }],
  ['over the edges', { x: 500, y: 656, width: 312 }, { x: 0, y: 400, width: 852, height: 500 }],
  ['at an unknown place', { x: 0, y: 0, width: 0 }, { x: 0, y: 0, width: 1200, height: 900 }],
])('a card that lies %s is cut out within the photo', (_, code, card) => {
  const photo = { width: 1200, height: 900 };
  expect(findPart(specimenLayout.card, { ...code, height: code.width }, photo)).toEqual(card);
});
