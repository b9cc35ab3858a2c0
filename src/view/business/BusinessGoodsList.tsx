/*
 * Lists the merchant's goods under three tabs with a bar of actions below. Each tab mounts its own
 * `Goods`, which keeps its own paged list and turns every row into a cell. The tabs differ in what
 * pulling down does, not in what they request. Only the add action navigates; the other actions
 * show an alert with their name.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { UserMarketStoreStatusText } from '@/core/enumerations';
import { yuan } from '@/core/money';
import { ListLength } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { ServiceGoodsManager } from '@/service/ServiceGoodsManager';
import type { SellGoodsList } from '@/service/ServiceShopManager';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { listingImage } from '@/widget/order/listingImage';
import { ProductImageItem } from '@/widget/order/ProductImageItem';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PressRow } from '@/widget/row/PressRow';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** All three ask for the same goods: the app does not know the server's codes for `status`. */
const tabs = [
  { key: 'GoodsAddedList', label: '上架', content: <Goods /> },
  { key: 'GoodsNotAddedList', label: '未上架', content: <Goods /> },
  { key: 'GoodsOutOfStock', label: '下架', content: <Goods reloads /> },
];

/** What the merchant offers. */
export default function BusinessGoodsList() {
  useHeader({ title: '店铺' });
  return (
    <PageContainer>
      <TopTabs tabs={tabs} fontSize={16} activeColor="#6cf" inactiveColor="#666" />
      <BusinessGoodsActionBar />
    </PageContainer>
  );
}

/**
 * Has to stay a hoisted function declaration: `tabs` above refers to it while the module is being
 * evaluated, and a `const` there would throw a ReferenceError. Without `reloads`, pulling down
 * shows an alert and leaves the list as it is.
 */
function Goods({ reloads }: { reloads?: boolean }) {
  // Each mounted instance has its own list and position, so paging in one tab does not move
  // another.
  const goods = usePagedList({
    load: (page_size: number) =>
      new ServiceGoodsManager().callSelectGetGoodsList({ page_size, count: ListLength }),
    rowsOf: (data) => data.sell_goods_list,
    // The next request depends on the `pages` value alone, not on the last row. That value arrives
    // in `load` as `page_size`, while the number of rows asked for stays `ListLength`.
    cursor: (_last, { pages }) => pages,
    // Rows are identified by `store_id`, so this value has to tell the goods in the list apart.
    idOf: (row) => row.store_id,
  });
  return (
    <ZFlatList
      {...goods.list}
      onHeaderRefresh={reloads ? goods.list.onHeaderRefresh : () => showAlert('刷新')}
      ItemSeparatorComponent={ZSplitLine}
      renderItem={({ item }) => <BusinessGoodsCell goodsItem={item} />}
    />
  );
}

/**
 * Shows the shop's name, followed by the card's name only when the two differ, so the same name is
 * not printed twice.
 */
function BusinessGoodsCell({ goodsItem: goods }: { goodsItem: SellGoodsList }) {
  // The finished texts are also the React keys. Their labels keep them distinct when values
  // coincide: a stock of 5 and sales of 5 give 库存:5 and 销量:5. A status without a known text leaves
  // only its label.
  const facts = [
    `状态:${UserMarketStoreStatusText[goods.status] ?? ''}`,
    `销售额:${goods.turnover}`,
    `库存:${goods.stock_num}`,
    `售价:${yuan(goods.price)}`,
    `货号:${goods.article_number}`,
    `销量:${goods.sales_volume}`,
  ];
  return (
    <PressRow style={styles.row} onPress={NavigationService.gotoConcessionsGoodsDetail}>
      <ProductImageItem {...listingImage(goods)} viewStyle={styles.picture} />
      <View style={styles.texts}>
        <ZText style={styles.shop} numberOfLines={1}>
          {goods.card_use_shop}
          {goods.card_name === goods.card_use_shop ? null : (
            <ZText style={styles.name}>{`\u2002${goods.card_name}`}</ZText>
          )}
        </ZText>
        {facts.map((fact) => (
          <ZText key={fact} style={styles.fact} numberOfLines={1}>
            {fact}
          </ZText>
        ))}
      </View>
    </PressRow>
  );
}

/**
 * The names are label, key and condition at once. Renaming 添加 in the array alone would turn the
 * add button into one that only shows an alert.
 */
const BusinessGoodsActionBar = () => (
  <View style={styles.bar}>
    {['添加', '批处理', '分类'].map((name) => (
      <Pressable
        key={name}
        role="button"
        style={styles.action}
        onPress={() =>
          name === '添加' ? NavigationService.gotoBussinessAddCard() : showAlert(name)
        }
      >
        <ZText style={styles.actionName}>{name}</ZText>
      </Pressable>
    ))}
  </View>
);

/**
 * `texts` wraps: the shop line takes the full width and each fact half of it, so the six facts
 * stand in three lines of two.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 12, columnGap: 12 },
  picture: { width: 100, height: 100 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 7 },
  shop: { ...TextStyles.body, width: '100%', fontWeight: '600' },
  name: { ...TextStyles.detail, fontWeight: '400' },
  fact: { ...TextStyles.detail, width: '50%', fontSize: 13 },
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.line },
  action: { flex: 1, height: 46, alignItems: 'center', justifyContent: 'center' },
  actionName: { ...TextStyles.body, color: Colors.link },
});
