/*
 * Shows a sample code above two tabs, one with codes to buy and one with those bound to the plate.
 * The page itself holds both lists and hands them down to the tabs. The goods depend on where the
 * user is, so goodsNearby finds the place before it asks the service. Unbinding runs from a swipe
 * through a question to the request, and then reloads the list.
 */
import { StyleSheet, View } from 'react-native';
import { LQUrl } from '@/core/config';
import type { GetQRCodeParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import {
  type ResponseCarBrandGetBindSmallProgramData as BoundCode,
  ServiceCarBrand,
} from '@/service/ServiceCarBrand';
import type { MarketsGoodsList } from '@/service/ServiceMarket';
import { ServiceQRCodeGoods } from '@/service/ServiceQRCodeGoods';
import { findUserPlace } from '@/service/session/findUserPlace';
import { Button } from '@/widget/Button';
import { MarketGoodsCell } from '@/widget/card/MarketGoodsCell';
import { ask, yesOrNo } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';
import { type PagedList, useWholeList } from '@/widget/list/usePagedList';
import { useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { QRCode } from '@/widget/picture/QRCode';
import { Row } from '@/widget/row/Row';
import { Block } from '@/widget/row/Section';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** The codes of a claimed plate: what one looks like, the shop, and those that are bound. */
export default function GetQRCode({ route }: ScreenProps<Partial<GetQRCodeParam>>) {
  // The route says claimId, the service car_brand_id. The name is changed once here, and the
  // requests below use the service's own.
  const { claimId: car_brand_id = '' } = route.params;
  useHeader({ title: '认领二维码' });
  // Both load at once: what is bound stands there when its tab is opened.
  const goods = useWholeList({ load: goodsNearby, idOf: ({ store_id }) => store_id });
  const codes = useWholeList({
    load: () => new ServiceCarBrand().callGetCardBrandBindSmallProgram({ car_brand_id }),
    idOf: ({ scene }) => scene,
  });
  return (
    <PageContainer isGrey>
      <Block title="二维码样式" style={styles.sample}>
        <View style={styles.sticker}>
          <ZText style={styles.brand}>Lumo</ZText>
          <QRCode value={LQUrl.urlHost} size={90} />
        </View>
        <View>
          <ZText style={styles.slogan}>码上见</ZText>
          <ZText style={styles.slogan}>天天见!</ZText>
        </View>
      </Block>
      <TopTabs
        tabs={[
          { key: 'shop', label: '二维码商店', content: <Shop goods={goods} /> },
          {
            key: 'bound',
            label: '二维码列表',
            content: <BoundCodes {...{ codes, car_brand_id }} />,
          },
        ]}
      />
    </PageContainer>
  );
}

/**
 * Loads the goods for the user's place, in two steps that must follow each other.
 */
async function goodsNearby() {
  const place = await findUserPlace();
  // Without a place there is nothing to ask for: no request is made, and the list gets undefined
  // instead of goods.
  if (!place) return undefined;
  // An area of '玄武区' goes out as the county '玄武区'; the other parts of the place keep their names.
  const { area: county, ...rest } = place;
  return new ServiceQRCodeGoods().callGetQRCodeGoodsList({ ...rest, county });
}

const Shop = ({ goods }: { goods: PagedList<MarketsGoodsList> }) => (
  <ZFlatList
    {...goods.list}
    ItemSeparatorComponent={ZSplitLine}
    renderItem={({ item }) => <MarketGoodsCell data={item} />}
  />
);

/**
 * Works on the page's list and keeps no copy, so a reload after unbinding renews what the page
 * holds.
 */
function BoundCodes(props: { codes: PagedList<BoundCode>; car_brand_id: string }) {
  const { codes, car_brand_id } = props;
  const unbind = async ({ scene }: BoundCode) => {
    // The question comes before submitOnce, so a user who declines has started no submission.
    if (!(await ask('是否解除绑定', yesOrNo))) return;
    // Wrapped in a function, because the call itself would send the request at once, before
    // submitOnce could decide on it.
    const send = () =>
      new ServiceCarBrand().callDeleteCardBrandBindSmallProgram({ scene, car_brand_id });
    // On success the whole list is loaded again; the row is not taken out by hand.
    await submitOnce(send, {
      failure: '解绑失败！',
      onSuccess: codes.reload,
    });
  };
  // The action is built from the code of its own row, which is how unbind gets the right scene.
  // These props are spread after those of the list and win where names clash.
  const swipes = useSwipeActions((code: BoundCode) => [
    { name: '解绑', color: Colors.danger, onPress: () => unbind(code) },
  ]);

  return (
    <>
      <ZFlatList
        {...codes.list}
        {...swipes}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => <Row title={item.scene_label} />}
      />
      <Button
        size="wide"
        name="去绑定"
        style={styles.bind}
        onPress={() => showAlert('请进入探索，扫描收到的二维码进行绑定！')}
      />
    </>
  );
}

/**
 * The slogan spreads the heading style first, so its own 22 and 34 replace the size and line
 * height from there.
 */
const styles = StyleSheet.create({
  sample: {
    marginBottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 32,
  },
  sticker: {
    padding: 10,
    paddingTop: 4,
    rowGap: 4,
    borderRadius: 8,
    backgroundColor: Colors.brand,
  },
  brand: { ...TextStyles.heading, textAlign: 'center', color: Colors.surface },
  slogan: { ...TextStyles.heading, fontSize: 22, lineHeight: 34 },
  bind: { marginHorizontal: 15, marginBottom: 16 },
});
