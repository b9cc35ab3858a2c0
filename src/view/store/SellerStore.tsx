/*
 * Shows a seller's store to a visitor: a search bar, the seller's head with a follow button, and
 * two tabs of goods. The seller is loaded first, and head and tabs are built from that record, so
 * nothing below the bar depends on which id the route brought. Typing changes only the box;
 * starting a search copies the text to both tabs together with a higher round. Following changes
 * the loaded record in place, which redraws the head without another load.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/navigation/NavigationService';
import type { SellerStoreParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { DefaultImages } from '@/service/ImageUrl';
import { type SellerInfo, ServiceSellerStoreInfo } from '@/service/ServiceSellerStoreInfo';
import { Button } from '@/widget/Button';
import { SearchBar } from '@/widget/form/SearchBar';
import { submitOnce } from '@/widget/form/submitOnce';
import { BackButton } from '@/widget/page/BackButton';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { SellerShelf } from './SellerShelf';

/** Somebody's store as everybody else sees it. */
export default function SellerStore({ route }: ScreenProps<SellerStoreParam>) {
  // The route may identify the store by its seller or by a listing's storeId; the seller wins when
  // there is one.
  const { sellerId, storeId } = route.params;
  // With the stack's header hidden, the bar has to keep clear of the status bar by itself.
  const { top } = useSafeAreaInsets();
  useHeader({ headerShown: false });
  const seller = useLoaded(() =>
    sellerId
      ? new ServiceSellerStoreInfo().callGetSellerInfoBySellerId({ seller_id: sellerId })
      : new ServiceSellerStoreInfo().callGetSellerInfo({ store_id: storeId }),
  );
  const [searchText, setSearchText] = useState('');
  // Text and round change together, so a shelf never sees a new round with the old text.
  // Submitting "tea" twice gives tea with 1, then tea with 2.
  const [search, setSearch] = useState({ text: '', round: 0 });
  const startSearch = () => setSearch({ text: searchText, round: search.round + 1 });

  // The current state doubles as the request: somebody who follows now sends is_cancel true,
  // somebody who does not sends false.
  const toggleFollow = ({ seller_id, is_concern }: SellerInfo) =>
    submitOnce(
      () => new ServiceSellerStoreInfo().callConcernSeller({ seller_id, is_cancel: is_concern }),
      {
        // The flag is flipped from the state that was sent, while the number of fans is the
        // server's, which also counts what others did meanwhile. The other fields are kept from
        // the held record.
        onSuccess: ({ data }) =>
          seller.setData((held) => ({
            ...held,
            is_concern: !is_concern,
            fans_number: data.fans_count,
          })),
      },
    );

  // The id is taken from the loaded record because the route may have brought only a storeId.
  // Position decides the kind: index 0 shows member cards, index 1 coupons.
  const tabsOf = ({ seller_id }: SellerInfo) =>
    ['会员卡', '优惠券'].map((label, at) => ({
      key: label,
      label,
      content: <SellerShelf sellerId={seller_id} isTickets={at === 1} {...search} />,
    }));

  // The page itself does not scroll, as each tab holds a list that scrolls on its own.
  return (
    <PageContainer>
      <View style={[styles.bar, { paddingTop: top }]}>
        <BackButton />
        <View style={styles.field}>
          <SearchBar
            placeholder="搜索商铺的宝贝"
            value={searchText}
            onChangeText={setSearchText}
            onSubmitEditing={startSearch}
          />
        </View>
        <HeaderButton text="搜索" color={Colors.text} onPress={startSearch} />
      </View>
      <LoadedPage of={seller} scrolls={false}>
        {(info) => (
          <>
            <SellerHead info={info} onFollow={() => toggleFollow(info)} />
            <TopTabs tabs={tabsOf(info)} />
          </>
        )}
      </LoadedPage>
    </PageContainer>
  );
}

/**
 * The button names the present state, not just the action: plain with 已关注 while following,
 * prominent with 关注 otherwise. A tap on the avatar hands the whole record to the next screen.
 */
const SellerHead = ({ info, onFollow }: { info: SellerInfo; onFollow: () => void }) => (
  <View style={styles.head}>
    <Pressable
      role="button"
      accessibilityLabel="店铺简介"
      onPress={() => NavigationService.gotoSellerStoreInfo({ sellerInfo: info })}
    >
      <Avatar picture={info.user_image} fallback={DefaultImages.defaultUserImage} size={56} />
    </Pressable>
    <View style={styles.names}>
      <ZText style={TextStyles.heading} numberOfLines={2}>
        {info.shop_name}
      </ZText>
      <ZText style={TextStyles.note}>欢迎选购</ZText>
    </View>
    <View style={styles.fans}>
      <ZText style={TextStyles.heading}>{info.fans_number}</ZText>
      <ZText style={TextStyles.note}>粉丝数</ZText>
    </View>
    <Button
      size="small"
      kind={info.is_concern ? 'plain' : 'main'}
      name={info.is_concern ? '已关注' : '关注'}
      style={styles.follow}
      onPress={onFollow}
    />
  </View>
);

/**
 * The negative margins slide the search field 15 under each neighbour, and the negative zIndex
 * keeps it behind them, so the buttons stay on top where they overlap.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.ground },
  // The buttons at both sides bring their own room.
  field: { flex: 1, marginHorizontal: -15, zIndex: -1 },
  head: {
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    backgroundColor: Colors.brandTint,
  },
  names: { flex: 1, rowGap: 6 },
  fans: { alignItems: 'center', rowGap: 6 },
  follow: { width: 68 },
});
