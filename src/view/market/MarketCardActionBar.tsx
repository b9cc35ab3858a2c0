/*
 * Lays out the actions under a market listing: three pictures with a text each and one wide button
 * for buying. It keeps no state; handlers, picture addresses and the collection text come from the
 * caller. Leaving canClick out leaves the buy button enabled.
 */
import { ActionBar, PictureAction, WideAction } from '@/widget/ActionBar';
import { Colors } from '@/widget/theme';

interface MarketCardActionBarProps {
  onGotoStore: () => void;
  onContactSeller: () => void;
  onCollect: () => void;
  onGoBuy: () => void;
  /**
   * Worded by the caller, like the picture's address, so that both can change together once the
   * listing is collected.
   */
  collectionText: string;
  /** The addresses of the three pictures. */
  marketImage: string;
  contactImage: string;
  collectionImage: string;
  /** Whether it can be bought. */
  canClick?: boolean;
}

/** What a buyer can do with a listing. */
export const MarketCardActionBar = ({ canClick = true, ...bar }: MarketCardActionBarProps) => (
  <ActionBar>
    <PictureAction text="进入店铺" source={{ uri: bar.marketImage }} onPress={bar.onGotoStore} />
    <PictureAction
      text="联系卖家"
      source={{ uri: bar.contactImage }}
      onPress={bar.onContactSeller}
    />
    <PictureAction
      text={bar.collectionText}
      source={{ uri: bar.collectionImage }}
      onPress={bar.onCollect}
    />
    <WideAction text="立即购买" color={Colors.red} disabled={!canClick} onPress={bar.onGoBuy} />
  </ActionBar>
);
