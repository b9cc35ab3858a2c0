/*
 * Builds a form from a table of text fields, followed by two questions answered with yes or no.
 * The answers stay in the state of each `YesOrNo`, and the page itself holds none of them.
 */
import { useState } from 'react';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/**
 * Pairs of title and placeholder. The title is also the React key, so it must be unique.
 */
const fields = [
  ['有效时间', '请输入有效时间'],
  ['特殊日期', '请输入特殊日期'],
  ['请输入使用规则', '请输入使用规则'],
  ['特殊身份', '请输入特殊身份'],
  ['优惠内容', '请输入优惠内容'],
  ['温馨提示', '请输入温馨提示'],
];

/** When and for whom a new coupon holds. */
export default function RulerBussinessDiscounts() {
  useHeader({ title: '优惠规则' });
  return (
    <FormPage action="提交">
      <Section>
        {fields.map(([title, placeholder]) => (
          <FormRow key={title} {...{ title, placeholder }} />
        ))}
      </Section>
      <Section>
        <YesOrNo title="消费短信提醒" />
        <YesOrNo title="实名登记" />
      </Section>
    </FormPage>
  );
}

/**
 * A form line with its choice at the right and no content of its own, hence the null child.
 */
function YesOrNo({ title }: { title: string }) {
  // The index into the options, so 0 means 是, and each question starts with yes.
  const [chosen, setChosen] = useState(0);
  return (
    <FormLine
      title={title}
      right={<CircleChoice options={['是', '否']} value={chosen} onChange={setChosen} />}
    >
      {null}
    </FormLine>
  );
}
