/*
 * Builds the editor's form rows from the current draft and returns them as elements keyed by group
 * title. Small helpers inside `ruleGroups` each serve one kind of value, and `NameOf` lets them
 * accept just the draft fields of that type. A control shows a value from the form and writes its
 * change back there, so nothing is kept here. Number amounts and the discount are held in
 * hundredths and turned into text for display.
 */
import { StyleSheet, View } from 'react-native';
import { Util } from '@/core/Util';
import { CardRuleOptions } from '@/service/records/CardRule';
import { DateChooser } from '@/widget/form/DateChooser';
import { DropDown } from '@/widget/form/DropDown';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { RadioButtonGroup } from '@/widget/form/RadioButtonGroup';
import type { Form } from '@/widget/form/useForm';
import { DiscountInput } from '@/widget/money/DiscountInput';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { NumberInput } from '@/widget/money/NumberInput';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { type RuleDraft, typedAmount } from './ruleDraft';

/**
 * Maps a field's name to itself when its value fits `Value` and to `never` otherwise; indexing by
 * the keys then leaves the union of the fitting names. `NameOf<number>` thus holds
 * `recharge_face_value` but not `rechargeAmount`, which is a string, and a wrong pairing fails to
 * compile.
 */
type NameOf<Value> = {
  [Name in keyof RuleDraft]: RuleDraft[Name] extends Value ? Name : never;
}[keyof RuleDraft];

const unit = (text: string) => <ZText style={styles.unit}>{text}</ZText>;
const plain = (title: string) => title.replace(/[\s：]/g, '');

