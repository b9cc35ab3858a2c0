/*
 * Shows a coupon with its rules and works out the discounted price while the amount is being
 * typed. The price is derived from the form's values on each render and is not stored. Pressing
 * the button checks the price and the description and answers with an alert; nothing is sent.
 */
import { StyleSheet } from 'react-native';

import { toFen, yuan } from '@/core/money';
import { concessionOf, priceOf } from '@/core/offerTerms';
import type { PayForAnotherParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { Remark } from './offerParts';

const wrongAmount = '请输入正确金额';

/** The form for paying with a seller's coupon. No service takes its request yet. */
export default function PayForAnother({ route }: ScreenProps<Partial<PayForAnotherParam>>) {
  const { image, couponRule = '', discount = 0 } = route.params;
  // A rule gives a message or `false`. `!(x > 0)` also catches text that is no number, since every
  // comparison with NaN is false; `x <= 0` would let it through.
  const form = useForm(
    { description: '', amount: '' },
    {
      description: (text) => !text && '请输入支付内容',
      amount: (text) => !(Number(text) > 0) && wrongAmount,
    },
  );
  // `|| 0` turns an unreadable amount into a price of nothing. The discount is scaled by ten, so
  // 8.5 is passed on as 85.
  const price = priceOf(toFen(form.values.amount) || 0, concessionOf(discount * 10, 0));
  useHeader({ title: '申请支付' });

  // The price stands in for the amount here, so only the description is left for `form.check`.
  function apply() {
    if (price <= 0) showAlert(wrongAmount);
    else if (form.check('description')) showAlert('请求成功,正在等待对方支付');
  }

  return (
    <FormPage action="申请支付" onSubmit={apply}>
      <Picture uri={image} style={styles.coupon} />
      <Remark title="使用规则" text={couponRule} />
      <Section>
        <FormRow title="支付描述" placeholder="请描述本次支付内容" {...form.text('description')} />
        <FormRow
          title="支付金额"
          placeholder="请输入金额"
          inputMode="decimal"
          maxLength={10}
          {...form.text('amount')}
        />
        <FormLine title="折后价格">
          <ZText style={TextStyles.price}>{yuan(price)}</ZText>
        </FormLine>
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({ coupon: { width: '100%', height: 180, borderRadius: 0 } });
