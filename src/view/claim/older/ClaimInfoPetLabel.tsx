/*
 * Hands the route's claim to LabelsPage with the pet kind and the pet picture loader; the head has
 * no picture, and its title keeps the 昵称 prefix even without a name.
 */
import type { ClaimLabelParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ClaimPetApi } from '@/service/ClaimKindApis';
import { claimKinds } from '@/widget/claim/claimKinds';
import { LabelsPage } from './LabelsPage';

export default function ClaimInfoPetLabel({ route }: ScreenProps<Partial<ClaimLabelParam>>) {
  const { data } = route.params;
  return (
    <LabelsPage
      kind={claimKinds.pet}
      claim={data}
      head={{ title: `昵称：${data?.title ?? ''}` }}
      loadPictures={(id) => new ClaimPetApi().callGetClaimPetDetail(id)}
    />
  );
}
