/*
 * Draws one card with its picture, name and kind, and offers two ways out: pressing the row opens
 * the card's details, and the button goes to where it is spent. Both tell the owner of the list
 * through `onLeave` first and navigate afterwards. The cell keeps no state, so what it shows
 * follows from the record it is given.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CardBagType, CardTypeContext } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import type { CardTicketList } from '@/service/ServiceCardBagManager';
import { Button } from '@/widget/Button';
import { cardPicture } from '@/widget/card/cardPicture';
import { ServiceMark } from '@/widget/card/ServiceMark';
import { Picture } from '@/widget/picture/Picture';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { spendCard } from './spendCard';

/**
 * Typed as `number[]` so that `includes` accepts any card type, not just these two.
 */
const withShareMark: number[] = [CardBagType.CardBagType_Normal, CardBagType.CardBagType_Money];

interface CardTicketCellProps {
  cardOrTicketInfo: CardTicketList;
  /** Told whether the user goes to where the card is spent, or just has a look at it. */
  onLeave: (isSpending: boolean) => void;
}

/** A card in the lists of the card bag. */
export function CardTicketCell({ cardOrTicketInfo: card, onLeave }: CardTicketCellProps) {
  const { id, card_name, card_type, service } = card;
  // Reports `false`, a mere look, before navigating, so the list knows the reason by the time the
  // screen is left.
  function open() {
    onLeave(false);
    NavigationService.gotoCardInfo({
      CardId: id,
      CardName: card_name,
      CanUseShop: card.card_use_shop,
    });
  }
  // Here `onLeave` gets `true`; it must come before `spendCard`, which takes over from there.
  function spend() {
    onLeave(true);
    spendCard(card);
  }
  // The button is a sibling of the pressable row, not its child, so pressing it runs `spend` and
  // not `open`. It appears when `write_off_type` is above 0; a card with 0 can just be opened.
  return (
    <View role="group" aria-label={card_name} style={styles.cell}>
      <Pressable role="button" style={styles.row} onPress={open}>
        <Picture uri={cardPicture(card)} size={100} style={styles.picture} />
        <View style={styles.texts}>
          <ZText numberOfLines={1} style={styles.name}>
            {card_name}
          </ZText>
          <ZText style={styles.kind}>{CardTypeContext[card_type]}</ZText>
          <View style={styles.marks}>
            {withShareMark.includes(card_type) ? (
              <ServiceMark
                service="share"
                isOn={service.share}
                text="共享"
                color={service.share ? Colors.brand : Colors.disabled}
              />
            ) : null}
          </View>
        </View>
      </Pressable>
      {card.write_off_type > 0 ? (
        <Button name="去使用" size="small" style={styles.use} onPress={spend} />
      ) : null}
      <ZSplitLine />
    </View>
  );
}

/**
 * The cell's fixed height of 130 leaves room for the picture of 100. The button is placed
 * absolutely, so it takes no space from the row and covers the strip from 15 to 75 points off the
 * right edge.
 */
const styles = StyleSheet.create({
  cell: { height: 130, backgroundColor: Colors.surface },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    paddingHorizontal: 15,
  },
  picture: { backgroundColor: Colors.brand },
  texts: { flex: 1, height: 100, rowGap: 6 },
  name: { fontSize: 18 },
  kind: { fontSize: 14, color: Colors.brand },
  marks: { flex: 1, flexDirection: 'row', alignItems: 'flex-end' },
  use: {
    position: 'absolute',
    right: 15,
    bottom: 15,
    width: 60,
    height: 40,
    paddingHorizontal: 0,
    borderRadius: 6,
    backgroundColor: Colors.brand,
  },
});
