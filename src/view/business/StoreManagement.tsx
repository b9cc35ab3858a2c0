/*
 * Draws the page from two constant tables, one with the labels of the figures and one with the
 * rows of tiles. Pressing a tile runs the opener stored beside its name, or shows an alert with
 * that name when the entry has no opener. The page keeps no state of its own, so a new tile takes
 * no more than a new entry in the table.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Block } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { IdleSearchRow } from './IdleSearchRow';

/**
 * Each label is also the React key of its column, so no two may be equal.
 */
const figures = ['访客', '粉丝', '回头率', '收藏'];

/** A tile without a screen only says its name. */
const tiles: [name: string, open?: () => void][][] = [
  [
    ['优惠管理', NavigationService.gotoBusinessGoodsList],
    ['商品管理'],
    ['订单管理', NavigationService.gotoBusinessOrderMangerTab],
  ],
  [
    ['交易信息'],
    ['账户管理', NavigationService.gotoBusinessAccountData],
    ['营销管理', NavigationService.gotoMarketingManagement],
  ],
  [['店铺管理'], ['权限管理'], ['回到用户端', NavigationService.gotoLQHome]],
];

/** The menu of the back office, under a sample of the shop's figures. */
export default function StoreManagement() {
  // `left` is passed as null here, while the other screens leave it out.
  useHeader({ title: '店铺', left: null });
  // The default for `open` applies when an entry has no second element: `['商品管理']` alerts its own
  // name, while `优惠管理` keeps its navigation function. `onPress` calls `open()` with no arguments,
  // so the press event does not reach a navigation function as a parameter. A row takes its key
  // from its first tile's name, so those names must differ between rows.
  return (
    <PageContainer isGrey>
      <IdleSearchRow placeholder="请输入需要搜索内容" label="搜索" />
      <ScrollView>
        <View style={styles.shop}>
          <View style={styles.name}>
            <Picture uri={`${ImageRoots.MINE_ICON}defaultStoreHeadImage.png`} size={60} />
            <ZText style={TextStyles.heading}>店铺标题</ZText>
          </View>
          <View style={styles.row}>
            {figures.map((label) => (
              <View key={label} style={styles.figure}>
                <ZText style={TextStyles.heading}>100</ZText>
                <ZText style={TextStyles.note}>{label}</ZText>
              </View>
            ))}
          </View>
        </View>
        <Block style={styles.tiles}>
          {tiles.map((row) => (
            <View key={row[0]?.[0]} style={styles.row}>
              {row.map(([name, open = () => showAlert(name)]) => (
                <Pressable key={name} role="button" style={styles.tile} onPress={() => open()}>
                  <ZText style={TextStyles.body}>{name}</ZText>
                </Pressable>
              ))}
            </View>
          ))}
        </Block>
      </ScrollView>
    </PageContainer>
  );
}

/**
 * `row` serves the figures and the tiles alike. With `flex: 1` the entries of a row share its
 * width evenly, so three tiles each get a third of what is left after two gaps of 12.
 */
const styles = StyleSheet.create({
  shop: { padding: 15, rowGap: 18, backgroundColor: Colors.surface },
  name: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  row: { flexDirection: 'row', columnGap: 12 },
  figure: { flex: 1, alignItems: 'center', rowGap: 4 },
  tiles: { rowGap: 12 },
  tile: {
    flex: 1,
    height: 70,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.ground,
  },
});
