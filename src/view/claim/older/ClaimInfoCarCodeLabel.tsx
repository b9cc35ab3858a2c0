/*
 * Does for a plate what the address page does for an address: the route's claim goes to
 * LabelsPage, here with the car kind, a square picture and the plate's own picture loader.
 */
import type { ClaimLabelParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ClaimCarCodeApi } from '@/service/ClaimKindApis';
import { claimKinds } from '@/widget/claim/claimKinds';
import { LabelsPage } from './LabelsPage';

export default function ClaimInfoCarCodeLabel({ route }: ScreenProps<Partial<ClaimLabelParam>>) {
  const { data } = route.params;
  return (
    <LabelsPage
      kind={claimKinds.car}
      claim={data}
      head={{ title: data?.title ?? '', picture: 'square' }}
      loadPictures={(id) => new ClaimCarCodeApi().callGetClaimCarBrandDetail(id)}
    />
  );
}
