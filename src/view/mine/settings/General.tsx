/*
 * Lays out fixed texts and switches without loading or saving anything: each switch keeps its
 * position inside `LooseSwitch`, so it is back at its start when the page is opened anew.
 */
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { LooseSwitch } from './LooseSwitch';

export default function General() {
  useHeader({});
  return (
    <PageContainer isGrey>
      <Section>
        <Row title="自动下载安装包" value="仅Wi-Fi网络" valueStyle={TextStyles.note} />
        <LooseSwitch title="位置服务" tips="根据您的位置,展示附近的资讯" />
        <LooseSwitch title="指纹支付" />
      </Section>
      <Section>
        <Row title="清除缓存" value="包括图片、数据等" valueStyle={TextStyles.note} arrow />
      </Section>
    </PageContainer>
  );
}
