/*
 * Puts the server calls of two message boards behind one interface, so that the list and the
 * detail view can take a `Board` without knowing which it is. Each object maps the neutral
 * arguments to the field names its own requests use, and opens its own detail page.
 */
import { NavigationService } from '@/navigation/NavigationService';
import type { MessageBoardDetailParam } from '@/navigation/params';
import type {
  RequestGetMineMessage,
  ResponseGetMineMessage,
  ResponseGetMineMessageDetail,
} from '@/service/records/messageBoards';
import { ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import type { Outcome } from '@/widget/form/submitOnce';

export const noMessages = '暂时还没有留言～';
/**
 * Used both in the requests and as the page length of the lists, which have to agree.
 */
export const page_size = 5;

/** One of the two message boards: they look alike, and differ in what they ask of the server. */
export interface Board {
  list(page: RequestGetMineMessage): Promise<ResponseGetMineMessage>;
  detail(id: string, page: RequestGetMineMessage): Promise<ResponseGetMineMessageDetail>;
  /** Answers the words `targetId` in the thread `id`. */
  reply(id: string, targetId: string, content: string): Promise<Outcome>;
  gotoDetails(param: MessageBoardDetailParam): void;
}

const service = () => new ServicePoseQuestion();

export const driftBottles: Board = {
  list: (page) => service().callGetMineMessage(page),
  // The thread's id joins `skip_number` and `page_size` in one flat request.
  detail: (question_id, page) => service().callGetMineMessageDetail({ question_id, ...page }),
  reply: (answer_id, reply_for_user_id, content) =>
    service().callInsertQuestionAnswerClosely({ answer_id, reply_for_user_id, content }),
  gotoDetails: (param) => NavigationService.gotoDriftBottleDetail(param),
};

export const carOwnerWords: Board = {
  list: (page) => service().callGetMineCarBrandMessage(page),
  detail: (common_car_brand_id, page) =>
    service().callGetMineCarBrandMessageDetail({ common_car_brand_id, ...page }),
  // Only the words answered are sent, as `question_id`. The thread's id is not needed here, but
  // keeps its place because callers pass it first.
  reply: (_id, question_id, content) => service().callReplyPrivateWord({ question_id, content }),
  gotoDetails: (param) => NavigationService.gotoMessageBoardForCarBrandDetail(param),
};
