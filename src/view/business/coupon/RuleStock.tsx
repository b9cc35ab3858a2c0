/*
 * Builds the stock form of a coupon and exports the verification types with their texts. Two
 * inputs are held in state here, the verification type and the stock. The other inputs get neither
 * a value nor a change handler from this component.
 */
import { useState } from 'react';
import { StockRow } from '@/widget/card/sellTerms';
import { askArea } from '@/widget/form/askArea';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { LogisticsSetting } from '@/widget/form/LogisticsSetting';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { NumberInput } from '@/widget/money/NumberInput';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';

/** Who writes a coupon off. These are not the numbers of the card bag's `WriteOffType`. */
export const VerificationType = {
  VerificationType_UnSet: 0,
  VerificationType_System: 1,
  VerificationType_Self: 2,
} as const;

/** By `VerificationType`. */
export const VerificationText: readonly string[] = ['未设置', '系统核销', '自己核销'];

/** A new coupon's number, price, stock and shipping. */
export default function RuleStock() {
  // The choice counts from 0 without the unset type, while the state holds a `VerificationType`,
  // so the two are one apart. Picking 自己核销 reports index 1, which stores 2, and 2 - 1 marks index
  // 1 again.
  useHeader({ title: '库存规则' });
  // Starts as unset, for which 0 - 1 would give -1. `Math.max` raises that to 0, so the first
  // option is marked although the state is still 0 until something is picked.
  const [verificationType, setVerificationType] = useState<number>(
    VerificationType.VerificationType_UnSet,
  );
  // Held as a number and handed to `StockRow` together with its setter.
  const [stock, setStock] = useState(0);
  // `slice(1)` drops 未设置 from the options, so it cannot be picked. This relies on the unset text
  // standing first in `VerificationText`.
  return (
    <FormPage>
      <Section>
        <FormLine title="核销方式">
          <CircleChoice
            options={VerificationText.slice(1)}
            value={Math.max(0, verificationType - 1)}
            onChange={(index) => setVerificationType(index + 1)}
          />
        </FormLine>
        <Row title="核销方式: " value="扫码核销" />
      </Section>
      <Section>
        <FormRow
          title="优惠券编号"
          placeholder="请输入优惠券编号"
          hint="如果您不输入优惠券编号,系统将自动生成一个唯一的货号"
        />
        <FormLine title="优惠券售价">
          <MoneyInput label="优惠券售价" placeholder="请输入售价" />
        </FormLine>
        <StockRow title="优惠券库存" value={stock} onChange={setStock} />
        <FormLine title="库存预警值">
          <NumberInput label="库存预警值" placeholder="请输入库存预警值" />
        </FormLine>
        <Row title="发布状态: " value="上架" />
      </Section>
      <Section>
        <LogisticsSetting needLogistics={() => {}} showAreaPicker={() => void askArea()} />
        <Row title="发货地" />
      </Section>
    </FormPage>
  );
}
