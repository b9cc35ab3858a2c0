/*
 * Gives the older member card and coupon lists their common frame. An entry of `olderForms` ties a
 * list to its form: its title labels the add button, and its event name is both handed to the form
 * and listened for by the list. `OlderList` leaves the drawing of a card to its caller, for which
 * `OlderRow` offers the common layout.
 */
import type { ReactElement, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CardCouponType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import type { AddCardCouponV1Param, OlderCard } from '@/navigation/params';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { ask } from '@/widget/dialog/ask';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { AddButton } from '@/widget/page/AddButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/**
 * Merges both names into the app's typed events, so that they are accepted where an event name is
 * expected. The payload is optional: the names alone carry the message.
 */
declare module '@/core/events' {
  interface EventPayloads {
    CARD_REFRASH: [empty?: Record<string, never>];
    COUPON_REFRESH: [empty?: Record<string, never>];
  }
}

/** How each list opens the form that adds to it. */
export const olderForms = {
  card: {
    cardCouponType: CardCouponType.CardCouponType_MemberCard,
    title: '添加会员卡',
    backNum: 1,
    linster: 'CARD_REFRASH',
  },
  coupon: {
    cardCouponType: CardCouponType.CardCouponType_Coupon,
    title: '添加优惠券',
    backNum: 1,
    linster: 'COUPON_REFRESH',
  },
} satisfies Record<string, AddCardCouponV1Param>;

/**
 * `rowOf` also gets `reload`, so that a row can have the list fetched again after changing its
 * card.
 */
interface OlderListProps {
  form: AddCardCouponV1Param;
  rowOf: (card: OlderCard, reload: () => void) => ReactElement;
}

/** A list of the older card bag. No service fills it or deletes from it. */
export function OlderList({ form, rowOf }: OlderListProps) {
  // The load resolves to an empty array, so the type argument is what tells `rowOf` which rows to
  // expect.
  const { list, reload } = useWholeList<OlderCard>({
    load: async () => [],
    events: [form.linster],
  });
  // The whole entry travels as the form's parameters, `linster` included; a different name there
  // would leave this list unaware of an added card.
  const add = () => NavigationService.gotoAddCardCouponV1(form);
  useHeader({ title: '卡包', right: <AddButton label={form.title} onPress={add} /> });
  return (
    <PageContainer isGrey>
      <ZFlatList {...list} renderItem={({ item }) => rowOf(item, reload)} />
    </PageContainer>
  );
}

interface OlderRowProps {
  card: OlderCard;
  picture: ReactNode;
  /** Below the name. */
  children?: ReactNode;
  marketText: string;
  /**
   * Disables the market button but leaves its text alone, so the caller has to pass a `marketText`
   * that fits the state.
   */
  isOnMarket?: boolean;
  onOpen: () => void;
}

/**
 * The tappable part ends above the split line. The buttons lie outside it, so pressing one does
 * not also open the card.
 */
export function OlderRow(props: OlderRowProps) {
  const { card, picture, children, marketText, isOnMarket, onOpen } = props;
  return (
    <View style={styles.row}>
      <Pressable style={styles.top} onPress={onOpen}>
        {picture}
        <View style={styles.texts}>
          <ZText style={TextStyles.heading}>{card.name}</ZText>
          {children}
        </View>
      </Pressable>
      <ZSplitLine />
      <View style={styles.bar}>
        <Button kind="link" name="删除" style={styles.remove} onPress={() => ask('确定删除?')} />
        <Button kind="link" name="分享给好友" onPress={() => showAlert('', '分享给好友')} />
        <Button
          kind="link"
          name={marketText}
          disabled={isOnMarket}
          onPress={NavigationService.gotoCardShareEquityMarketv1}
        />
      </View>
    </View>
  );
}

/**
 * The row's height is fixed, and `top` takes what the bar leaves of it. The automatic margin of
 * `remove` pushes the other two buttons to the right edge.
 */
const styles = StyleSheet.create({
  row: { height: 160, marginTop: 10, backgroundColor: Colors.surface },
  top: { flex: 1, padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  texts: { flex: 1, rowGap: 6 },
  bar: { paddingHorizontal: 15, flexDirection: 'row', columnGap: 20 },
  remove: { marginRight: 'auto' },
});
