/*
 * Feeds the parser of the page's messages with malformed input and with prices.
 */
import { expect, test } from 'vitest';
import { fenOf, logoOf, readFlights } from './FlightRecord';

// Of the entries only `odd` has a flight number and stays; its wrongly typed texts become empty,
// and the number 7 is dropped.
test('whatever the page posts becomes whole flights, or nothing', () => {
  for (const message of ['<html>', '{}', 'null']) expect(readFlights(message)).toBeUndefined();
  const odd = { airFlight: ['AB12', 7], abbr: {}, seat_row: [null, { price: 5 }] };
  const flights = readFlights(JSON.stringify([null, 'x', [], { abbr: 'no number' }, odd])) ?? [];
  expect(flights).toMatchObject([
    { airFlight: ['AB12'], abbr: '', flight_detail_section: [], seat_row: [{ price: '' }] },
  ]);
  expect(flights.map(logoOf)).toEqual(['']);
});

// "1280" fails for want of a currency sign.
test.each([
  ['￥9.99', 999],
  ['¥1,280', 128_000],
  ['售罄', undefined],
  ['￥', undefined],
  ['1280', undefined],
  ['￥-5', undefined],
])('the price %s is %s fen', (price, fen) => expect(fenOf(price)).toBe(fen));
