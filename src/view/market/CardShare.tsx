/*
 * Shows two short rows of member cards, those usable nearby and the user's own, both out of one
 * reply. loadCards first finds the place and then asks for the cards, and useLoaded runs it with
 * two events named to it. Each CardSection shows the first few cards and leads to the full list. A
 * tap on a card goes to showMemberCode, and the page holds the MemberCodeDialog.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CardBagType, CardLoadType } from '@/core/enumerations';
import { EventNames, ServiceEvents, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { StateService } from '@/platform/StateService';
import { type MyCardListData, ServiceShare } from '@/service/ServiceShare';
import { placeOf } from '@/service/session/findUserPlace';
import { Button } from '@/widget/Button';
import { cardPicture } from '@/widget/card/cardPicture';
import { Picture } from '@/widget/picture/Picture';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { MemberCodeDialog } from './MemberCodeDialog';
import { showMemberCode } from './showMemberCode';

/**
 * Used both to cut the list and to size the cells, so the two always agree: 100 / 4 gives each
 * cell 25%. Of six cards four are shown, while two cards fill half of the row and leave the rest
 * empty.
 */
const slots = 4;

/**
 * The place must be known before the request can be made, so the two steps run one after the
 * other.
 */
async function loadCards() {
  const located = await StateService.getLocationData();
  const place = placeOf(located);
  // Without a place nothing is asked of the server. The failure text of the page therefore names
  // the location as well as the network.
  if (!place) return undefined;
  const reply = await new ServiceShare().callGetShareAndMineCard(place);
  if (reply.success && !located.detailAddress) toast('取共享卡失败，请稍后再试！');
  return reply;
}

/** The member cards that can be used nearby, and the user's own. */
export default function CardShare() {
  const cards = useLoaded(loadCards, {
    events: [EventNames.cardShare, ServiceEvents.getDetailAddressSuccess],
  });
  return (
    <LoadedPage of={cards} isGrey failureText="加载失败，请检查网络和定位">
      {({ can_use_card, my_card }) => (
        <>
          <ZText role="heading" style={styles.heading}>
            会员卡
          </ZText>
          <CardSection title="可用" cards={can_use_card} isMy={false} />
          <CardSection title="我的会员卡" cards={my_card} isMy />
          <MemberCodeDialog cardId="" />
        </>
      )}
    </LoadedPage>
  );
}

interface CardSectionProps {
  title: string;
  cards: MyCardListData[];
  /**
   * Chooses the full list that is opened and the text for an empty section, and is passed on to
   * showMemberCode with the card.
   */
  isMy: boolean;
}

function CardSection({ title, cards, isMy }: CardSectionProps) {
  const { myCard, canUseCard } = CardLoadType.loadType;
  // Offered as soon as there is one card, even when all of them already fit in the row.
  const showAll = () =>
    NavigationService.gotoShareClubCardList({ currentLoadType: isMy ? myCard : canUseCard });
  const add = () =>
    NavigationService.gotoAddCard({
      CardId: '',
      titleName: '添加会员卡',
      cardType: CardBagType.CardBagType_Normal,
    });
  // What stands in place of the cards when there are none. Only the user's own section can be
  // filled by hand, so only there is it a link to add a card.
  const without = isMy ? (
    <Button kind="link" name="还没有会员卡立即去添加" style={styles.link} onPress={add} />
  ) : (
    <ZText style={TextStyles.detail}>附近暂无可用的会员卡</ZText>
  );

  // stock_id is the key, so it must be unique within a section. The empty box and the row of cards
  // are both 108 high, which keeps the section from changing its height when the first card
  // arrives.
  return (
    <View role="group" aria-label={title} style={styles.section}>
      <View style={styles.titleRow}>
        <ZText style={TextStyles.body}>{title}</ZText>
        {cards.length > 0 ? (
          <Button kind="link" name="更多>>" style={styles.link} onPress={showAll} />
        ) : null}
      </View>
      {cards.length === 0 ? (
        <View style={styles.without}>{without}</View>
      ) : (
        <View style={styles.slots}>
          {cards.slice(0, slots).map((card) => (
            <Pressable
              key={card.stock_id}
              role="button"
              style={styles.slot}
              onPress={() => showMemberCode(card, isMy)}
            >
              <Picture uri={cardPicture(card)} size={66} style={styles.picture} />
              <ZText numberOfLines={1} style={styles.shop}>
                {card.card_use_shop}
              </ZText>
            </Pressable>
          ))}
        </View>
      )}
      <ZSplitLine />
    </View>
  );
}

/**
 * The radius of 33 is half of the picture's size of 66 and makes it round; change the two
 * together.
 */
const styles = StyleSheet.create({
  heading: { ...TextStyles.heading, paddingHorizontal: 15, paddingVertical: 12 },
  section: { backgroundColor: Colors.surface },
  titleRow: {
    height: 46,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  link: { fontSize: 14 },
  without: { height: 108, paddingBottom: 24, alignItems: 'center', justifyContent: 'center' },
  slots: { height: 108, paddingHorizontal: 5, flexDirection: 'row' },
  slot: { width: `${100 / slots}%`, paddingHorizontal: 4, alignItems: 'center', rowGap: 8 },
  picture: { borderRadius: 33 },
  shop: { fontSize: 13, maxWidth: '100%' },
});
