/*
 * Puts a looping pager and a few rows of fixed facts into a scrolling area, with the goods bar
 * below it. The bar stands outside the scroll view, so it stays in place while the content moves.
 * No route parameter is read and nothing is loaded.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import { Pager } from '@/widget/Pager';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { GoodsBar } from './GoodsBar';

/**
 * React elements are immutable descriptions, so one can be created when the module loads and used
 * for all three pages. The height is given here because a picture from an address has no size of
 * its own before it loads.
 */
const slide = (
  <Image source={{ uri: `${ImageRoots.EXPLORE_ICON}shareBike.jpg` }} style={{ height: 200 }} />
);

/** A sketch of the page of scanned goods, with sample content. */
export default function ScanItGoodsDetail() {
  // The header button only shows an alert with its own text; it opens no form.
  useHeader({
    title: '商品详情',
    right: <HeaderButton text="补充信息" onPress={() => showAlert('补充信息')} />,
  });
  return (
    <PageContainer isGrey>
      <ScrollView>
        <Pager
          pages={[slide, slide, slide]}
          hasDots="over"
          dotColors={{ current: Colors.brand, other: Colors.surface }}
          loops
          turnsAfter={2000}
        />
        <Section>
          <Row title="名称:" value="青鸟单车月卡" />
          <Row title="规格:" arrow />
          <Row title="价格:" arrow />
          <View style={styles.counts}>
            <ZText style={TextStyles.detail}>推荐人数:128</ZText>
            <ZText style={TextStyles.detail}>总浏览人数:2046</ZText>
          </View>
        </Section>
      </ScrollView>
      <GoodsBar />
    </PageContainer>
  );
}

/**
 * The two counts are pushed to opposite edges of their line.
 */
const styles = StyleSheet.create({
  counts: { padding: 15, flexDirection: 'row', justifyContent: 'space-between' },
});
