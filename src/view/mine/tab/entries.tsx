/*
 * Lays out the links on the user's own page as tables of label, picture and press handler, which
 * one helper turns into pressable cells. The tables are built once when the module loads, so each
 * holds functions that navigate only on a press. Opening the store is the exception: its handler
 * comes in from the parent as openStore and is put in front of the shortcuts at render time.
 */
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DevelopmentReturn } from '@/core/config';
import { NavigationService as go } from '@/navigation/NavigationService';
import type { MyOrderParam } from '@/navigation/params/order';
import { Button } from '@/widget/Button';
import { Block } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { icon } from '../icon';

/**
 * The label is also the React key in cells, so two entries of one list must not share it.
 */
type Entry = readonly [label: string, picture: string, open: () => void];

/**
 * Three entries, because the store's cell is placed before them and four cells of 25% fill the
 * row.
 */
const shortcuts: Entry[] = [
  ['卡券包', 'mineCouponsIcon', () => go.gotoCardAndTicketBag()],
  ['账户', 'account', () => go.gotoBalanceAccount()],
  ['代付拼单', 'collage', () => go.gotoPaymentManager()],
];

/**
 * Returns a handler instead of navigating, since the table below calls it while the module loads.
 * ordersAt('ToPay') yields a function that opens the orders at that tab when pressed.
 */
const ordersAt = (tab: MyOrderParam['tab']) => () => go.gotoMyOrder({ tab });

const orderStates: Entry[] = [
  ['待付款', 'substitutePayment', ordersAt('ToPay')],
  ['待接单', 'waitDelivery', ordersAt('PendingDelivery')],
  ['待确认', 'waitReceipt', ordersAt('ToBeReceive')],
  ['待评价', 'waitEvaluation', ordersAt('ToBeEvaluated')],
];

/**
 * Kept apart from orderStates because it is drawn behind the divider and opens a screen of its
 * own, not a tab of the orders.
 */
const afterSale: Entry = ['售后', 'afterSale', () => go.gotoAfterSale()];

const life: Entry[] = [
  ['心愿清单', 'love', () => go.gotoWishRecommend()],
  ['认领', 'claim', () => go.gotoClaimAllList()],
  ['收藏', 'seal', () => go.gotoCollection()],
  ['健康', 'MineHealth', () => go.gotoHealthManage()],
  ['推荐', 'recommend', () => go.gotoMyRecommend()],
  ['问问', 'help', () => go.gotoPoseQuestion()],
  ['记账', 'inVoice', () => go.gotoInvoice()],
];

/**
 * Drawn in a separate row, and only when DevelopmentReturn() is truthy, so it never fills the gap
 * after the seven entries of life.
 */
const underTest: Entry[] = [
  ['留言板', 'MessageBoard', () => go.gotoMessageBoard()],
  ['积分商城', 'integralIcon', () => go.gotoCreditsExchange()],
];

/**
 * The size applies to the picture alone; the cell's width comes from style. The picture is hidden
 * from screen readers because the label beneath it already says the same.
 */
const cells = (entries: Entry[], size: number, style: StyleProp<ViewStyle>) =>
  entries.map(([label, picture, open]) => (
    <Pressable key={label} role="button" style={[styles.cell, style]} onPress={open}>
      <Image source={icon(picture)} accessible={false} style={{ width: size, height: size }} />
      <ZText style={styles.label}>{label}</ZText>
    </Pressable>
  ));

/** The ways from the user's own page into the rest of the app. */
export const Entries = ({ openStore }: { openStore: () => void }) => (
  <>
    <View style={[styles.row, styles.shortcuts]}>
      {cells([['小店管理', 'storeManage', openStore], ...shortcuts], 44, styles.quarter)}
    </View>
    <Block style={styles.block}>
      <View style={styles.heading}>
        <ZText style={styles.title}>我的订单</ZText>
        <Button kind="link" size="small" name="查看更多订单 >>" onPress={() => go.gotoMyOrder()} />
      </View>
      <View style={styles.row}>
        {cells(orderStates, 30, styles.share)}
        <View style={styles.divider} />
        {cells([afterSale], 30, styles.share)}
      </View>
    </Block>
    <Block style={styles.block}>
      <View style={styles.heading}>
        <ZText style={styles.title}>权益生活</ZText>
      </View>
      <View style={styles.row}>{cells(life, 38, styles.quarter)}</View>
      {DevelopmentReturn() ? (
        <View style={styles.row}>{cells(underTest, 38, styles.quarter)}</View>
      ) : null}
    </Block>
  </>
);

const styles = StyleSheet.create({
  shortcuts: { paddingVertical: 5, backgroundColor: Colors.surface },
  block: { padding: 0, paddingBottom: 5 },
  heading: {
    height: 44,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { ...TextStyles.heading, fontSize: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  cell: { paddingVertical: 10, alignItems: 'center', rowGap: 6 },
  quarter: { width: '25%' },
  share: { flex: 1 },
  divider: { width: 1, height: 36, backgroundColor: Colors.line },
  label: { fontSize: 13, color: Colors.text },
});
