/*
 * Collects pictures of documents for a claim and submits them. `proofOf` picks from the route
 * which papers are needed, `startOf` loads the request to begin with, and `Documents` edits it. A
 * picture comes from the picker or, by way of an app event, from the recognition camera; both end
 * in `take`, which uploads it and puts its file id into the request. For a claim not yet submitted
 * the request is also kept as a local draft until submitting succeeds.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { RecogEvents, RecogFrom } from '@/core/documents';
import { EventNames, toast, toastLow, withLoading } from '@/core/events';
import { readRecord } from '@/core/records';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { ParamForCertfyingPage } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showImagePicker } from '@/platform/ImagePicker';
import { ImageUrl } from '@/service/ImageUrl';
import { CertifyState, ServiceClaimCertFile } from '@/service/ServiceClaimCertFile';
import { CertificationDraftStore } from '@/widget/claim/CertificationDraftStore';
import { FormPage } from '@/widget/form/FormPage';
import { submitOnce } from '@/widget/form/submitOnce';
import { ListNotice } from '@/widget/list/ListNotice';
import { useHeader } from '@/widget/page/useHeader';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Block } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { useAppEvent } from '@/widget/useAppEvent';
import { ZText } from '@/widget/ZText';
import { type PaperName, papers, type Reading } from './papers';
import { asRequest, fieldOf, onlyPictured, type Proof, papersOf, proofOf } from './proofs';

/** Proves a claimed address or plate with documents. */
export default function CertifyingPage({ route }: ScreenProps<Partial<ParamForCertfyingPage>>) {
  useHeader({ title: '证件上传' });
  const proof = proofOf(route.params);
  // Leaving early is fine here because the hooks that depend on the proof live in `Opened`, a
  // component of its own.
  if (!proof) return <ListNotice>该认领无需上传证件</ListNotice>;
  return <Opened proof={proof} claim={route.params as ParamForCertfyingPage} />;
}

interface Subject {
  proof: Proof;
  claim: ParamForCertfyingPage;
}

/**
 * Broken text counts as no draft, so a damaged entry cannot keep the page from opening. The result
 * is `unknown` because stored text proves nothing about its shape.
 */
function parsed(draft: string): unknown {
  try {
    return JSON.parse(draft);
  } catch {
    return undefined;
  }
}

/** The draft of a new claim; of any other what was handed in. */
async function startOf({ proof, claim: { id, status } }: Subject) {
  // Draft and server answer pass through the same two steps, so `Documents` starts from the same
  // shape in both cases.
  const from = (held: unknown) => onlyPictured(proof, readRecord(proof.Request, held) as Reading);
  if (status === CertifyState.UnSubmit) {
    const draft = parsed(await CertificationDraftStore.getCertificationData(id));
    // A missing draft still yields a request to start from; `isDraft` tells the two apart.
    return { request: from(draft), isDraft: !!draft };
  }
  const { success, data } = await proof.readBack(id);
  // No start at all, rather than an empty request that would look like a claim without papers.
  if (!success) return undefined;
  return { request: from(asRequest(proof, data)), isDraft: false };
}

/**
 * `Documents` copies the start into state on its first render, so it must not be drawn before
 * loading has ended.
 */
function Opened(subject: Subject) {
  return (
    <LoadedPage of={useLoaded(() => startOf(subject))} scrolls={false} isGrey>
      {(start) => <Documents {...subject} start={start.request} hasDraft={start.isDraft} />}
    </LoadedPage>
  );
}

