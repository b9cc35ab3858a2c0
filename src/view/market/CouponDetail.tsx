/*
 * Shows one coupon from two sources. The route brings the title, picture, price and validity,
 * which are drawn at once, and a request adds the shop, the express fee, the rules and the
 * pictures of both sides. Until the reply is there, a loading or failure row stands below what is
 * already known. The bar at the bottom opens a small popup, whose visibility is kept in the page
 * and handed down with its setter.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import type { CouponDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { CouponsInterface } from '@/service/CouponsInterface';
import { DefaultImages } from '@/service/ImageUrl';
import { ActionBar, actionBarHeight, PictureAction, WideAction } from '@/widget/ActionBar';
import { MenuCover } from '@/widget/dialog/MenuCover';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { ImageButton } from '@/widget/ImageButton';
import { ListLoading } from '@/widget/list/ListLoading';
import { LoadFailure } from '@/widget/list/ListNotice';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { InfoRows } from '@/widget/record/InfoRows';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

const icon = (name: string) => ImageRoots.BARGAIN_ICON + name;

/** A coupon of the older market. Nothing can be bought or collected here. */
export default function CouponDetail({ route }: ScreenProps<Partial<CouponDetailParam>>) {
  // The params are partial, so data may be missing altogether. The empty object keeps the
  // destructuring from throwing: the fields are then undefined and the id falls back to an empty
  // string.
  const { title, coupon_club_id = '', image, price, use_ful_time } = route.params.data ?? {};
  useHeader({ title });
  const service = new CouponsInterface();
  const { data, isLoading, reload } = useLoaded(() => service.callGetCouponsDetail(coupon_club_id));
  // Set to true by 收藏 in the bar and back to false by the popup itself.
  const [showPop, setShowPop] = useState(false);

  // The price is compared with undefined, so a price of 0 is still shown. Loading and failure
  // appear only while there is no data. The wide spaces in the labels make them equally long: '类',
  // two spaces of one character each and '别' take the width of the four characters of '有效期至'.
  return (
    <PageContainer>
      <ScrollView>
        <View style={styles.band}>
          <Picture
            uri={image ? service.urlDownloadCouponsImg(image) : DefaultImages.CouponsDefaultImage}
            resizeMode="contain"
            style={styles.picture}
          />
        </View>
        <View style={styles.offer}>
          {price === undefined ? null : <ZText style={styles.price}>￥{shortYuan(price)}</ZText>}
          <ZText style={TextStyles.heading}>{data?.shop_name}</ZText>
          <View style={styles.line}>
            <ZText style={styles.title}>{title}</ZText>
            {data ? <ZText style={TextStyles.detail}>快递费: ￥{data.express_fee}</ZText> : null}
          </View>
        </View>
        <SeparatorBar />
        <InfoRows
          title="规则详情"
          labelWidth={84}
          rows={[
            ['有效期至:\u2002', use_ful_time],
            ['指定人群:\u2002', data?.designated_population],
            ['金额限定:\u2002', data?.limit_amount],
            ['类\u2003\u2003别:\u2002', data?.coupon_category],
          ]}
        />
        {data?.positive ? (
          <Picture uri={data.positive} resizeMode="contain" style={styles.side} />
        ) : null}
        {data?.other_side ? (
          <Picture uri={data.other_side} resizeMode="contain" style={styles.side} />
        ) : null}
        {data ? null : isLoading ? <ListLoading /> : <LoadFailure onRetry={reload} />}
      </ScrollView>
      <ActionBar>
        <PictureAction
          text="联系客服"
          source={{ uri: icon('customerService.png') }}
          onPress={() => showAlert('', '联系客服')}
        />
        <PictureAction
          text="收藏"
          source={{ uri: icon('Collection.png') }}
          onPress={() => setShowPop(true)}
        />
        <PictureAction
          text="进入小店"
          source={{ uri: icon('Collection.png') }}
          onPress={() => NavigationService.gotoSellerStore({ linkPage: 'Market' })}
        />
        <WideAction text="代付" color={Colors.amber} />
        <WideAction text="购买" color={Colors.red} />
      </ActionBar>
      <CouponCollectPopup show={showPop} closeModal={setShowPop} />
    </PageContainer>
  );
}

/**
 * Gives null while hidden, so the layer and its cover are not mounted and cannot catch touches
 * meant for the page.
 */
function CouponCollectPopup(popup: { show: boolean; closeModal: (show: boolean) => void }) {
  if (!popup.show) return null;
  // Shared by the layer's own request to close, the cover around the popup and the cross. The
  // parent's setter is called with false, never toggled, so closing twice does no harm.
  const close = () => popup.closeModal(false);
  // The cover comes before the popup so that the popup lies on top of it and its rows can be
  // pressed. Pressing a row shows an alert and leaves the popup open.
  return (
    <ModalLayer onRequestClose={close}>
      <MenuCover close={close} />
      <View style={styles.popup}>
        <Row
          title="收藏成功!"
          titleStyle={TextStyles.body}
          onPress={() => showAlert('', '点击了收藏')}
          control={
            <ImageButton
              source={{ uri: `${ImageRoots.CHAT_ICON}add.png` }}
              label="关闭"
              style={styles.cross}
              onPress={close}
            />
          }
        />
        <ZSplitLine />
        <Row
          title="加入我的心愿单"
          titleStyle={TextStyles.body}
          arrow={false}
          onPress={() => showAlert('', '点击了加入心愿单')}
        />
      </View>
    </ModalLayer>
  );
}

/**
 * The popup is placed at actionBarHeight from the bottom and so rests on the upper edge of the
 * bar. Its hidden overflow cuts the rows to the round corners. The cross is the plus sign of
 * add.png turned by 45 degrees. In price the spread has to come first, or the size of 24 would be
 * overwritten by a size set in TextStyles.price.
 */
const styles = StyleSheet.create({
  band: {
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brandTint,
  },
  picture: { width: 240, height: 130, borderRadius: 10, backgroundColor: Colors.dangerTint },
  offer: { padding: 15, rowGap: 8 },
  price: { ...TextStyles.price, fontSize: 24 },
  line: { flexDirection: 'row', columnGap: 10 },
  title: { ...TextStyles.detail, flex: 1 },
  side: { height: 100, marginHorizontal: 15, marginBottom: 10 },
  popup: {
    position: 'absolute',
    left: 20,
    bottom: actionBarHeight,
    width: '40%',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.surface,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  cross: { width: 18, height: 18, tintColor: Colors.muted, transform: [{ rotate: '45deg' }] },
});
