/*
 * Edits the terms of a provider's offer and supplies the rules for checking them. `provideTermsOf`
 * fills every missing term with a default, and the owner of the form holds the resulting values.
 * `ProvideForm` writes changes back through `set` and keeps only the chosen concession type for
 * itself. Switching the type or the source also resets the terms that depend on it, so that no
 * hidden value is sent along.
 */
import { useState } from 'react';

import { UserMarketPaymentType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { yuan } from '@/core/money';
import {
  concessionOf,
  isDiscount,
  marginFromField,
  marginInField,
  mostMarginPercent,
  wrongDiscount,
} from '@/core/offerTerms';
import { DiscountFrom } from '@/service/ServiceMarketPayment';
import { DropDown } from '@/widget/form/DropDown';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import type { Form, Rules } from '@/widget/form/useForm';
import { Section } from '@/widget/row/Section';
import { Unit } from './offerParts';
import { TimeLimitInput } from './TimeLimitInput';
import {
  ConcessionFields,
  concessionTypeOf,
  MoneyField,
  OptionalFields,
  RemarkRow,
} from './termFields';
import { windowRefusal } from './timeWindow';

/** What a provider offers, under the names and in the units of the requests. */
export const provideTermsOf = ({
  concessional_discount = 0,
  concessional_money = 0,
  concessional_lower = 0,
  concessional_upper = 0,
  margin = 0,
  remark = '',
  discount_from_type = 0,
  discount_from_text = '',
  limit_start_time = '',
  limit_end_time = '',
} = {}) => ({
  ...{ concessional_discount, concessional_money, concessional_lower, concessional_upper },
  ...{ margin, remark, discount_from_type, discount_from_text, limit_start_time, limit_end_time },
});

/**
 * Derived from the defaults above, so a term added there is known here too, and none is optional.
 */
export type ProvideTerms = ReturnType<typeof provideTermsOf>;

/** Without the one for the deposit, which each form words in its own way. */
export const provideRules: Rules<ProvideTerms> = {
  // A concession needs money or a discount. With money at 0, a discount of 85 passes and one of 0
  // is refused; any other money below 1, such as -5, is refused as a wrong price.
  concessional_money: (money, { concessional_discount }) =>
    money === 0
      ? !concessional_discount && '请输入正确的价格或折扣'
      : money < 1 && '请输入正确的价格',
  // 0 stands for no discount and is left to the rule for the money, which sees both.
  concessional_discount: (discount) => discount !== 0 && !isDiscount(discount) && wrongDiscount,
  // An upper limit of 0 counts as none. Any other has to lie above the lower one: 8000 over 5000
  // passes, 5000 over 8000 does not.
  concessional_upper: (upper, { concessional_lower }) =>
    upper !== 0 && upper <= concessional_lower && '最高金额不能小于最低金额',
  // The end is judged together with the other terms, so its own value is not used alone.
  limit_end_time: (_, terms) => windowRefusal(terms),
};

/**
 * Gives the message, or `false` when there is nothing to refuse. Whole numbers are tested first,
 * which stops both 12.5 and NaN before the comparison with the limit.
 */
export function marginRefusal(percent: number): string | false {
  if (!Number.isInteger(percent)) return '保证金请输入整数百分比';
  return percent > mostMarginPercent && '保证金不能大于总额的50%';
}

/**
 * The deposit is converted between field and request by this kind, for a pooled bill as well.
 */
const kind = UserMarketPaymentType.UserMarketPaymentType_PayForOther;

/** By `ConcessionalType`, and by `DiscountFrom`. */
const types = ['折扣', '优惠金额', '优惠折扣和优惠金额'];
const sources = ['无', '会员卡', '优惠券', '特殊银行卡', '特殊身份'];
/**
 * Saved as words and not by position. A word changed here would no longer be found by `indexOf` in
 * offers saved with the old one.
 */
const identities = ['学生', '老人', '军人', '教师'];

const { DiscountFrom_UnSet: noSource, DiscountFrom_SpecialIdentity: byIdentity } = DiscountFrom;

interface ProvideFormProps {
  /** Its owner checks and sends the values. After a reset it gives this form a new `key`. */
  form: Form<ProvideTerms>;
  /** 1 for a pooled bill, which has no source. */
  currentType?: number;
}

/** The terms of a provider's offer. */
export function ProvideForm({ form, currentType = 0 }: ProvideFormProps) {
  const { values, set } = form;
  const { discount_from_type: source, discount_from_text: sourceText } = values;
  // Read from the values only once. Worked out anew each time, the choice would be lost as soon as
  // `chooseType` sets both amounts to 0. This is why a reset needs a new `key`.
  const [type, setType] = useState(() => concessionTypeOf(values));

  // Another type clears discount and money together; choosing the same one again keeps what was
  // typed. The fields are keyed by type and so start afresh with it.
  const chooseType = (chosen: number) => {
    if (chosen !== type) set(concessionOf(0, 0));
    setType(chosen);
  };

  // The value is stored even when it is refused: the toast only warns, and the check by the form's
  // owner decides. `|| undefined` turns the `false` of a good value into no message.
  const changeMargin = (typed: number) => {
    const margin = marginFromField(kind, typed);
    set({ margin });
    toast(marginRefusal(margin) || undefined);
  };

  // What is saved is what is shown: an identity is no name of a card, and a name no identity.
  const chooseSource = (chosen: number) => {
    // A name survives only a change between named sources, such as from 会员卡 to 优惠券. Coming from an
    // identity, or going to no source, empties it.
    const name = source === byIdentity || chosen === noSource ? '' : sourceText;
    // An identity starts with the first word of the list, so the drop-down has something to show
    // and there is always a text to save.
    const discount_from_text = chosen === byIdentity ? (identities[0] as string) : name;
    if (chosen !== source) set({ discount_from_type: chosen, discount_from_text });
  };

  return (
    <>
      <Section>
        <FormLine title="选择优惠类型">
          <DropDown label="选择优惠类型" options={types} value={type} onChange={chooseType} />
        </FormLine>
        <FormLine>
          <ConcessionFields key={type} type={type} initial={values} onChange={set} />
        </FormLine>
        <TimeLimitInput title="时间限制" initial={values} timeFunc={set} />
      </Section>
      <Section>
        <OptionalFields title="保证金">
          <MoneyField
            label="保证金"
            placeholder="对方订单应付金额百分比 如:10%"
            unit="%"
            value={marginInField(kind, values.margin)}
            onChange={changeMargin}
          />
        </OptionalFields>
        <OptionalFields title="金额限制">
          <MoneyField
            label="最低金额"
            placeholder="最低金额"
            value={yuan(values.concessional_lower)}
            onChange={form.field('concessional_lower').onChange}
          />
          <Unit text="至" />
          <MoneyField
            label="最高金额"
            placeholder="最高金额"
            value={yuan(values.concessional_upper)}
            onChange={form.field('concessional_upper').onChange}
          />
        </OptionalFields>
        <RemarkRow {...form.text('remark')} />
      </Section>
      {currentType === 1 ? null : (
        <Section>
          <FormLine title="优惠来源">
            <DropDown label="优惠来源" options={sources} value={source} onChange={chooseSource} />
          </FormLine>
          {source === byIdentity ? (
            <FormLine title="身份">
              <DropDown
                label="身份"
                options={identities}
                value={identities.indexOf(sourceText)}
                onChange={(at) => set({ discount_from_text: identities[at] })}
              />
            </FormLine>
          ) : null}
          {source === byIdentity || source === noSource ? null : (
            <FormRow
              title="名称"
              placeholder="请填入来源名称"
              {...form.text('discount_from_text')}
            />
          )}
        </Section>
      )}
    </>
  );
}
