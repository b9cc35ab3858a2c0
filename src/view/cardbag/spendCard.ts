/*
 * Chooses the page on which a card is spent, first by its way of writing off, then by card type
 * and seller.
 */
import { AccountType, CardBagType, CardLoadType, WriteOffType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import type { CardTicketList } from '@/service/ServiceCardBagManager';

/** Leads to where a card is spent. */
export function spendCard(card: CardTicketList): void {
  const { id, write_off_type, seller_type } = card;
  if (write_off_type === WriteOffType.WriteOffType_ScanCode) {
    NavigationService.gotoShareClubCardList({ currentLoadType: CardLoadType.loadType.myCard });
  }
  // Scan-code cards also end here, after their navigation.
  if (write_off_type !== WriteOffType.WriteOffType_System) return;

  // Tested before the seller, so an aircraft ticket opens the inquiry whoever sold it.
  if (card.card_type === CardBagType.CardBagType_Ticket_Aircraft) {
    NavigationService.gotoTicketInquiriesOneWay({ cardbagId: id });
  } else if (seller_type === AccountType.AccountType_RandomSheller) {
    NavigationService.gotoRandomShopping({ isRandom: true, showOther: true, cardId: id });
  } else if (seller_type === AccountType.AccountType_Recharge) {
    NavigationService.gotoRecharge();
  } else if (seller_type !== AccountType.AccountType_WishShopSeller) {
    // The remaining sellers; a wish shop's card leads nowhere.
    NavigationService.gotoEnquityMarket({ cardNo: card.card_no });
  }
}
