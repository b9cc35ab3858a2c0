import { dataClient, post } from '@/core/dataClient';
import { listOf } from '@/core/records';

export class MyFavoriteItem {
  id = '';
  /** A whole address. */
  goods_image = '';
  goods_title = '';
  goods_price = '';
  goods_popularity = '';
  creat_time = '';
}

/** The older wish list. */
export class ServiceMyFavorite extends dataClient('serviceMyFavorite', {
  /** The rows that are older than a time. */
  callMyFavoriteList: post('GetMyFavoriteList', (create_time = '') => ({ create_time })).giving(
    () => listOf(MyFavoriteItem),
  ),
  callDeleteMyFavoriteItem: post('DeleteFavoriteItem', (id = '') => ({ id })),
}) {}
