/*
 * Checks which fields a card's text yields and in what form.
 */
import { expect, test } from 'vitest';
import { identityOf } from './documents';

// A second colon splits `姓名:甲:乙` into three parts, so it is skipped; `constructor` is no own
// label.
test.each([
  ['', {}],
  ['姓名:甲,本国姓名:乙,性别:男,民族:汉', { name: '乙', sex: 1, nation: '汉族' }],
  [
    '性别:M,出生日期:1990-06-15,身份证号码: 1',
    { sex: 0, birthday: '1990-06-15', documentNumber: ' 1' },
  ],
  ['住址:1号楼,2室,姓名:甲:乙,constructor:x', { address: '1号楼' }],
])('an identity card that reads "%s"', (message, identity) => {
  expect(identityOf(message)).toEqual(identity);
});
