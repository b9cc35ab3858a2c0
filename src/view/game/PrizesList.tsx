/*
 * Lists the prizes of one of two games, chosen by the shoppingType in the route. useWholeList
 * loads them without a cursor, and GoodsRow shows them with a picture and opens the card detail on
 * a press.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { type SeeMoreParam, titleType } from '@/navigation/params/game';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import { ServiceMarketRandom } from '@/service/ServiceMarketRandom';
import { ServiceMarketWish } from '@/service/ServiceMarketWish';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { GoodsRow } from './RecommendRow';

/** What a game hands out. */
export default function PrizesList({ route }: ScreenProps<Partial<SeeMoreParam>>) {
  // Without a type in the route, the page shows the random purchase.
  const { shoppingType = titleType.randomShopping } = route.params;
  useHeader({ title: '商品列表' });
  // Any type other than randomShopping loads the wish list, so a third game would need its own
  // branch here.
  const prizes = useWholeList({
    load: () =>
      shoppingType === titleType.randomShopping
        ? new ServiceMarketRandom().callGetMarketRandomPrizeListNew()
        : new ServiceMarketWish().callGetMarketWishListNew(),
  });
  // A count of 0 or none gives no detail, and GoodsRow then leaves that line out.
  return (
    <PageContainer isGrey>
      <ZFlatList
        {...prizes.list}
        footerEmptyDataText="已加载全部数据"
        renderItem={({ item: { id, name, count, image_id } }) => (
          <GoodsRow
            title={name}
            detail={count ? `数量：${count}` : undefined}
            onPress={() => NavigationService.gotoOrvaneCardDetail({ id, showBotton: false })}
          >
            <Picture uri={ImageUrl.getStoreImage(image_id)} size={64} />
          </GoodsRow>
        )}
      />
    </PageContainer>
  );
}
