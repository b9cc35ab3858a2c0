/*
 * Shows one claim taken from the route params, which may hold an address, a car, a pet or a family
 * member. Address and car claims also load their certification status, which picks the seal on the
 * proof row and is passed on to the certifying page. Deleting goes through the handler of the
 * claim's kind, then clears the local draft, announces a list refresh and steps back one page. The
 * stored draft is also dropped as soon as the server reports that papers were handed in.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { LQUrl } from '@/core/config';
import { EventNames, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { ClaimDetailsPageParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { CertifyState, ServiceClaimCertFile } from '@/service/ServiceClaimCertFile';
import { CertificationDraftStore } from '@/widget/claim/CertificationDraftStore';
import { kindOf } from '@/widget/claim/claimKinds';
import { submitOnce } from '@/widget/form/submitOnce';
import { ListNotice } from '@/widget/list/ListNotice';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { useSingleTap } from '@/widget/useSingleTap';
import { ClaimFacts } from './ClaimFacts';

/**
 * Stands both at index 0 of the seals and as the fallback for a status outside the table, so a
 * loaded state always has a seal.
 */
const uncertified = { source: ExploreImages.claimUncertified, text: '未认证' };

/** By `CertifyState`. */
const seals = [
  uncertified,
  { source: ExploreImages.claimCertifying, text: '认证中' },
  { source: ExploreImages.claimCertifyFailed, text: '认证失败' },
  { source: ExploreImages.claimCertifySuccess, text: '已认证' },
];

/** One claim: how far it is proved, its codes, and its end. */
export default function ClaimDetailsPage({ route }: ScreenProps<Partial<ClaimDetailsPageParam>>) {
  const { claimType = 0, addressInfo, carInfo, petInfo, familyInfo } = route.params;
  // Only addresses and cars have a proof row, so this stays undefined for pets and family members,
  // and the certify step can't be reached for them.
  const provable = addressInfo ?? carInfo;
  const claim = provable ?? petInfo ?? familyInfo;
  const { remove } = kindOf(claimType);
  const tap = useSingleTap();

  const loadState = async () => {
    const id = provable?.id;
    // The request goes out even for a claim without provable papers, with an undefined id. The
    // check on id below then keeps the draft store untouched.
    const reply = await new ServiceClaimCertFile().callGetCertifyStatus({ type: claimType, id });
    // The papers may have been handed in without an answer.
    if (id && reply.success && reply.data.status !== CertifyState.UnSubmit) {
      await CertificationDraftStore.remove(id);
    }
    return reply;
  };
  // Returning from the certifying page loads the status again, so the seal follows what was just
  // handed in.
  const state = useLoaded(loadState, { reloadsOnReturn: true });

  // Undefined until a status has loaded, which leaves the proof row without picture or text rather
  // than calling the claim uncertified too early.
  const seal = state.data && (seals[state.data.status] ?? uncertified);

  // Does nothing when there is no claim or when its kind offers no remove function.
  const deleteClaimInfo = () =>
    claim &&
    remove &&
    submitOnce(() => remove(claim.id), {
      // The draft goes only after the server has accepted the deletion; a failed one leaves it in
      // place.
      onSuccess: () => CertificationDraftStore.remove(claim.id),
      toast: '删除成功',
      event: EventNames.claimListRefresh,
      payload: claimType,
      back: 1,
    });
  useHeader({
    title: '认领信息',
    right: claim && <HeaderButton text="删除" onPress={deleteClaimInfo} />,
  });

  // Without its state a claim would open as new, and could be handed in over its documents.
  const certify = async (id: string) => {
    // Uses the status already loaded and asks again only when there is none, so a tap on the row
    // after a failed load is also the retry. If that brings nothing, the page stays where it is.
    const status = (state.data ?? (await state.reload()))?.status;
    if (status === undefined) return;
    // Only a car stops here once certified. A certified address still opens the certifying page,
    // which receives the status.
    if (carInfo && status === CertifyState.Success) return toast('已经通过审核！');
    const [addressType, carBrand] = [addressInfo?.address_type, carInfo?.car_brand];
    NavigationService.gotoCertifyingPage({ claimType, id, status, addressType, carBrand });
  };

  // This return has to stay below the hooks above, since React needs the same hooks to run in the
  // same order on each render.
  if (!claim) return <ListNotice>没有找到认领信息</ListNotice>;
  return (
    <PageContainer isGrey>
      <ScrollView>
        <ClaimFacts claim={route.params} />
        <Section>
          {provable ? (
            <Row
              title="相关证明"
              value={state.isFailed ? '加载失败，点击重试' : seal?.text}
              onPress={() => tap(() => certify(provable.id))}
            >
              {seal ? <Image source={seal.source} accessible={false} style={styles.seal} /> : null}
            </Row>
          ) : null}
          {carInfo ? (
            <Row
              title="认领二维码"
              onPress={() =>
                NavigationService.gotoGetQRCode({ urlStr: LQUrl.urlHost, claimId: carInfo.id })
              }
            />
          ) : null}
        </Section>
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ seal: { width: 24, height: 24 } });
