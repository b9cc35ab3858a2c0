/*
 * Runs the owner's store screen: a band of figures, a searchable paged list of listings with swipe
 * actions, and a bar for adding more. Three loads feed it; the store record and the list also
 * answer the refresh event, while the fan count's load is not given it. A swipe asks for
 * confirmation, sends the move, reads the listing's status back and patches that one row in place.
 * Typed search text and the text in force are held apart, so the list's own reloads and later
 * pages keep to one query.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { AccountType } from '@/core/enumerations';
import { StoreEvents, toast } from '@/core/events';
import { deleted, type ListingTarget, listingMoves } from '@/core/listingMoves';
import { ListLength, Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { StoreOwnerParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import {
  type MineStoreInfo,
  type SellGoodsList,
  ServiceShopManager,
} from '@/service/ServiceShopManager';
import { ask } from '@/widget/dialog/ask';
import { SearchBar } from '@/widget/form/SearchBar';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { minePicture } from '@/widget/picture/servedPictures';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { ListingRow } from './ListingRow';
import { moveButtons, StoreAddMenuText } from './storeMenus';
import { defaultStorePicture } from './storeSettings';

const { AccountType_User, AccountType_IntegralStore } = AccountType;
/**
 * Kept outside the component, so both loads get the same array at every render.
 */
const events = [StoreEvents.MineStoreManager_Refresh];

/** What the server holds of a listing now; nothing when that cannot be told. */
async function statusOf({ store_id, card_name }: SellGoodsList): Promise<number | undefined> {
  // The request can only name the listing, not its id, so the answer may hold others of a like
  // name; the id picks the right one below.
  const request = { good_name: card_name };
  const { success, data } = await new ServiceShopManager().quietly().callGetSellGoodsList(request);
  const listing = data.find((row) => row.store_id === store_id);
  if (listing) return listing.status;
  // A missing row proves deletion only when the answer succeeded and was not full. Were ListLength
  // 20, then 19 rows without this id would mean deleted, but with 20 the listing might stand on a
  // further page, so the result stays undefined.
  return success && data.length < ListLength ? deleted : undefined;
}

