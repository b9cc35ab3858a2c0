/*
 * Shows one provider's store: a list of cards and coupons loaded page by page, with the provider's
 * picture, turnover and contact buttons above it. The provider id from the route goes into each
 * request, and the reply feeds both the rows and the provider's part. The type of a row settles
 * the label of its button and what a press does: one type leads on to the page for paying for
 * another, the rest end in an alert. Sharing and both contact buttons show an alert too.
 */
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { shortYuan } from '@/core/money';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { StoreIntroduceParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { DefaultImages } from '@/service/ImageUrl';
import {
  ServiceStoreIntroduce,
  type StoreGoodsRow,
  StoreGoodsType,
  type StoreIntroduceInfo,
} from '@/service/ServiceStoreIntroduce';
import { Button } from '@/widget/Button';
import { RefreshState } from '@/widget/list/RefreshState';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** A provider's store on the older market: what they sell, and what they would pay for others. */
export default function StoreIntroduce({ route }: ScreenProps<Partial<StoreIntroduceParam>>) {
  // Both parameters may be missing from the route. Without the default a missing name would put
  // the word "undefined" in the title.
  const { provideUseId = '', provideUserName = '' } = route.params;
  useHeader({
    title: `${provideUserName}的小店`,
    right: <HeaderButton text="分享" onPress={() => showAlert('', '分享')} />,
  });
  // Pages are asked for by time, not by number: `load` gets the time that `cursor` derives, and
  // the rows come out of the store object in the reply. The same reply also carries the provider's
  // own fields, which the page reads from `goods.data`.
  const goods = usePagedList({
    load: (time: string) => new ServiceStoreIntroduce().callStoreInfo(provideUseId, time),
    rowsOf: (store) => store.coupon_club_card_list,
    // The next request goes on from the `create_time` of the last row. Where there is no last row,
    // or it has no time, the present moment is used, so a first load starts from now.
    cursor: (last) => last?.create_time ?? Util.getFormatDateStr(Date.now()),
    // How long a page is, only the server knows: the last one is the empty one.
    pageLength: 1,
  });

  // Paying for another needs the provider and the coupon together, so the id from the route is
  // joined with the fields of the row. The discount is handed on as the service gave it; just the
  // button's label shows the converted figure.
  const take = (row: StoreGoodsRow) =>
    row.type_id === StoreGoodsType.payForAnother
      ? NavigationService.gotoPayForAnother({
          provideUserID: provideUseId,
          couponRule: row.regulation,
          couponId: row.coupon_club_card_id,
          image: row.coupon_club_card_image,
          discount: row.discount,
        })
      : showAlert('', '直接支付');

  // The footer is worked out from the same state that the list is given, so the two can't disagree
  // about whether a further page may come.
  const { refreshState } = goods.list;
  // Every state but `NoMoreData` reads as loading here, `Failure` included; `isPaging` is what
  // keeps this text away after a failure.
  const footerText = refreshState === RefreshState.NoMoreData ? '已加载全部' : '正在加载';
  // False for an empty list and after a failure. Spreading `false` adds no prop at all, so
  // `ListFooterComponent` is then left out, not passed as undefined, and the list keeps its own
  // way of showing those states.
  const isPaging = goods.rows.length > 0 && refreshState !== RefreshState.Failure;
  return (
    <PageContainer>
      {goods.data ? <Provider {...goods.data} /> : null}
      <ZSplitLine />
      <ZFlatList
        {...goods.list}
        {...(isPaging && { ListFooterComponent: <ListFooterText footerText={footerText} /> })}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Picture
              uri={item.coupon_club_card_image || DefaultImages.CardDefaultImage}
              style={styles.goods}
            />
            <ZText numberOfLines={3} style={styles.rule}>
              {item.regulation}
            </ZText>
            <Button
              size="small"
              name={
                item.type_id === StoreGoodsType.sale
                  ? `¥${shortYuan(item.price)}`
                  : `${Util.percentConvertDiscount(item.discount)}折代付`
              }
              style={styles.take}
              onPress={() => take(item)}
            />
          </View>
        )}
      />
    </PageContainer>
  );
}

/**
 * Takes the whole reply as its props, spread by the page, and is rendered once there is data. The
 * photo falls back with `||`, so an empty address gets the default picture as well as a missing
 * one.
 */
const Provider = (store: StoreIntroduceInfo) => (
  <View style={styles.provider}>
    <Picture uri={store.user_photo || DefaultImages.defaultUserImage} size={80} />
    <View style={[styles.column, styles.filling]}>
      <ZText numberOfLines={1} style={TextStyles.heading}>
        {store.user_name}
      </ZText>
      <ZText numberOfLines={1} style={TextStyles.note}>
        {store.store_describe}
      </ZText>
      <Contact
        picture={require('@assets/icons/orvane/chatIcon.png')}
        text="立即沟通"
        says="去立即沟通"
      />
    </View>
    <View style={[styles.column, styles.atRight]}>
      <ZText style={TextStyles.detail}>成交量:{store.turnover}</ZText>
      <Contact
        picture={require('@assets/icons/orvane/phone.png')}
        text="电话联系"
        says={store.phone}
      />
    </View>
  </View>
);

/**
 * A press does no more than show `says` in an alert: for the phone button that is the number
 * itself, and no call is started. The icon is hidden from screen readers because the text beside
 * it already names the button.
 */
const Contact = (way: { picture: ImageSourcePropType; text: string; says: string }) => (
  <Pressable role="button" style={styles.contact} onPress={() => showAlert('', way.says)}>
    <ThumbRoom />
    <Image source={way.picture} accessible={false} style={styles.icon} />
    <ZText style={styles.link}>{way.text}</ZText>
  </Pressable>
);

interface ListFooterTextProps {
  footerText?: string;
  style?: StyleProp<TextStyle>;
}

/**
 * The default text applies when `footerText` is left out; the page above passes its own. `style`
 * stands last in the array, so a caller's values win over the footer's.
 */
const ListFooterText = ({ footerText = '已全部加载', style }: ListFooterTextProps) => (
  <ZText style={[styles.footer, style]}>{footerText}</ZText>
);

/**
 * In both layouts one part takes the width that is left over: `filling` between the photo and the
 * right column, `rule` between the picture and the button. `take` has a least width, so short
 * prices and longer discount labels give buttons of similar size, and a long label can still grow.
 */
const styles = StyleSheet.create({
  provider: { paddingHorizontal: 20, paddingVertical: 15, flexDirection: 'row', columnGap: 12 },
  column: { justifyContent: 'space-between' },
  filling: { flex: 1 },
  atRight: { alignItems: 'flex-end' },
  contact: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  icon: { width: 18, height: 18 },
  link: { fontSize: 14, color: Colors.link },
  row: {
    paddingHorizontal: 20,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
  },
  goods: { width: 90, height: 70 },
  rule: { flex: 1, fontSize: 14, lineHeight: 20 },
  take: { minWidth: 84 },
  footer: { ...TextStyles.detail, padding: 14, textAlign: 'center' },
});
