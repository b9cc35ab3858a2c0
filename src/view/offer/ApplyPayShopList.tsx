/*
 * Shows the offers and demands of the one shop named by the route, under the shop's name as title
 * and with a button for publishing in the header. The list comes from a single request, without
 * paging, and payment_id tells its rows apart.
 */
import type { PoiShopParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { OfferRow } from './OfferRow';
import { PublishButton } from './offerParts';

/** What is offered and wanted at one shop: to pay for others, or to share a bill. */
export default function ApplyPayShopList({ route }: ScreenProps<PoiShopParam>) {
  const { POIId: poi_id, shopName } = route.params;
  useHeader({ title: shopName, right: <PublishButton /> });

  // The request needs only the shop's id; shopName serves just the header.
  const { list } = useWholeList({
    load: () => new ServiceMarketPayment().callGetMarketPayForOtherListByPOI({ poi_id }),
  });

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        keyExtractor={({ payment_id }) => payment_id}
        renderItem={({ item }) => <OfferRow offer={item} />}
        ItemSeparatorComponent={SeparatorBar}
      />
    </PageContainer>
  );
}
