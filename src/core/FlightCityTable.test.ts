/*
 * Checks the rows behind FlightCityTable for order and form, then looks up a few known places.
 */
import { expect, test } from 'vitest';
import { FlightCityTable } from './FlightCityTable';

test.each(Object.entries(FlightCityTable))('the %s places are in order', (list, groups) => {
  const places = groups.flatMap(({ city }) => city);
  // Ids are unique within one list only: 3 is Beijing in civil and Bangkok in international.
  expect(new Set(places.map(({ id }) => id)).size).toBe(places.length);
  expect(new Set(places.map(({ acronym }) => acronym)).size).toBe(places.length);
  // The country is not held to Chinese characters, since a row may give a code such as BF; but 中国
  // belongs in civil and nowhere else.
  const isSound = ({ city, name, mark, acronym }: (typeof places)[number]) =>
    (city === '中国') === (list === 'civil') &&
    /^\p{Script=Han}/u.test(name) &&
    /^[A-Z][\w '/().-]*$/.test(mark) &&
    /^[A-Z]{3}$/.test(acronym);
  // Comparing the failing rows with an empty list makes a failure print them.
  expect(places.filter((place) => !isSound(place))).toEqual([]);
  for (const { city } of groups) expect(city).toEqual(city.toSorted((a, b) => a.id - b.id));
});

test.each([
  ['civil', 0, '中国', '上海', 'Shanghai', 'SHA'],
  ['civil', 3, '中国', '北京', 'Beijing', 'BJS'],
  ['civil', 6, '中国', '杭州', 'Hangzhou', 'HGH'],
  ['civil', 7, '中国', '广州', 'Guangzhou', 'CAN'],
  ['international', 3, '泰国', '曼谷', 'Bangkok', 'BKK'],
  ['international', 7, '英国', '伦敦', 'London', 'LON'],
  ['international', 123, '香港', '香港', 'Hong Kong', 'HKG'],
  ['international', 7973, 'BF', '迪波果', 'Diebougou', 'XDE'],
] as const)('%s place %i is in %s: %s', (list, id, city, name, mark, acronym) => {
  // Groups go by the first letter of mark, so Hong Kong is looked for under H.
  const group = FlightCityTable[list].find(({ title }) => title === mark[0]);
  expect(group?.city).toContainEqual({ id, city, name, mark, acronym });
});
