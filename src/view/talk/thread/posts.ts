import { ListLength } from '@/core/Util';
import {
  type AnswerData,
  type PoseAnswerData,
  type RequestGetPoseComment,
  type ResponsePoseCommentData,
  ServicePoseQuestion,
} from '@/service/ServicePoseQuestion';
import { everyPage, isGone } from '@/widget/list/everyPage';

// Writing and deleting at each level of a thread. `known` are the entries from before: the same words may stand
// among them, and are not the ones looked for after a lost answer.

const service = () => new ServicePoseQuestion();
const latest = { skip_number: 0, page_size: 10 };

type Subject = Omit<RequestGetPoseComment, keyof typeof latest>;

const isAmong = (known: { id: string }[], id: string) => known.some((one) => one.id === id);

export const postThread = (subject: Subject, text: string, known: ResponsePoseCommentData[]) =>
  service()
    .ifLost(async () => {
      const { success, data } = await service().callGetPoseQuestion({ ...subject, ...latest });
      if (!success) return undefined;
      return data.some((one) => one.is_self && one.question === text && !isAmong(known, one.id));
    })
    .callPutQuestion({ ...subject, put_question: text });

export const postAnswer = (question_id: string, text: string, known: AnswerData[] = []) =>
  service()
    .ifLost(async () => {
      const reply = await service().callGetAskAnswerByQuestionId({ question_id, ...latest });
      if (!reply.success) return undefined;
      return reply.data.answer_list.some(
        (one) => one.is_self && one.answer_content === text && !isAmong(known, one.id),
      );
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
      const ids = known.map(({ closely_id }) => closely_id);
      return data.some(
        (one) => one.is_self && one.content === content && !ids.includes(one.closely_id),
      );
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
      return { success, data: data.map(({ closely_id: id }) => ({ id })) };
    });
  return service()
    .ifLost(() => isGone(replies(), closely_id))
    .callDeleteClosely({ closely_id });
}
