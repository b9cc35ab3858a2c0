/*
 * Hands the claim from the route to LabelsPage with the address kind, a round picture and the
 * address picture loader; a missing claim gives an empty title here and a notice there.
 */
import type { ClaimLabelParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ClaimAddressApi } from '@/service/ClaimKindApis';
import { claimKinds } from '@/widget/claim/claimKinds';
import { LabelsPage } from './LabelsPage';

export default function ClaimInfoAddressLabel({ route }: ScreenProps<Partial<ClaimLabelParam>>) {
  const { data } = route.params;
  return (
    <LabelsPage
      kind={claimKinds.address}
      claim={data}
      head={{ title: data?.title ?? '', picture: 'round' }}
      loadPictures={(id) => new ClaimAddressApi().callGetClaimAddressDetail(id)}
    />
  );
}
