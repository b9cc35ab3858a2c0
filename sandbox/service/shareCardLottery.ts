/*
 * Draws a prize for a card that others share with the person. A winner is issued a ticket of the
 * card's brand, and a blank is answered with price 0.
 */
import { CardBagType } from '@/core/enumerations';
import { ServiceShareCardLottery } from '@/service/ServiceShareCardLottery';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { cards, issueCard } from '../world/cards';
import { draws } from '../world/draws';

export default serve(ServiceShareCardLottery, {
  MembershipCardDraw({ user, request: { shared_id } }) {
    // Never a card of one's own: anybody can type in as many as they like.
    const card = cards.sharedWith(user.id).find(({ id }) => id === shared_id);
    // The same check decides whether the app shows the lottery, and is repeated because the draw
    // is a request of its own.
    if (!card || !draws.isOpen(user.id, card.id)) throw new Refusal('暂时不能抽奖');
    if (!draws.draw(user.id, card.id)) return { price: 0 };
    const prize = issueCard({
      owner: user.id,
      shop: card.brand,
      card_name: `${card.brand}优惠券`,
      card_type: CardBagType.CardBagType_Ticket,
      discount: 500,
    });
    return { store_id: prize.id, prize_name: prize.card_name, price: prize.discount };
  },
});
