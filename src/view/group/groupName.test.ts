import { expect, test } from 'vitest';
import { groupName } from './groupName';

test.each([
  [['小雨', '阿杰', '陈默'], '小雨、阿杰、陈默'],
  [['小雨', '阿杰', '陈默', '大鹏'], '小雨、阿杰、陈默、大鹏'],
  [['小雨', '阿杰', '陈默', '大鹏', '苏苏', '曼曼'], '小雨、阿杰、陈默、大鹏……'],
  [['', '阿杰', '陈默'], '阿杰、陈默'],
  [['一个长达十个字的好昵称', '阿杰'], '一个长达十个字的好昵称……'],
])('a group of %j is called %s', (names, name) => expect(groupName(names)).toBe(name));
