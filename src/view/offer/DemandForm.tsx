/*
 * Holds the starting values, the checks and the fields of a demand. The values live in the `form`
 * passed in by the owner: fields report into it, and amounts are kept there in fen while the
 * inputs show yuan. The hoped-for concession is a single number whose meaning hangs on
 * `hope_concessional_type`, so the rule, the input component and the reset on switching all have
 * to follow that type.
 */
import { useState } from 'react';

import { HopeConcessional, UserMarketPaymentType } from '@/core/enumerations';
import { toFen, yuan } from '@/core/money';
import { isDiscount, marginInField, wrongDiscount } from '@/core/offerTerms';
import { FormLine } from '@/widget/form/FormRow';
import { RadioButtonGroup } from '@/widget/form/RadioButtonGroup';
import type { Form, Rules } from '@/widget/form/useForm';
import { NumberField } from '@/widget/money/NumberField';
import type { NumberRule } from '@/widget/money/numberRules';
import { Section } from '@/widget/row/Section';
import { type BillPictures, fieldStyle, PicturesRow, Unit } from './offerParts';
import { TimeLimitInput } from './TimeLimitInput';
import {
  DiscountField,
  Fields,
  inField,
  MoneyField,
  OptionalFields,
  RemarkRow,
} from './termFields';
import { windowRefusal } from './timeWindow';

/** What a demander asks for, under the names and in the units of the requests. */
export const noDemandTerms = {
  amount_total: 0,
  hope_concessional_type: 0,
  min_concessional: 0,
  margin: 0,
  remark: '',
  limit_start_time: '',
  limit_end_time: '',
};

/**
 * A rule gives false when its value is fine and otherwise the text to show.
 */
export const demandRules: Rules<typeof noDemandTerms> = {
  amount_total: (total) => total < 1 && '请填写正确的订单总额',
  // As an amount it must lie between 1 fen and the total. With a total of 10000, a hope of 10001
  // is too much, 0 is too little, and 10000 itself passes. As a discount it is not compared with
  // the total.
  min_concessional(hoped, { hope_concessional_type, amount_total }) {
    if (hope_concessional_type === HopeConcessional.HopeConcessional_discount) {
      return !isDiscount(hoped) && wrongDiscount;
    }
    return hoped > amount_total ? '优惠金额不能大于总额' : hoped < 1 && '优惠金额不能低于0.01元';
  },
  // Judges the time window from all the terms, not from the end alone, and reports any refusal
  // under the end time.
  limit_end_time: (_, terms) => windowRefusal(terms),
};

/** Whole yuan typed, fen reported. A loaded deposit with fen may stay, or be shortened. */
const wholeYuan = (loaded: string): NumberRule => ({
  // Accepts up to seven digits, including none, or any beginning of the loaded text. With 12.50
  // loaded, 12.5 and 12. can be typed on the way down, while 12.56 is turned away with the toast.
  typed: (text) =>
    /^\d{0,7}$/.test(text) || loaded.startsWith(text)
      ? { text, value: toFen(text) }
      : { toast: '请输入整数' },
  left: () => ({}),
});

interface DemandFormProps {
  /** Its owner checks and sends the values. After a reset it gives this form a new `key`. */
  form: Form<typeof noDemandTerms>;
  pictures: BillPictures;
}

/** The terms of a demand. */
export function DemandForm({ form, pictures }: DemandFormProps) {
  const { values, set } = form;
  // The button's position is stored as the type itself, so the order of the two radio texts must
  // agree with the values of `HopeConcessional`.
  const hope = values.hope_concessional_type;
  // Kept from the first render and never set again, since `wholeYuan` needs the deposit as loaded
  // while `values.margin` changes with the typing. This is why a reset has to come with a new
  // `key`.
  const [margin] = useState(
    marginInField(UserMarketPaymentType.UserMarketPaymentType_WishPay, values.margin),
  );
  // Switching the type swaps the component, so React mounts a fresh input and the text typed for
  // the other type is gone.
  const HopeField =
    hope === HopeConcessional.HopeConcessional_discount ? DiscountField : MoneyField;

  // 8.5折 must not become 8.50 yuan.
  const chooseHope = (chosen: number) => {
    // Pressing the type already chosen changes nothing, so the number typed for it survives.
    if (chosen !== hope) set({ hope_concessional_type: chosen, min_concessional: 0 });
  };

  return (
    <>
      <Section>
        <FormLine title="订单总额">
          <Fields>
            <MoneyField
              label="订单总额"
              placeholder="订单总额"
              value={yuan(values.amount_total)}
              onChange={form.field('amount_total').onChange}
            />
          </Fields>
        </FormLine>
        <PicturesRow title="上传图片" pictures={pictures} most={6} />
        <TimeLimitInput title="时间限制" initial={values} timeFunc={set} />
      </Section>
      <Section>
        <FormLine title="期望最高优惠">
          <RadioButtonGroup
            radioButtonTexts={['折扣', '可优惠金额']}
            currentChoiceIndex={hope}
            currentChoiceFun={chooseHope}
          />
        </FormLine>
        <FormLine>
          <Fields>
            <HopeField
              label="期望优惠"
              placeholder="最低"
              value={inField(values.min_concessional)}
              onChange={form.field('min_concessional').onChange}
            />
          </Fields>
        </FormLine>
      </Section>
      <Section>
        <OptionalFields title="保证金">
          <NumberField
            label="保证金"
            placeholder="请输入保证金，不超过总额的50%"
            isWhole
            style={fieldStyle}
            rule={wholeYuan(margin)}
            value={margin}
            onValue={form.field('margin').onChange}
          />
          <Unit text="￥" />
        </OptionalFields>
        <RemarkRow {...form.text('remark')} />
      </Section>
    </>
  );
}
