import { UserMarketStoreStatus } from './enumerations';

export const {
  UserMarketStoreStatus_Normal: saved,
  UserMarketStoreStatus_SellOut: soldOut,
  UserMarketStoreStatus_Prohibit: prohibited,
  UserMarketStoreStatus_Deleted: deleted,
  UserMarketStoreStatus_Rejected: rejected,
  UserMarketStoreStatus_ApplySale: inReview,
  UserMarketStoreStatus_Down: down,
  UserMarketStoreStatus_Shelves: onShelves,
} = UserMarketStoreStatus;

/** A state that a seller can ask for. */
export type ListingTarget = typeof deleted | typeof inReview | typeof onShelves | typeof down;

/** From each `UserMarketStoreStatus`, those that the seller may ask for, in the order of their buttons. */
export const listingMoves: Record<number, ListingTarget[]> = {
  [saved]: [deleted, inReview],
  [soldOut]: [deleted, onShelves],
  [prohibited]: [deleted],
  [rejected]: [deleted, inReview],
  [inReview]: [down],
  [down]: [deleted, onShelves],
  [onShelves]: [down],
};
