import { AppEvents, EventNames } from '@/core/events';

/** The card bag, and the cards that can be used nearby, load anew. */
export function tellCardLists(): void {
  AppEvents.emit(EventNames.ClubCardList, '');
  AppEvents.emit(EventNames.cardShare, '');
}
