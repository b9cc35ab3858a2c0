/*
 * Turns the data of useNearby into a panel that can be paged sideways, five offers to a page.
 * Cards and shops arrive in different shapes and are first mapped to one common Offer, so that
 * paging and drawing need not know which is shown. The showsShops flag picks the source and the
 * caption, and also serves as the key of the pager, so switching mounts a fresh pager and no page
 * position is carried over.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { ResponseGetNearbyPaymentData } from '@/service/ServiceMarketPayment';
import type { NearbyData } from '@/service/ServiceShare';
import { Pager } from '@/widget/Pager';
import { shopPicture } from '@/widget/picture/shopPicture';
import { ZText } from '@/widget/ZText';
import type { useNearby } from './useNearby';

/**
 * The common form of a card and a shop. The action is bound when the offer is made, so a slot
 * needs nothing but this object.
 */
interface Offer {
  /**
   * The id of the first offer on a page is also the key of that page.
   */
  id: string;
  name: string;
  open: () => void;
}

/**
 * The home list reserves this height for its top indicator and the panel's own style uses it too;
 * both have to take it from here to stay equal.
 */
export const nearbyPanelHeight = 150;
/**
 * Its length is the page size and its values are the places on a page, so changing the array
 * changes both at once.
 */
const slots = [0, 1, 2, 3, 4];

/** The dark panel above the conversations: what can be used around the user. */
export function NearbyPanel({ showsShops, cards, shops }: ReturnType<typeof useNearby>) {
  // Undefined means not loaded yet and leaves the panel blank; an empty array means that nothing
  // was found and brings up the text for it.
  const offers = showsShops ? shops?.map(shopOffer) : cards?.map(cardOffer);
  return (
    <View style={styles.panel}>
      <ZText style={styles.caption}>
        {showsShops ? '代付与拼单' : '附近可用会员卡(再次下拉可切换代付拼单)'}
      </ZText>
      {offers?.length === 0 ? <ZText style={styles.empty}>附近暂时没有</ZText> : null}
      <Pager
        key={String(showsShops)}
        pages={inPages(offers ?? []).map((page) => (
          <View key={page[0]?.id} style={styles.page}>
            {slots.map((at) => (
              <Slot key={at} at={at} offer={page[at]} />
            ))}
          </View>
        ))}
      />
    </View>
  );
}

/**
 * Seven offers make ceil(7 / 5) = 2 pages: slice(0, 5) holds five and slice(5, 10) the last two,
 * as slice stops at the end of the array. No offers make no pages.
 */
const inPages = (offers: Offer[]) =>
  Array.from({ length: Math.ceil(offers.length / slots.length) }, (_, page) =>
    offers.slice(page * slots.length, (page + 1) * slots.length),
  );

const cardOffer = ({ store_id, shared, card_name, poi_id, card_image }: NearbyData): Offer => ({
  id: store_id,
  name: card_name,
  // isMy is the reverse of shared: a card that somebody else shares is not the user's own. The
  // card's name serves as both title and shop name.
  open: () =>
    NavigationService.gotoCardQRCode({
      id: store_id,
      isMy: !shared,
      title: card_name,
      POIID: poi_id,
      imageID: card_image,
      shopName: card_name,
    }),
});

/**
 * Unlike a card, a shop is identified by its poi_id, which is also what the next screen receives.
 */
const shopOffer = ({ poi_id, shop_name }: ResponseGetNearbyPaymentData): Offer => ({
  id: poi_id,
  name: shop_name,
  open: () => NavigationService.gotoApplyPayShopList({ POIId: poi_id, shopName: shop_name }),
});

/** Places after the last offer stay empty, so that all pages line up. */
function Slot({ offer, at }: { offer?: Offer; at: number }) {
  // The empty view keeps its flex share of the row. Without it, two offers on the last page would
  // spread over the full width.
  if (!offer) return <View style={styles.slot} />;
  // The place passed to shopPicture counts from 0 to 4 within the page, not through all the
  // offers.
  return (
    <Pressable role="button" style={styles.slot} onPress={offer.open}>
      <Image source={{ uri: shopPicture(offer.name, at) }} accessible={false} style={styles.logo} />
      <ZText style={styles.name} numberOfLines={1}>
        {offer.name}
      </ZText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: { height: nearbyPanelHeight, paddingVertical: 15, backgroundColor: '#353439' },
  caption: { marginBottom: 18, paddingHorizontal: 15, fontSize: 14, color: '#BFA3AB' },
  empty: { marginTop: 20, textAlign: 'center', fontSize: 12, color: '#BFA3AB' },
  page: { flexDirection: 'row', paddingHorizontal: 5 },
  slot: { flex: 1, alignItems: 'center', rowGap: 8, paddingHorizontal: 2 },
  logo: { width: 50, height: 50, borderRadius: 25, backgroundColor: '#4A494F' },
  name: { fontSize: 12, color: '#BFA3AB' },
});
