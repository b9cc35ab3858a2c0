/*
 * Shows one listing of the user's store and opens its editor on a tap. Two numbers of the row
 * steer it separately: the status picks the tag's text and tone, while the goods type picks the
 * editor from a lookup table. The permission passes through untouched to whichever editor is
 * opened. Texts and colours are derived anew at each render, so a changed status in the row is
 * enough to change the tag.
 */
import { StyleSheet, View } from 'react-native';
import { CommonType, UserMarketStoreStatusText } from '@/core/enumerations';
import { inReview, onShelves, prohibited, rejected } from '@/core/listingMoves';
import { NavigationService } from '@/navigation/NavigationService';
import type { SellGoodsList } from '@/service/ServiceShopManager';
import { listingImage } from '@/widget/order/listingImage';
import { ProductImageItem } from '@/widget/order/ProductImageItem';
import { PressRow } from '@/widget/row/PressRow';
import { Tag, type TagProps } from '@/widget/Tag';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Statuses without an entry here fall back to the muted tone below, so this table needs only those
 * that stand out.
 */
const tones: Record<number, TagProps['tone']> = {
  [onShelves]: 'success',
  [inReview]: 'warning',
  [rejected]: 'danger',
  [prohibited]: 'danger',
};

/** By `CommonType`; other kinds have no editor. */
const editors: Record<number, (id: string, permission: number) => void> = {
  // For goods, the listing's store_id becomes the editor's storeId; for both card kinds below, the
  // same value is passed as cardID.
  [CommonType.CommonType_Goods]: (storeId, permission) =>
    NavigationService.gotoAddCommonGoods({ storeId, permission }),
  // The two card kinds share one editor and differ only in canEditStock: true for this kind, false
  // for the next.
  [CommonType.CommonType_ZStoreCardBag]: (cardID, permission) =>
    NavigationService.gotoCardSellDetailSet({ cardID, permission, canEditStock: true }),
  [CommonType.CommonType_CardBag]: (cardID, permission) =>
    NavigationService.gotoCardSellDetailSet({ cardID, permission, canEditStock: false }),
};

/** Something that the user's store offers, with its state and figures. */
export function ListingRow({ row, permission }: { row: SellGoodsList; permission: number }) {
  // A status without a text leaves this undefined, and the row then has no tag at all.
  const state = UserMarketStoreStatusText[row.status];
  // Each text serves as its own React key below. The labels keep the keys apart even where numbers
  // agree: with no sales and no stock they are 销售量：0 and 库存：0.
  const figures = [
    `销售量：${row.sales_volume}`,
    `库存：${row.stock_num}`,
    `浏览量：${row.page_view}`,
    `成交额：${row.turnover}`,
  ];
  // A goods type that has no editor makes the lookup undefined, and the optional call turns the
  // tap into nothing instead of an exception.
  return (
    <PressRow
      style={styles.row}
      onPress={() => editors[row.goods_type]?.(row.store_id, permission)}
    >
      <ProductImageItem {...listingImage(row)} />
      <View style={styles.texts}>
        <View style={styles.top}>
          <ZText style={styles.shop} numberOfLines={1}>
            {row.card_use_shop}
          </ZText>
          {state ? <Tag text={state} tone={tones[row.status] ?? 'muted'} /> : null}
        </View>
        <ZText style={TextStyles.detail} numberOfLines={1}>
          内容：{row.card_name}
        </ZText>
        <View style={styles.figures}>
          {figures.map((figure) => (
            <ZText key={figure} style={styles.figure} numberOfLines={1}>
              {figure}
            </ZText>
          ))}
        </View>
      </View>
    </PressRow>
  );
}

/**
 * Each figure takes half the width and the line wraps, which sets the four figures out as two
 * lines of two.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 12, columnGap: 12 },
  texts: { flex: 1, rowGap: 4 },
  top: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  shop: { ...TextStyles.body, flex: 1, fontWeight: '600' },
  figures: { flexDirection: 'row', flexWrap: 'wrap' },
  figure: { ...TextStyles.note, width: '50%', lineHeight: 18 },
});
