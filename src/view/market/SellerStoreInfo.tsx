/*
 * Shows the profile of a store: picture, name, number of fans, two ratings and the keeper's name.
 * All of it comes from the record that the opener passes in the route. Nothing is loaded here, so
 * the page is only as fresh as that record.
 */
import { StyleSheet, View } from 'react-native';
import { Util } from '@/core/Util';
import type { SellerStoreInfoParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import { ListNotice } from '@/widget/list/ListNotice';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Row } from '@/widget/row/Row';
import { Block, Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** Who keeps a store, and how buyers have rated it. */
export default function SellerStoreInfo({ route }: ScreenProps<Partial<SellerStoreInfoParam>>) {
  const { sellerInfo: seller } = route.params;
  // Has to stay above the early return: hooks must run in the same order at each render, and the
  // notice gets its title this way too.
  useHeader({ title: '店铺简介' });
  if (!seller) return <ListNotice>暂时没有相关数据</ListNotice>;
  // The ratings pass through fomartMoney, so they appear in the form that it gives to amounts.
  return (
    <PageContainer isGrey>
      <Block style={styles.store}>
        <Picture uri={ImageUrl.getPersionalHandler(seller.user_image)} style={styles.picture} />
        <View style={styles.names}>
          <ZText style={TextStyles.heading}>{seller.shop_name}</ZText>
          <ZText style={TextStyles.detail}>粉丝数：{seller.fans_number}</ZText>
        </View>
      </Block>
      <Section>
        <Row title="服务态度：" value={Util.fomartMoney(seller.service_attitude)} />
        <Row title="物流服务：" value={Util.fomartMoney(seller.logistics_service)} />
      </Section>
      <Section>
        <Row title="掌柜名称：" value={seller.seller_name} />
      </Section>
    </PageContainer>
  );
}

/**
 * Half of 50 as the radius makes the picture a circle. The names take the rest of the width.
 */
const styles = StyleSheet.create({
  store: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  picture: { width: 50, height: 50, borderRadius: 25 },
  names: { flex: 1, rowGap: 4 },
});
