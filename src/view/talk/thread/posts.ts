/*
 * Turns the writes and deletions of a thread into service calls, each on a newly made service. The
 * promise goes back to the caller unawaited, so judging the reply, telling the user and refreshing
 * lists are left to whoever calls.
 */
import {
  type AnswerData,
  type PoseAnswerData,
  type RequestGetPoseComment,
  type ResponsePoseCommentData,
  ServicePoseQuestion,
} from '@/service/ServicePoseQuestion';

// Writing and deleting at each level of a thread. `known` are the entries from before.

const service = () => new ServicePoseQuestion();
const latest = { skip_number: 0, page_size: 10 };

/**
 * What a thread hangs on: the comment request without `skip_number` and `page_size`, the keys of
 * `latest`. `postThread` spreads it into the request beside the text.
 */
type Subject = Omit<RequestGetPoseComment, keyof typeof latest>;

export const postThread = (subject: Subject, text: string, known: ResponsePoseCommentData[]) =>
  service().callPutQuestion({ ...subject, put_question: text });

export const postAnswer = (question_id: string, text: string, known: AnswerData[] = []) =>
  service().callPutAskAnswer({ question_id, put_answer: text });

export const postReply = (
  words: { answer_id: string; content: string; reply_for_user_id?: string },
  known: PoseAnswerData[],
) => service().callInsertQuestionAnswerClosely(words);

export function removeThread(subject: Subject, question_id: string) {
  return service().callDeleteQuestion({ question_id });
}

export function removeAnswer(question_id: string, answer_id: string) {
  return service().callDeleteAnswer({ answer_id });
}

export function removeReply(answer_id: string, closely_id: string) {
  return service().callDeleteClosely({ closely_id });
}
