/*
 * Lists the details of a business card with a switch for each, and leads on to the request page.
 * The choices live in this component's state and are gone once it unmounts.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Block, Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';

/**
 * Each title is label, React key and key of the stored choice in one, so titles must be unique.
 */
const fields = [
  ['公司名称', '输入公司名称'],
  ['姓名', '输入您的姓名'],
  ['职务', '输入职位'],
  ['联系电话', '输入手机号码'],
  ['邮箱', '输入邮箱'],
  ['地址', '输入公司地址'],
  ['网址', '输入公司官网'],
] as const;

/** A sketch of choosing what the own business card tells. Nothing is sent. */
export default function ExchangeCards() {
  // Holds just the switches that were touched; a missing title counts as on. Turning 邮箱 off leaves
  // one entry, false, and the other six still show as on.
  const [choices, setChoices] = useState<Record<string, boolean>>({});
  useHeader({ title: '交换名片' });
  return (
    <PageContainer isGrey>
      <ScrollView>
        <Section>
          {fields.map(([title, tips]) => (
            <SwitchRow
              key={title}
              title={title}
              tips={tips}
              value={choices[title] ?? true}
              onValueChange={(isOn) => setChoices({ ...choices, [title]: isOn })}
            />
          ))}
        </Section>
        <Block>
          <Button
            name="确认发送"
            style={{ width: '70%', alignSelf: 'center' }}
            onPress={NavigationService.gotoExchangeRequest}
          />
        </Block>
      </ScrollView>
    </PageContainer>
  );
}
