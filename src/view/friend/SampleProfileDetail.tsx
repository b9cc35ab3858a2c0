import { Image, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { ArrowRow } from '@/widget/row/ArrowRow';
import { Section } from '@/widget/row/Section';
import { PersonHeader } from './PersonHeader';

const head = { uri: `${ImageRoots.MINE_ICON}header.png` };

/** The look of a profile, with nobody in it. */
export default function SampleProfileDetail() {
  useHeader({ title: '详细资料' });
  return (
    <PageContainer isGrey>
      <PersonHeader
        picture={<Image source={head} accessible={false} style={styles.head} />}
        name=""
      />
      <Section>
        <ArrowRow title="设置备注和标签" onPress={() => {}} />
        <InfoRows hasLines rows={[['地区', '浙江省 杭州市']]} />
      </Section>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ head: { width: 64, height: 64, borderRadius: 6.4 } });
