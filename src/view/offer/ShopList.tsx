/*
 * Lists the shops near the user, narrowed by a searched name. Each load first finds the user's
 * place, keeps its city for the label in the header, and then asks the service with the place and
 * the name held in `searched`. The typed text is state and moves into that ref only on a submit or
 * a pull. With no city known and no header refresh running, a notice stands where the list would
 * be. A pressed row opens the apply page for its shop.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ServiceEvents } from '@/core/events';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { type GetShopList, ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { findUserPlace } from '@/service/session/findUserPlace';
import { SearchHeader } from '@/widget/form/SearchHeader';
import { ListNotice } from '@/widget/list/ListNotice';
import { RefreshState } from '@/widget/list/RefreshState';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { shopPicture } from '@/widget/picture/shopPicture';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** The shops around the user where somebody offers to pay for others or to share a bill. */
export default function ShopList() {
  const [searchText, setSearchText] = useState('');
  // What is typed counts once somebody searches or pulls: the list also reads again by itself.
  const searched = useRef('');
  /** Empty while nobody knows where the user is. */
  const [city, setCity] = useState('');

  const { list } = useWholeList({
    load: async () => {
      // An empty box ends the search without a submit, so this load asks for shops of every name.
      if (!searchText) searched.current = '';
      const place = await findUserPlace();
      // Without a place no request is sent. The city keeps its last value, so a list that was on
      // screen is not swapped for the notice.
      if (!place) return undefined;
      setCity(place.city);
      // Read after the wait for the place, so a name submitted in the meantime is the one that is
      // sent.
      const search_shop_name = searched.current;
      return new ServiceMarketPayment().callGetShopList({ ...place, search_shop_name });
    },
    events: [ServiceEvents.getDetailAddressSuccess],
  });

  const refresh = () => {
    // Set before the refresh, because the load takes the name from this ref and not from the box.
    searched.current = searchText;
    void list.onHeaderRefresh();
  };
  /** Makes a new list of the rows: the last one may stand at its end. */
  const [searches, setSearches] = useState(0);
  const search = () => {
    // The count is the key of the list, so a new value mounts it afresh, from the top. A pull
    // calls `refresh` alone and keeps the mounted list.
    setSearches(searches + 1);
    refresh();
  };

  return (
    <PageContainer>
      <SearchHeader
        value={searchText}
        onChangeText={setSearchText}
        onSubmitEditing={search}
        placeholder="请输入要搜索的店铺名称"
        autoFocus={false}
        before={
          <ZText style={styles.city} numberOfLines={1}>
            {city || '未知'}
          </ZText>
        }
      />
      <ZSplitLine />
      {city || list.refreshState === RefreshState.HeaderRefreshing ? (
        <ZFlatList
          key={searches}
          {...list}
          onHeaderRefresh={refresh}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => <ShopRow shop={item} at={index} />}
          ItemSeparatorComponent={ZSplitLine}
        />
      ) : (
        <ListNotice>位置信息错误</ListNotice>
      )}
    </PageContainer>
  );
}

/**
 * The picture comes from the name and the position in the list, not from a field of the shop. It
 * is hidden from screen readers, since the name beside it says which shop it is.
 */
function ShopRow({ shop, at }: { shop: GetShopList; at: number }) {
  // A zero maximum or discount drops its part of the last line. The conditions end in null and not
  // in the number, because React Native cannot draw a bare 0 outside a text element. The discount
  // is divided by 100 for display: 850 reads as 8.5折.
  const { id, shop_name, max_concessional_money: money, min_concessional_discount } = shop;
  return (
    <PressRow
      style={styles.row}
      onPress={() => NavigationService.gotoApplyPayShopList({ POIId: id, shopName: shop_name })}
    >
      <Image
        source={{ uri: shopPicture(shop_name, at) }}
        accessible={false}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <ZText style={styles.name} numberOfLines={1}>
            {shop_name}
          </ZText>
          {shop.is_pay_for_other ? <Badge text="代" color={Colors.warning} /> : null}
          {shop.is_share_bill ? <Badge text="拼" color={Colors.success} /> : null}
        </View>
        <ZText style={styles.address} numberOfLines={1}>
          {shop.shop_address}
        </ZText>
        <View style={styles.line}>
          {money ? (
            <Concession badge="减" text={`最高减${Util.branchConvertElement(money)}￥`} />
          ) : null}
          {min_concessional_discount ? (
            <Concession badge="折" text={`最低折扣${min_concessional_discount / 100}折`} />
          ) : null}
        </View>
      </View>
    </PressRow>
  );
}

/**
 * Each concession takes an equal share of the line, so two stand side by side in halves and one
 * alone has the full width.
 */
const Concession = ({ badge, text }: { badge: string; text: string }) => (
  <View style={styles.concession}>
    <Badge text={badge} color={Colors.red} />
    <ZText style={styles.amount}>{text}</ZText>
  </View>
);

const Badge = ({ text, color }: { text: string; color: string }) => (
  <ZText style={[styles.badge, { backgroundColor: color }]}>{text}</ZText>
);

/**
 * A long name shrinks and is cut so that the badges after it stay visible. The badge is a square
 * of 17 by its width and line height, and needs the hidden overflow for its rounded corners to
 * show on iOS.
 */
const styles = StyleSheet.create({
  city: { maxWidth: 90, fontSize: 14, color: Colors.text },
  row: { paddingVertical: 12, paddingHorizontal: 15, columnGap: 12 },
  picture: { width: 56, height: 56, borderRadius: 28, backgroundColor: Colors.ground },
  texts: { flex: 1, rowGap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: '500' },
  address: { fontSize: 13, color: Colors.muted },
  concession: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  amount: { fontSize: 13, color: Colors.muted },
  badge: {
    width: 17,
    borderRadius: 3,
    overflow: 'hidden',
    lineHeight: 17,
    fontSize: 11,
    textAlign: 'center',
    color: Colors.surface,
  },
});
