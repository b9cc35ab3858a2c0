import { NavigationService } from '@/navigation/NavigationService';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';

/** The form of a new coupon. It and the three below it work on the screen only, and save nothing. */
export default function BussinessAddCard() {
  useHeader({ title: '添加' });
  return (
    <FormPage action="提交">
      <Section title="基础信息">
        <FormRow title="优惠券名称: " placeholder="请输入优惠券名称" />
        <FormRow title="指定店铺: " placeholder="请输入店铺名称" />
        <FormRow title="优惠券介绍: " placeholder="请输入内容" />
      </Section>
      <Section>
        <Row title="库存上架规则" onPress={NavigationService.gotoRuleStock} />
        <Row title="优惠规则" onPress={NavigationService.gotoRulerBussinessDiscounts} />
        <Row title="图片上传" onPress={NavigationService.gotoRuleImage} />
      </Section>
    </FormPage>
  );
}
