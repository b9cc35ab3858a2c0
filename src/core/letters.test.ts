/*
 * Checks how names are grouped, sorted and searched by their sounds.
 */
import { expect, test } from 'vitest';
import { letterSections, nameMatches } from './letters';

test('names stand under the first letter of their pinyin, others first', () => {
  const names = [
    '王小明',
    'alice',
    '阿明',
    '🌸花',
    '曾理',
    '123',
    '王安',
    '',
    '周五',
    '赵七',
    '张四',
  ];
  // 曾 gets its Z from the surnames table. The empty name has no initial and falls to "#", which
  // sorts before the letters.
  expect(letterSections(names, (name) => name)).toEqual([
    { key: '#', data: ['', '🌸花', '123'] },
    { key: 'A', data: ['阿明', 'alice'] },
    { key: 'W', data: ['王安', '王小明'] },
    { key: 'Z', data: ['曾理', '张四', '赵七', '周五'] },
  ]);
});

// "xm" is found inside the initials "wxm", not only at their start.
test.each([
  ['王小明', '小', true],
  ['王小明', 'xm', true],
  ['王小明', 'WX', true],
  ['Alice', 'lic', true],
  ['王小明', '红', false],
  ['王小明', 'zz', false],
])('%s is found by %s: %s', (name, text, isFound) => expect(nameMatches(name, text)).toBe(isFound));
