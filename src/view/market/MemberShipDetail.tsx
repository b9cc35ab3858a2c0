import type { MemberShipDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';

/** A member card of the older card bag. It is loaded, but has no look. */
export default function MemberShipDetail({ route }: ScreenProps<Partial<MemberShipDetailParam>>) {
  const id = route.params.data?.id;
  useHeader({ title: '会员卡详情' });
  const card = useLoaded(() => new ServiceCardBagManager().callGetCardDetailInfoById({ id }));
  return <LoadedPage of={card}>{() => null}</LoadedPage>;
}
