import { ListLength } from '@/core/Util';
import {
  type AnswerData,
  type PoseAnswerData,
  type RequestGetPoseComment,
  type ResponsePoseCommentData,
  ServicePoseQuestion,
} from '@/service/ServicePoseQuestion';
import { everyPage, isGone } from '@/widget/list/everyPage';

// Writing and deleting at each level of a thread. `known` are the entries from before.

const service = () => new ServicePoseQuestion();
const latest = { skip_number: 0, page_size: 10 };

type Subject = Omit<RequestGetPoseComment, keyof typeof latest>;

/**
 * For `ifLost`: whether the user's words have arrived, by the entries that say the same. One that was
 * known may be of an earlier attempt, or older: that cannot be told.
 */
const isWritten = (same: string[], known: string[]) =>
  same.length > 0 && (same.some((id) => !known.includes(id)) || undefined);

const idOf = ({ id }: { id: string }) => id;
const replyId = ({ closely_id }: PoseAnswerData) => closely_id;

export const postThread = (subject: Subject, text: string, known: ResponsePoseCommentData[]) =>
  service()
    .ifLost(async () => {
      const { success, data } = await service().callGetPoseQuestion({ ...subject, ...latest });
      if (!success) return undefined;
      const same = data.filter((one) => one.is_self && one.question === text);
      return isWritten(same.map(idOf), known.map(idOf));
    })
    .callPutQuestion({ ...subject, put_question: text });

export const postAnswer = (question_id: string, text: string, known: AnswerData[] = []) =>
  service()
    .ifLost(async () => {
      const reply = await service().callGetAskAnswerByQuestionId({ question_id, ...latest });
      if (!reply.success) return undefined;
      const { answer_list } = reply.data;
      const same = answer_list.filter((one) => one.is_self && one.answer_content === text);
      return isWritten(same.map(idOf), known.map(idOf));
    })
    .callPutAskAnswer({ question_id, put_answer: text });

export const postReply = (
  words: { answer_id: string; content: string; reply_for_user_id?: string },
  known: PoseAnswerData[],
) =>
  service()
    .ifLost(async () => {
      const { answer_id, content } = words;
      const { success, data } = await service().callGetPoseAnswer({ answer_id, ...latest });
      if (!success) return undefined;
      const same = data.filter((one) => one.is_self && one.content === content);
      return isWritten(same.map(replyId), known.map(replyId));
    })
    .callInsertQuestionAnswerClosely(words);

const after = (held: unknown[]) => ({ skip_number: held.length, page_size: ListLength });

export function removeThread(subject: Subject, question_id: string) {
  const threads = () =>
    everyPage((held) => service().callGetPoseQuestion({ ...subject, ...after(held) }));
  return service()
    .ifLost(() => isGone(threads(), question_id))
    .callDeleteQuestion({ question_id });
}

export function removeAnswer(question_id: string, answer_id: string) {
  const answers = () =>
    everyPage(async (held) => {
      const request = { question_id, ...after(held) };
      const { success, data } = await service().callGetAskAnswerByQuestionId(request);
      return { success, data: data.answer_list };
    });
  return service()
    .ifLost(() => isGone(answers(), answer_id))
    .callDeleteAnswer({ answer_id });
}

export function removeReply(answer_id: string, closely_id: string) {
  const replies = () =>
    everyPage(async (held) => {
      const { success, data } = await service().callGetPoseAnswer({ answer_id, ...after(held) });
      return { success, data: data.map((reply) => ({ id: replyId(reply) })) };
    });
  return service()
    .ifLost(() => isGone(replies(), closely_id))
    .callDeleteClosely({ closely_id });
}
