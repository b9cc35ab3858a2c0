/*
 * Turns a rule into titled groups of label and value texts by way of one table. A group's flag
 * decides whether it appears, and an empty value drops its line, so the helpers answer with an
 * empty string for what is not set.
 */
import { datePart } from '@/core/dateFormat';
import { yuan } from '@/core/money';
import { type CardRule, CardRuleOptions, validityOf } from '@/service/records/CardRule';

/**
 * Both answers are text, so such a line stays whenever its group is shown.
 */
const yesOrNo = (flag: boolean) => (flag ? '是' : '否');

/** The first choice of each list means "not set"; one that the list lacks says nothing either. */
const choice = (list: keyof typeof CardRuleOptions, at: number) =>
  (at && CardRuleOptions[list][at]) || '';

/**
 * Zero counts as not set; 1 reads 0.01.
 */
const money = (fen: number) => (fen ? yuan(fen) : '');

type Item = [label: string, value: string];

/** The groups of a rule that are set, each with those of its items that say something. */
export function ruleTexts(rule: CardRule): { title: string; items: Item[] }[] {
  // Groups and lines appear in this order. The discount is in hundredths like the money, so 850
  // means 8.5折.
  const groups: [isSet: boolean, title: string, ...items: Item[]][] = [
    [
      rule.has_base,
      '基础规则',
      ['有效期 :', validityOf(rule)],
      ['金额限制 :', rule.base_money_limit],
      ['特殊日期 :', rule.base_special_time],
      ['卡片类型 :', choice('cardUseType', rule.base_card_use_type)],
    ],
    [
      rule.has_special,
      '特殊规则',
      ['身份限制 :', choice('identityLimit', rule.spec_identity_limit)],
      ['指定店铺 :', rule.spec_shop_limit_name],
      ['消费短信提醒 :', yesOrNo(rule.spec_is_consume_sms)],
      ['是否是实名制 :', yesOrNo(rule.spec_is_real_name)],
      ['消费验证方式 :', choice('consumeVerifyType', rule.spec_verify_type)],
    ],
    [
      rule.has_integral,
      '积分规则',
      ['积分比率 :', rule.integral_ratio ? `100￥ = ${rule.integral_ratio}` : ''],
      ['特殊日期 :', choice('specialTime', rule.integral_special_data)],
      ['日期 :', datePart(rule.integral_date)],
      ['特别品类 :', rule.integral_type],
    ],
    [
      rule.has_recharge,
      '充值规则',
      ['面值 :', money(rule.recharge_face_value)],
      ['次数 :', choice('rechargeNumber', rule.recharge_number)],
      ['金额 :', money(rule.recharge_money_limit)],
    ],
    [
      rule.has_discount,
      '折扣规则',
      ['折扣 :', rule.discount ? `${yuan(rule.discount)}折` : ''],
      ['面值 :', money(rule.dis_count_face_value)],
    ],
  ];
  // A group whose lines are all empty keeps its title, with no items.
  return groups
    .filter(([isSet]) => isSet)
    .map(([, title, ...items]) => ({ title, items: items.filter(([, value]) => value) }));
}
