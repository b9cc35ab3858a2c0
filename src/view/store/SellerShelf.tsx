import { Pressable, StyleSheet } from 'react-native';
import { CardBagType } from '@/core/enumerations';
import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageUrl } from '@/service/ImageUrl';
import { type SellerCard, ServiceSellerStoreInfo } from '@/service/ServiceSellerStoreInfo';
import { kindPicture } from '@/widget/card/cardPicture';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { ProductImageItem } from '@/widget/order/ProductImageItem';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

interface SellerShelfProps {
  sellerId: string;
  isTickets: boolean;
  /** What is searched for, and how often a search has been started. */
  text: string;
  /**
   * Part of the list's key, where the text is not: searching for the same words again still
   * changes the round, from 1 to 2 for instance.
   */
  round: number;
}

/** A seller's member cards or coupons, two in a row. */
export function SellerShelf({ sellerId, isTickets, text, round }: SellerShelfProps) {
  const shelf = usePagedList({
    // The seller, the text and the position are sent alike to either call; only the method
    // differs.
    load(count: number) {
      const request = { seller_id: sellerId, search_context: text, count };
      const service = new ServiceSellerStoreInfo();
      return isTickets
        ? service.callGetSellerSellTicket(request)
        : service.callGetSellerSellCard(request);
    },
    idOf: (row) => row.store_id,
    keys: [round],
  });
  // Worked out once for the shelf, as each tile without an image of its own shows the same one.
  const fallback = kindPicture(isTickets ? CardBagType.CardBagType_Ticket : undefined);
  return (
    <ZFlatList
      {...shelf.list}
      numColumns={2}
      ItemSeparatorComponent={ZSplitLine}
      columnWrapperStyle={styles.pair}
      renderItem={({ item }) => <Tile card={item} fallback={fallback} />}
    />
  );
}

function Tile({ card, fallback }: { card: SellerCard; fallback: string }) {
  // The listing's store_id is what the detail screen receives as id.
  const { store_id: id, card_name: title, card_image_id } = card;
  return (
    <Pressable
      role="button"
      style={styles.tile}
      onPress={() => NavigationService.gotoOrvaneCardDetail({ id, title, isBack: true })}
    >
      <ProductImageItem
        imageUrl={card_image_id ? ImageUrl.getStoreImage(card_image_id) : fallback}
        imageTitle={card.goods_use_shop}
        imageContext={title}
        viewStyle={styles.picture}
      />
      <ZText style={TextStyles.body} numberOfLines={1}>
        {title}
      </ZText>
      <ZText style={TextStyles.price}>￥{shortYuan(card.card_price)}元</ZText>
      {card.time_bucket ? <ZText style={TextStyles.note}>{card.time_bucket}</ZText> : null}
    </Pressable>
  );
}

/**
 * The paddings add up to 15 at the outer edges (8 and 7) and 14 between two tiles (7 and 7). A
 * fixed half width keeps a lone last tile from stretching across the row.
 */
const styles = StyleSheet.create({
  pair: { paddingHorizontal: 8 },
  tile: { width: '50%', paddingHorizontal: 7, paddingVertical: 14, rowGap: 5 },
  picture: { width: '100%', height: 150 },
});
