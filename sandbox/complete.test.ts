/*
 * Checks that gaps take their declared defaults: a row without labels gets an empty list, an empty
 * label its text.
 */
import { expect, test } from 'vitest';
import { listOf } from '@/core/records';
import { complete } from './complete';

class Label {
  text = '';
}

class Person {
  name = '';
  labels = listOf(Label);
}

test('completes an answer down to the last row', () => {
  const answer = [{ name: '一' }, { labels: [{}] }];
  expect(complete(listOf(Person), answer)).toEqual([
    { name: '一', labels: [] },
    { name: '', labels: [{ text: '' }] },
  ]);
});
