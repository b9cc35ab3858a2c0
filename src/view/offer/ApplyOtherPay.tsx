/*
 * Turns a provider's offer into an order for the user's own bill and passes it on to payment. The
 * offer's concession arrives with the route, and each change of the total recalculates the price
 * that is both displayed and sent. Submitting goes through submitOnce and the order hook: the
 * order is created first, and the answer is then handed to payOrder.
 */
import { useNavigation } from '@react-navigation/native';

import { EventNames, toast } from '@/core/events';
import { fenPerYuan, yuan } from '@/core/money';
import { concessionOf, concessionText, priceOf } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import type { ApplyOtherPayParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { ResponseCreateOrder } from '@/service/ServiceMarketPaymentDemand';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useLastOrder } from '@/widget/money/useLastOrder';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { PicturesRow, useBillPictures } from './offerParts';
import { createOrder, payOrder } from './orderActions';
import { Fields, MoneyField } from './termFields';

/** A demander names the bill that a provider's offer is to be used for, and pays what is left of it. */
export default function ApplyOtherPay({ route }: ScreenProps<Partial<ApplyOtherPayParam>>) {
  // The route's parameters are partial, so an absent discount or reduction counts as 0.
  const { StoreId = '', concessional_discount = 0, concessional_money = 0 } = route.params;
  const concession = concessionOf(concessional_discount, concessional_money);
  // Money is held in fen here: 99 is refused and 100, one yuan, passes. The initial 0 is refused
  // as well.
  const form = useForm(
    { total: 0, name: '' },
    { total: (total) => total < fenPerYuan && '代付金额不能低于1元' },
  );
  const { total, name } = form.values;
  const price = priceOf(total, concession);
  const pictures = useBillPictures();
  const navigation = useNavigation();
  useHeader({ title: '代付订单' });

  // The microtask runs after the code that is calling has finished. If another screen lies on top
  // by then, nothing is announced and no step back is made, since goBackNum(1) is meant to leave
  // this page.
  const order = useLastOrder(() =>
    // After the cashier has had its word.
    queueMicrotask(() => {
      if (!navigation.isFocused()) return;
      toast('提交成功');
      NavigationService.goBackNum(1);
    }),
  );

  // Total, name and price come from the render in which submit was pressed, so the amount sent
  // matches the one shown even if the pictures take a while.
  async function create() {
    const request = {
      payment_id: StoreId,
      need_pay_total_amount: total,
      concessional_name: name,
      bill_image: await pictures.ids(),
      actual_payment: price,
    };
    return createOrder(request);
  }

  const next = (made: ResponseCreateOrder) => payOrder(made, EventNames.ApplyOtherPay);

  return (
    <FormPage form={form} action="提交" onSubmit={() => submitOnce(() => order(create), { next })}>
      <Section>
        <FormLine title="订单总金额">
          <Fields>
            <MoneyField
              label="订单总金额"
              placeholder="请输入金额"
              value=""
              onChange={form.field('total').onChange}
            />
          </Fields>
        </FormLine>
        <FormRow title="项目" placeholder="项目名称" {...form.text('name')} />
        <PicturesRow title="上传账单照片" hint="最多上传5张" pictures={pictures} most={5} />
      </Section>
      <Section>
        <InfoRows
          rows={[
            ['优惠折扣（或者优惠金额）', concessionText(concession, 'applying')],
            ['优惠金额', yuan(total - price)],
            ['实付', yuan(price), TextStyles.price],
          ]}
        />
      </Section>
    </FormPage>
  );
}
