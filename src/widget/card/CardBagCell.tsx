/*
 * Draws one card as a checkbox row with its picture, name, kind and service marks, and a split
 * line below. It holds no state: a press reports the card with the opposite of the choice it was
 * given, and the tick changes once the parent passes the new value.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { CardBagType, CardTypeContext } from '@/core/enumerations';
import type { CardTicketList } from '@/service/ServiceCardBagManager';
import { Picture } from '../picture/Picture';
import { Colors, TextStyles } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';
import { kindPicture } from './cardPicture';
import { ServiceMark } from './ServiceMark';

interface CardBagCellProps {
  itemData: CardTicketList;
  /** The list keeps the choice, which so outlives a reload of the rows. */
  isChosen: boolean;
  /**
   * Gets the state wanted after the press: a row that is not chosen calls it with true.
   */
  choiceItem: (card: CardTicketList, isChosen: boolean) => void;
}

/** A card of the card bag in a list from which several are picked. */
export function CardBagCell({ itemData, isChosen, choiceItem }: CardBagCellProps) {
  const { card_name, card_type, service } = itemData;
  // A money card shows the marks for sale and share, a normal card only the one for share, and
  // other types show none.
  const isMoney = card_type === CardBagType.CardBagType_Money;
  // A type without an entry here gets no brackets after its name.
  const kind = CardTypeContext[card_type];
  // A chosen row loads `choice.png`, any other `unchoice.png`, so both names must exist under that
  // root.
  const tick = `${ImageRoots.MINE_ICON}${isChosen ? 'choice' : 'unchoice'}.png`;
  return (
    <>
      <Pressable
        role="checkbox"
        aria-checked={isChosen}
        style={styles.row}
        onPress={() => choiceItem(itemData, !isChosen)}
      >
        <Image source={{ uri: tick }} accessible={false} style={styles.tick} />
        <Picture uri={kindPicture(card_type)} size={100} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <ZText numberOfLines={1} style={styles.name}>
              {card_name}
            </ZText>
            {kind ? <ZText style={styles.kind}>({kind})</ZText> : null}
          </View>
          <View style={styles.marks}>
            {isMoney ? <ServiceMark service="sale" isOn={service.sale} text="市场" /> : null}
            {isMoney || card_type === CardBagType.CardBagType_Normal ? (
              <ServiceMark service="share" isOn={service.share} text="分享" />
            ) : null}
          </View>
        </View>
      </Pressable>
      <ZSplitLine />
    </>
  );
}

/**
 * The name may shrink and the kind may not, so a long name is cut while the kind stays whole. The
 * fixed height of the texts holds the name at the top and the marks at the bottom.
 */
const styles = StyleSheet.create({
  row: {
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    backgroundColor: Colors.surface,
  },
  tick: { width: 24, height: 24, borderRadius: 12 },
  picture: { backgroundColor: Colors.brand },
  texts: { flex: 1, height: 92, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  name: { fontSize: 16, flexShrink: 1 },
  kind: { ...TextStyles.detail, flexShrink: 0 },
  marks: { flexDirection: 'row', columnGap: 16 },
});