/** The user's own store: its figures, the ways to orders and income, and all that it offers. */
export default function MineStoreManager({ route }: ScreenProps<Partial<StoreOwnerParam>>) {
  const { nickName = '', accountType = AccountType_User } = route.params;
  const [isSearching, setIsSearching] = useState(false);
  // This follows each keystroke and feeds the search box; requests use the ref below instead.
  const [good_name, setGoodName] = useState('');
  // What is typed counts once somebody searches or pulls: the list also reads again by itself.
  const searched = useRef('');
  useHeader({
    title: '我的店铺',
    right: (
      <View style={styles.headerButtons}>
        <HeaderPicture
          label="店铺二维码"
          source={minePicture('shopQRCodeShow.png')}
          onPress={NavigationService.gotoStoreInfoQRCodeModal}
        />
        <HeaderPicture
          label="搜索"
          source={minePicture('storeSearchIcon.png')}
          onPress={() => setIsSearching(!isSearching)}
        />
      </View>
    ),
  });

  // Only the fan count is taken from this answer; name, picture and scores come from the next one.
  const card = useLoaded(() => new ServiceShopManager().callGetMineStoreInfo());
  const store = useLoaded(() => new ServiceShopManager().callMineStoreInfo(), { events });
  const goods = usePagedList({
    load(timestamp: number) {
      // Emptying the box needs no submit: the next load from the start drops the old query. After
      // a search for "tea", an edit to "teapot" that is not submitted still loads "tea", whereas
      // an empty box loads everything. Later pages have a timestamp other than 0 and so keep the
      // query they began with.
      if (timestamp === 0 && !good_name) searched.current = '';
      return new ServiceShopManager().callGetSellGoodsList({
        timestamp,
        good_name: searched.current,
      });
    },
    // The last row's creation time is where the next page starts; without any row it is 0, the
    // start of the list.
    cursor: (last) => last?.create_time ?? 0,
    idOf: (row) => row.store_id,
    events,
  });

  // The ref must be set before the reload, because load reads it when it builds the request.
  const refresh = () => {
    searched.current = good_name;
    void goods.list.onHeaderRefresh();
  };
  /** Makes a new list of the rows: the last one may stand at its end. */
  const [searches, setSearches] = useState(0);
  // The changed count is the list's key, which makes React mount a fresh list, scrolled to its
  // top.
  const search = () => {
    setSearches(searches + 1);
    refresh();
  };

  /** Whoever asks the list again after a failure wants the figures above it, too. */
  const withFigures = (load: () => unknown) => () => {
    // Figures that loaded well are left alone, so an ordinary pull or further page costs no extra
    // request for them.
    for (const figures of [card, store]) if (figures.isFailed) void figures.reload();
    load();
  };

  // Takes the row as it was when swiped; its status is what later answers are compared with.
  const move = async (listing: SellGoodsList, target: ListingTarget) => {
    if (!(await ask(`确定${moveButtons[target].name}?`))) return;
    const { store_id } = listing;
    // Gives ifLost three answers: true if the status differs from the one before the move, false
    // if it is unchanged, undefined if it cannot be told. A listing found deleted also counts as
    // moved.
    const hasMoved = async () => {
      const status = await statusOf(listing);
      return status === undefined ? undefined : status !== listing.status;
    };
    // A function rather than a started request, so nothing is sent until submitOnce calls it.
    const send = () =>
      new ServiceShopManager()
        .ifLost(hasMoved)
        .callUpdateUserMarketStoreStatus({ store_id, update_user_market_store_status: target });
    await submitOnce(send, {
      async onSuccess() {
        // The server may choose another one: what was taken back from review is only saved.
        const status = (await statusOf(listing)) ?? target;
        // Patching through the updater works on the rows held at that moment, not on those from
        // before the waiting. Only one row changes or goes, which spares a reload of the list. If
        // the status could not be read back, the requested target stands in for it.
        goods.setRows((rows) =>
          status === deleted
            ? rows.filter((row) => row.store_id !== store_id)
            : rows.map((row) => (row.store_id === store_id ? { ...row, status } : row)),
        );
        toast('更新成功');
      },
    });
  };
  // A status without moves yields an empty array, hence no buttons. Otherwise each target brings
  // its look and name from moveButtons and gets its own handler.
  const swipes = useSwipeActions((row: SellGoodsList) =>
    (listingMoves[row.status] ?? []).map((target) => ({
      ...moveButtons[target],
      onPress: () => void move(row, target),
    })),
  );

  return (
    <PageContainer isGrey>
      {isSearching ? (
        <SearchBar
          autoFocus
          placeholder="请输入您要搜索商品的名称"
          value={good_name}
          onChangeText={setGoodName}
          onSubmitEditing={search}
        />
      ) : null}
      <ZFlatList
        key={searches}
        {...goods.list}
        {...swipes}
        onHeaderRefresh={withFigures(refresh)}
        onFooterRefresh={withFigures(goods.list.onFooterRefresh)}
        ListHeaderComponent={
          <StoreBand {...{ nickName, accountType }} store={store.data} fans={card.data?.fans_num} />
        }
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => <ListingRow row={item} permission={accountType} />}
      />
      <AddBar permission={accountType} />
    </PageContainer>
  );
}

interface StoreBandProps extends Pick<StoreOwnerParam, 'nickName' | 'accountType'> {
  /** These two are missing until they have been loaded. */
  store?: MineStoreInfo;
  /**
   * Comes from a different load than the store, so either may arrive first or fail alone.
   */
  fans?: number;
}

