/*
 * Shows the details of one piece of goods, from turning pictures down to a closing line, with a
 * bar below. `useCommodity` holds the goods in state, starting from a constant, so the page can
 * draw at once and needs no empty state. The server is read only after an impression has been
 * sent: `chooseImpression` posts it and then has `getCommodityDetail` replace the goods.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { withLoading } from '@/core/events';
import type { CommodityDetailParam } from '@/navigation/params/game';
import type { ScreenProps } from '@/navigation/stack';
import { BargainRecommendApi, Commodity } from '@/service/BargainRecommendApi';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { Pager } from '@/widget/Pager';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { dataOf } from '@/widget/record/answers';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { gamePicture } from '../pictures';
import { ImpressionChoice, ImpressionLabel } from './impressions';

/**
 * The defaults of `Commodity` have to come first: spread last, they would overwrite the values
 * given here. Fields not named below, such as `facts` and `impressions`, keep their defaults, and
 * the page reads both.
 */
const sample: Commodity = {
  ...new Commodity(),
  image: gamePicture('cloth2.png').uri,
  detailImage: gamePicture('cloth2.png').uri,
  title: '街角小店200元礼品卡',
  peopleNumber: '1888',
  price: '188',
};

/** The sample, until `getCommodityDetail` has brought the real goods. */
function useCommodity(id: string) {
  const [commodityDetail, setCommodityDetail] = useState(sample);
  // Made anew on each render, so nothing that must outlast a render can be kept on it.
  const api = new BargainRecommendApi();

  async function getCommodityDetail() {
    const loaded = await withLoading(() => dataOf(() => api.callGetCommodityDetail(id)));
    // When nothing has come, the goods already on the page stay.
    if (loaded) setCommodityDetail(loaded);
  }

  // An unknown outcome reloads as a success does, because the server may have taken the impression
  // although its answer was lost. The reload then shows what the server really holds.
  const chooseImpression = (impressionId: string) =>
    submitOnce(() => succeeding(api.callPostCommodityImpression(id, impressionId)), {
      onSuccess: getCommodityDetail,
      onUnknown: getCommodityDetail,
    });

  return { commodityDetail, getCommodityDetail, chooseImpression };
}

/**
 * Recommended goods. The page asks the server nothing, and so shows its sample, which has neither
 * facts nor impressions.
 */
export default function CommodityDetail({ route }: ScreenProps<Partial<CommodityDetailParam>>) {
  // The parameters are partial: a route without `data` gives an empty id and does not throw.
  const { commodityDetail: goods, chooseImpression } = useCommodity(route.params.data?.id ?? '');
  useHeader({ title: '商品详情' });
  // One element serves as all three pages of the pager, so a change of `goods.image` changes them
  // together.
  const slide = <Image source={{ uri: goods.image }} style={styles.slide} />;
  // The bar stands outside the `ScrollView` and so stays in view while the goods scroll.
  return (
    <PageContainer>
      <ScrollView>
        <Pager loops hasDots="over" turnsAfter={2000} pages={[slide, slide, slide]} />
        <View style={styles.block}>
          <View style={styles.row}>
            <ZText style={[TextStyles.heading, styles.share]}>{goods.title}</ZText>
            {goods.share ? <Image source={{ uri: goods.share }} style={styles.mark} /> : null}
          </View>
          <View style={styles.row}>
            <ZText style={[TextStyles.detail, styles.share]}>推荐人数：{goods.peopleNumber}</ZText>
            <ZText style={[TextStyles.detail, styles.share]}>得到概率：{goods.percentage}</ZText>
          </View>
          <ZText style={TextStyles.price}>市场参考价：{goods.price}元</ZText>
          <ImpressionChoice of={goods.impressions} onChoose={chooseImpression} />
        </View>
        <SeparatorBar />
        <View style={styles.block}>
          <ZText style={TextStyles.heading}>商品详情</ZText>
          {goods.facts.map(({ key, value }) => (
            <ImpressionLabel key={key} title={`${key}:`} count={value} />
          ))}
        </View>
        <Image source={{ uri: goods.detailImage }} style={styles.detail} />
        <View style={[styles.row, styles.end]}>
          <View style={styles.line} />
          <ZText style={TextStyles.note}>我也是有底限的</ZText>
          <View style={styles.line} />
        </View>
      </ScrollView>
      <View style={[styles.row, styles.bar]}>
        {['心愿', '投票', '分享'].map((word) => (
          <ZText key={word} style={TextStyles.body}>
            {word}
          </ZText>
        ))}
      </View>
    </PageContainer>
  );
}

/**
 * `share` gives a text the free width of its row: the title pushes the mark to the right edge, and
 * the two texts below it get half each.
 */
const styles = StyleSheet.create({
  slide: { width: '100%', height: 200 },
  block: { padding: 15, rowGap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  share: { flex: 1 },
  mark: { width: 28, height: 28 },
  detail: { width: '100%', height: 260 },
  end: { height: 50, justifyContent: 'center' },
  line: { width: 40, height: 1, backgroundColor: Colors.line },
  bar: { height: 50, justifyContent: 'space-around', borderTopWidth: 1, borderColor: Colors.line },
});
