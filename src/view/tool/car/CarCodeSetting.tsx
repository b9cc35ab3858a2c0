/*
 * Shows a switch for each entry of `titles` and a field for a welcome text. The switches' values
 * live in this component's state and are sent nowhere from here.
 */
import { useState } from 'react';

import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { SwitchSettingRow } from '@/widget/row/SwitchSettingRow';
import { flashLoading } from '../standIns';

/**
 * The keys name the values in state, and the order here is the order on the page.
 */
const titles = {
  addFriendValue: '通过二维码添加好友',
  talkValue: '通过二维码发送临时会话',
  boardValue: '留言板',
  askValue: '问问',
  tipsValue: '广告位',
};

/** The settings of a move-car code. They last as long as the page. */
export default function CarCodeSetting() {
  // Holds only the switches that were touched. A missing one counts as on, and `??` lets a stored
  // `false` stay off.
  const [values, setValues] = useState<Record<string, boolean>>({});
  useHeader({ title: '挪车码设置' });
  return (
    <FormPage>
      <Section>
        {Object.entries(titles).map(([name, title]) => (
          <SwitchSettingRow
            key={name}
            title={title}
            value={values[name] ?? true}
            onValueChange={(value) => {
              setValues((held) => ({ ...held, [name]: value }));
              flashLoading();
            }}
          />
        ))}
      </Section>
      <Section title="设置欢迎词">
        <FormRow multiline placeholder="请输入欢迎词" inputStyle={{ height: 140 }} />
      </Section>
    </FormPage>
  );
}
