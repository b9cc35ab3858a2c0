import { fenPerYuan } from '@/core/money';
import type { SellGoodsList } from '@/service/ServiceShopManager';
import type { Listing } from '../world/listings';

/** A listing as its seller's lists show it, in the store and in the back office. */
export const goodsRowOf = (listing: Listing): Partial<SellGoodsList> => ({
  store_id: listing.id,
  goods_type: listing.kind,
  card_use_shop: listing.shopName || listing.name,
  card_image: listing.cover,
  card_name: listing.name,
  price: listing.price,
  sales_volume: listing.soldCount,
  stock_num: listing.stock,
  page_view: listing.views,
  // The lists print this as it comes, so it travels in yuan.
  turnover: listing.isForPoints ? listing.turnover : listing.turnover / fenPerYuan,
  time_bucket: listing.validity,
  create_time: listing.time,
  status: listing.status,
  review: listing.review,
  article_number: listing.articleNumber || listing.givenNumber,
});

interface Origin {
  send_province: string;
  send_city: string;
  send_county: string;
}

export const originOf = (sent: Origin): Listing['origin'] => [
  sent.send_province,
  sent.send_city,
  sent.send_county,
];

export const originFields = ({ origin }: Listing): Origin => ({
  send_province: origin[0],
  send_city: origin[1],
  send_county: origin[2],
});

export const coverFirst = (cover: string, pictures: string[]) =>
  [...new Set([cover, ...pictures])].filter(Boolean);
