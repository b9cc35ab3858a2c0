import { DraftStore } from '@/core/DraftStore';

/** What has been read and uploaded for a claim that is not handed in yet, by the claim's id. */
export const CertificationDraftStore = {
  setCertificationData: DraftStore.setData,
  getCertificationData: DraftStore.getData,
  /** It holds names and numbers of papers, so it goes with its claim or its submission. */
  remove: DraftStore.removeData,
};
