import { DraftStore } from '@/core/DraftStore';

const keyOf = (objectId: string) => `comment.${objectId}`;

/** The unsent text about a thing: one for its questions and its comments alike. */
export const CommentDraftStore = {
  setQuestionData: (objectId: string, text: string) => DraftStore.setData(keyOf(objectId), text),
  getQuestionData: (objectId: string) => DraftStore.getData(keyOf(objectId)),
  removeQuestionData: (objectId: string) => DraftStore.removeData(keyOf(objectId)),
};