function Documents(props: Subject & { start: Reading; hasDraft: boolean }) {
  const { proof, claim } = props;
  const [request, setRequest] = useState(props.start);
  /** Pictures of this visit, shown before and while they are uploaded. */
  const [fresh, setFresh] = useState<Partial<Record<PaperName, string>>>({});
  // The request's key for a paper's file id, which depends on the proof as well as on the paper.
  const photoField = (name: PaperName) => fieldOf(proof, name, papers[name].photo);

  // Kept at every change, so that no way of leaving loses it. Bare pictures begin no draft.
  const [isDraft, setIsDraft] = useState(props.hasDraft);
  // Both are needed: a claim in another state starts from the server's answer, and writes no draft
  // even when `isDraft` is set.
  const keepsDraft = isDraft && claim.status === CertifyState.UnSubmit;
  // Runs again whenever `request` changes. A failed save is merely reported, as the request in
  // memory is untouched by it.
  useEffect(() => {
    if (!keepsDraft) return;
    CertificationDraftStore.setCertificationData(claim.id, JSON.stringify(request)).catch(() =>
      toast('草稿保存失败'),
    );
  }, [keepsDraft, claim.id, request]);

  /** The paper that stood there before counts until the new picture has arrived. */
  async function take(
    name: PaperName,
    picture: { data: string; path: string },
    read: Reading = {},
  ) {
    // Renames the recognised texts from the reading's field names to those of the request.
    const texts = Object.entries(read).map(([field, text]) => [fieldOf(proof, name, field), text]);
    // Kept for the way back: a failed upload restores this picture, or with undefined the one
    // already uploaded.
    const before = fresh[name];
    setFresh((held) => ({ ...held, [name]: Util.ImageBase64Data(picture.data) }));

    const about = { certification_type: proof.target, certification_file_type: papers[name].type };
    const { success, data } = await withLoading(() =>
      new ServiceClaimCertFile().callUploadCertFile(about, [picture.path]),
    );
    // A success without a file id is treated as a failure, since the request would have nothing to
    // refer to.
    if (success && data.file_id) {
      // Texts and file id enter in one update, so the request does not pair a new picture with the
      // old paper's texts. The file id comes last and wins over a text of the same name.
      const paper = { ...Object.fromEntries(texts), [photoField(name)]: data.file_id };
      // Builds on the state held at that moment, because another change may have arrived during
      // the upload.
      return setRequest((held) => ({ ...held, ...paper }));
    }
    setFresh((held) => ({ ...held, [name]: before }));
    toastLow(papers[name].uploadFailure);
  }

  // The camera page answers through this event and not through a return value. A photo whose type
  // belongs to none of this proof's papers is ignored.
  useAppEvent(RecogEvents.CertificateRecogSucc, (photo) => {
    const name = papersOf(proof).find(
      (shown) => papers[shown].camera?.recogType === photo.certficateType,
    );
    if (!name) return;
    const read = papers[name].camera?.read(photo.message);
    // Compared for the vehicle licence alone, and before the upload. A plate that could not be
    // read lets the picture through; one that differs from the claim's stops it.
    const plate = name === 'vehicleLicense' && read?.identity_number;
    if (plate && plate !== claim.carBrand) {
      return toast('行驶证车牌号与认证车车辆车牌号不符，请重新上传');
    }
    // Set here and not in `take`, which also serves pictures from the picker; those begin no
    // draft.
    setIsDraft(true);
    void take(name, { data: photo.cropImageBase64, path: photo.cropImagePath }, read);
  });

  function photograph(name: PaperName) {
    const { recogType } = papers[name].camera ?? {};
    // Compared with undefined instead of tested for truth, so that a type of 0 would still open
    // the camera.
    if (recogType === undefined) showImagePicker((picture) => void take(name, picture));
    else
      NavigationService.gotoUserCertificateRecog({ recogType, from: RecogFrom.NavigationGoBack });
  }

  function submit() {
    // Comes before the check for missing papers, so that an incomplete or failed submission leaves
    // a draft too, provided the request holds something.
    setIsDraft(isDraft || Object.values(request).some(Boolean));
    // Reports one paper at a time, the first missing one in the order of `required`.
    const lacking = proof.required.find((name) => !request[photoField(name)]);
    if (lacking) return toast(papers[lacking].missing);
    return submitOnce(() => proof.send({ ...onlyPictured(proof, request), id: claim.id }), {
      // The draft goes only after a success; a failed submission can be resumed from it.
      onSuccess: () => CertificationDraftStore.remove(claim.id),
      toast: '提交成功',
      event: EventNames.claimListRefresh,
      payload: claim.claimType,
      back: 2,
    });
  }

  const slot = (name: PaperName) => {
    const fileId = String(request[photoField(name)]);
    // This visit's picture goes before the uploaded one. With neither, the sample picture is drawn
    // and the label says 上传 instead of 更换.
    const uri = fresh[name] ?? ImageUrl.getCertifyUploadedImage(fileId);
    return (
      <Pressable
        key={name}
        role="button"
        accessibilityLabel={`${uri ? '更换' : '上传'}${papers[name].name}`}
        style={styles.slot}
        onPress={() => photograph(name)}
      >
        <Image
          source={uri ? { uri } : ExploreImages[name]}
          accessible={false}
          resizeMode="contain"
          style={styles.picture}
        />
      </Pressable>
    );
  };

  // Each row is keyed by its first paper, so within a section no two rows may begin with the same
  // one.
  return (
    <FormPage action="提交" onSubmit={submit}>
      {claim.status === CertifyState.Certifying ? (
        <View style={styles.notice}>
          <ZText style={TextStyles.heading}>系统正在努力审核，请耐心等待</ZText>
          <ZText style={TextStyles.detail}>距离提交最多48小时审核完成</ZText>
        </View>
      ) : null}
      {proof.sections.map(({ title, hint, rows }) => (
        <Block key={title} style={styles.section}>
          <ZText style={TextStyles.heading}>{title}</ZText>
          <ZText style={styles.hint}>{hint}</ZText>
          {rows.map((row) => (
            <View key={row[0]} style={styles.row}>
              {row.map(slot)}
            </View>
          ))}
        </Block>
      ))}
    </FormPage>
  );
}

/**
 * Two slots of 48% leave a gap of 4% between them; a slot alone in its row stays at the left.
 */
const styles = StyleSheet.create({
  notice: { padding: 20, alignItems: 'center', rowGap: 6, backgroundColor: Colors.warningTint },
  section: { rowGap: 10 },
  hint: { ...TextStyles.note, lineHeight: 18 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  slot: { width: '48%', aspectRatio: 1.55, borderRadius: 6, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