/** The rows of the rule editor, by the title of their group. */
export function ruleGroups(form: Form<RuleDraft>) {
  const { values } = form;

  // `rechargeAmount` can go through here because the draft holds it as typed text; amounts held as
  // numbers go through `money`.
  const text = (name: NameOf<string>, title: string, placeholder: string) => (
    <FormRow {...{ title, placeholder }} {...form.text(name)} />
  );

  // The field keeps a number and not the option's text. `writtenRule` takes 0 as unset, so a value
  // of 0 does not mark its group as filled in.
  const list = (name: NameOf<number>, title: string, options: string[]) => (
    <FormLine title={title}>
      <DropDown label={plain(title)} options={options} {...form.field(name)} />
    </FormLine>
  );

  // Position 0 is 是 and 1 is 否, so the boolean is translated both ways. A value that was never set
  // looks the same as a no.
  const yesOrNo = (name: NameOf<boolean>, title: string) => (
    <FormLine title={title}>
      <RadioButtonGroup
        radioButtonTexts={['是', '否']}
        containerViewStyle={styles.choices}
        tagViewStyle={styles.choice}
        currentChoiceIndex={values[name] ? 0 : 1}
        currentChoiceFun={(at) => form.field(name).onChange(at === 0)}
      />
    </FormLine>
  );

  // `typedAmount` turns 0 into an empty text, which lets the placeholder show. The field counts in
  // hundredths, so what `onActualMoney` reports must do so too.
  const money = (name: NameOf<number>, after?: string) => (
    <FormLine title="面值 ：" right={after && unit(after)}>
      <MoneyInput
        label="面值"
        placeholder="0.00"
        value={typedAmount(values[name])}
        onActualMoney={form.field(name).onChange}
      />
    </FormLine>
  );

  // The default applies to undefined alone. Passing '' therefore opens the chooser on today
  // although the stored date is still shown beside it; a field without a date opens on today as
  // well. The choice is stored as a bare day such as '2030-01-01', the form to which `draftOf`
  // cuts dates.
  const day = (name: NameOf<string>, opensOn = values[name]) => (
    <View style={styles.day}>
      <ZText style={styles.date}>{values[name]}</ZText>
      <DateChooser
        date={opensOn ? Util.getDate(opensOn) : new Date()}
        onDateChange={(date) =>
          form.field(name).onChange(Util.getFormatDateStr(date.getTime(), 'yyyy-MM-dd'))
        }
      />
    </View>
  );

  // The elements hold the values of this call, so the function has to run again on each render.
  // The groups keep the order written here, and their titles are also their keys: rewording one
  // changes what callers look up. For `integral_ratio`, '12' is stored as 12 and text that is no
  // number as 0, which is passed back as an empty value.
  return {
    '基础规则（选填）': (
      <>
        <FormLine title={'有\u2002效\u2002期 ：'}>
          <View style={styles.line}>
            {day('base_start_time')}
            <ZText style={styles.until}>至</ZText>
            {day('base_end_time')}
          </View>
        </FormLine>
        {text('base_money_limit', '金额限制 ：', '金额限制')}
        {text('base_special_time', '特殊日期 ：', '特殊日期')}
        {list('base_card_use_type', '卡\u2002类\u2002型 ：', CardRuleOptions.cardUseType)}
      </>
    ),
    '特殊规则（选填）': (
      <>
        {list(
          'spec_identity_limit',
          '身\u2002份\u2003限\u2002制 ：',
          CardRuleOptions.identityLimit,
        )}
        {text('spec_shop_limit_name', '指\u2002定\u2003店\u2002铺 ：', '指定店铺')}
        {yesOrNo('spec_is_consume_sms', '消费短信提醒 ：')}
        {yesOrNo('spec_is_real_name', '是否是实名制 ：')}
        {list('spec_verify_type', '消费验证方式 ：', CardRuleOptions.consumeVerifyType)}
      </>
    ),
    积分规则: (
      <>
        <FormLine title="积分比率 ：" right={unit('分')}>
          <View style={styles.line}>
            {unit('100￥ = ')}
            <NumberInput
              label="积分比率"
              placeholder="0"
              value={values.integral_ratio ? String(values.integral_ratio) : ''}
              style={styles.filling}
              // On a phone the field is not left by the tap that saves.
              onText={(typed) =>
                form.set({ integral_ratio: Util.IsNumber(typed) ? Number(typed) : 0 })
              }
            />
          </View>
        </FormLine>
        {list('integral_special_data_type', '特殊日期 ：', CardRuleOptions.specialTime)}
        <FormLine title={'日\u2003\u2003期 ：'}>
          <View style={styles.line}>{day('integral_date', '')}</View>
        </FormLine>
        {text('integral_special_goods_type', '特别品类 ：', '特别品类')}
      </>
    ),
    充值规则: (
      <>
        {money('recharge_face_value')}
        {list('recharge_number', '次数 ：', CardRuleOptions.rechargeNumber)}
        {text('rechargeAmount', '金额 ：', '面值')}
      </>
    ),
    折扣规则: (
      <>
        <FormLine title="折扣 ：" right={unit('折')}>
          <DiscountInput
            label="折扣"
            placeholder="0.00"
            value={typedAmount(values.discount)}
            onActualDiscount={form.field('discount').onChange}
          />
        </FormLine>
        {money('dis_count_face_value', '￥')}
      </>
    ),
    商品简介: (
      <FormRow
        accessibilityLabel="商品简介"
        placeholder="请输入相应备注"
        multiline
        numberOfLines={8}
        inputStyle={styles.introduction}
        {...form.text('product_description')}
      />
    ),
  };
}

/**
 * Both `day` boxes of a period share the line equally. `minWidth: 0` lets the number input shrink
 * in a browser, where a flex item otherwise keeps its content's width and could push the row too
 * wide.
 */
const styles = StyleSheet.create({
  unit: { ...TextStyles.body, fontSize: 16 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  day: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  date: { flex: 1, fontSize: 14 },
  until: { ...TextStyles.detail, marginHorizontal: 4 },
  choices: { flexDirection: 'row', columnGap: 32 },
  choice: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  filling: { flex: 1, minWidth: 0 },
  introduction: { height: 190 },
});