function StoreBand({ store, fans, ...owner }: StoreBandProps) {
  // Stays empty until the store is loaded, and the default picture shows meanwhile. The same raw
  // value, not the finished address, goes to the settings screen.
  const storeImage = store?.store_head_image ?? '';
  // Only a missing score becomes dashes; a score of 0 is a real value and gets formatted.
  const score = (value?: number) => (value === undefined ? '--' : Util.fomartMoney(value));
  return (
    <>
      <Pressable
        role="button"
        style={styles.band}
        onPress={() =>
          NavigationService.gotoStoreInformation({ ...owner, storeImage, vermicelli: fans })
        }
      >
        <Picture
          uri={storeImage ? ImageUrl.getStoreInformationImage(storeImage) : defaultStorePicture}
          size={68}
          style={styles.head}
        />
        <View style={styles.facts}>
          <ZText style={styles.name} numberOfLines={1}>
            店铺名：{store?.user_shop_name}
          </ZText>
          <ZText style={styles.fact}>粉丝数：{fans ?? '--'}</ZText>
          <View style={styles.scores}>
            <ZText style={styles.fact}>服务态度：{score(store?.service_attitude)}分</ZText>
            <ZText style={styles.fact}>物流服务：{score(store?.logistics_service)}分</ZText>
          </View>
        </View>
        <Image
          source={minePicture('storeEditInfoIcon.png')}
          accessible={false}
          style={styles.edit}
        />
      </Pressable>
      <View style={[styles.entries, styles.aboveGoods]}>
        <Entry
          name="订单管理"
          icon="orderManagementIcon.png"
          size={32}
          onPress={NavigationService.gotoMineStoreOrderManage}
        />
        <Entry
          name="收入资产"
          icon="incomeIcon.png"
          size={32}
          onPress={NavigationService.gotoIncomeMoney}
        />
      </View>
    </>
  );
}

function AddBar({ permission }: { permission: number }) {
  // An account type without menu texts leaves both names undefined; the entries still work and
  // keep their labels for screen readers.
  const [CardText, CommonGoods] = StoreAddMenuText[permission] ?? [];
  // These two account types get the card entry alone, which then fills the bar because entries
  // share its width evenly.
  const sellsOnlyCards =
    permission === AccountType_User || permission === AccountType_IntegralStore;
  return (
    <View style={[styles.entries, styles.addBar]}>
      <Entry
        name={CardText}
        label="添加卡券"
        icon="storeMangerAdd.png"
        onPress={() => NavigationService.gotoAddSellCard({ permission })}
      />
      {sellsOnlyCards ? null : (
        <Entry
          name={CommonGoods}
          label="添加商品"
          icon="storeMangerAdd.png"
          onPress={() => NavigationService.gotoAddCommonGoods({ storeId: '', permission })}
        />
      )}
    </View>
  );
}

interface EntryProps {
  /**
   * May be undefined, since the add bar takes its names from a lookup that can miss.
   */
  name?: string;
  /** For people who cannot see it, where two entries may have one name or none. */
  label?: string;
  icon: string;
  size?: number;
  onPress: () => void;
}

/**
 * The height follows the icon with 28 to spare: 22 gives 50 and 32 gives 60. The handler is
 * wrapped so that the press event is not passed on as an argument to navigation functions given
 * directly.
 */
const Entry = ({ name, label, icon, size = 22, onPress }: EntryProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    style={[styles.entry, { height: size + 28 }]}
    onPress={() => onPress()}
  >
    <Image source={minePicture(icon)} accessible={false} style={{ width: size, height: size }} />
    <ZText style={TextStyles.body}>{name}</ZText>
  </Pressable>
);

const styles = StyleSheet.create({
  headerButtons: { flexDirection: 'row' },
  band: {
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    backgroundColor: Colors.brandTint,
  },
  head: { borderWidth: 2, borderColor: Colors.surface },
  facts: { flex: 1, rowGap: 6 },
  name: TextStyles.heading,
  fact: TextStyles.note,
  scores: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  edit: { width: 22, height: 22, tintColor: Colors.link },
  entries: { flexDirection: 'row', backgroundColor: Colors.surface },
  aboveGoods: { marginBottom: 10 },
  addBar: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.line },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
