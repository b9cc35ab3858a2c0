/*
 * Lists the member cards by giving OlderList the card form and a way to draw each row. The is_sell
 * mark of a card sets both its market text and its market state, and the details page receives the
 * list's reload as its callback.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { Picture } from '@/widget/picture/Picture';
import { OlderList, OlderRow, olderForms } from './olderLists';

/** The member cards of the older card bag. */
export default function Card() {
  return (
    <OlderList
      form={olderForms.card}
      rowOf={(card, reload) => (
        <OlderRow
          card={card}
          picture={<Picture size={80} />}
          marketText={card.is_sell ? '已共享' : '共享到市场'}
          isOnMarket={card.is_sell}
          onOpen={() => NavigationService.gotoMemberShipDetail({ data: card, callback: reload })}
        />
      )}
    />
  );
}
