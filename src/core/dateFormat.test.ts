/*
 * Checks patterns against one local time, whose month index 1 is February.
 */
import { expect, test } from 'vitest';
import { Format } from './dateFormat';

// Only the first run of a letter is replaced, so the second `yyyy` stays.
test.each([
  ['yyyy-MM-dd hh:mm:ss', '2019-02-03 14:05:09'],
  ['yy/M/d h:m:s', '19/2/3 14:5:9'],
  ['q S', '1 7'],
  ['yyyy yyyy', '2019 yyyy'],
])('%s', (pattern, text) => {
  expect(Format(new Date(2019, 1, 3, 14, 5, 9, 7), pattern)).toBe(text);
});
