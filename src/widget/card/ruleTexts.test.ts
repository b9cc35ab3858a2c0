/*
 * Sets a few fields on a fresh `CardRule` and compares all titles and items, joined by spaces,
 * with one string.
 */
import { expect, test } from 'vitest';
import { CardRule } from '@/service/records/CardRule';
import { ruleTexts } from './ruleTexts';

// A value without its group's flag, like the 850, gives nothing; a flag without values still gives
// the title.
test.each<[Partial<CardRule>, string]>([
  [{ discount: 850 }, ''],
  [{ has_discount: true }, '折扣规则'],
  [{ has_base: true, base_start_time: '2030-01-01 08:00:00' }, '基础规则 有效期 :2030-01-01至'],
  [{ has_base: true, base_card_use_type: 9 }, '基础规则'],
  [{ has_special: true }, '特殊规则 消费短信提醒 :否 是否是实名制 :否'],
  [
    { has_recharge: true, recharge_face_value: 1, recharge_number: 10 },
    '充值规则 面值 :0.01 次数 :10',
  ],
])('%o reads %j', (fields, text) => {
  const groups = ruleTexts({ ...new CardRule(), ...fields });
  const lines = groups.flatMap(({ title, items }) => [
    title,
    ...items.map((item) => item.join('')),
  ]);
  expect(lines.join(' ')).toBe(text);
});
