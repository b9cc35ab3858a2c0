/*
 * Offers a fixed list of reasons why a card's code was not accepted, and records which one a
 * person picks. Reports stay in this module's memory and are read back through the codeReports
 * control.
 */
import { ServiceQRFeedback } from '@/service/ServiceQRFeedback';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { cards } from '../world/cards';
import { pageOf } from '../world/paging';

/**
 * Timestamps fall by one per question, from 1000 for question1 to 989 for question12, so each has
 * its own value to page by.
 */
const questions = [
  ...['二维码无法识别', '条形码无法识别', '卡号不存在', '会员卡已过期', '会员卡已被冻结'],
  ...['门店不支持该会员卡', '门店要求出示实体卡', '门店要求验证手机号', '实际折扣与说明不符'],
  ...['卡内余额不足', '门店位置有误', '其他问题'],
].map((context, at) => ({ id: `question${at + 1}`, context, timestamp: 1000 - at }));

const reports: { cardId: string; personId: string; context: string }[] = [];

export default serve(ServiceQRFeedback, {
  GetQRFeedbackQuestion: ({ request }) =>
    pageOf(questions, ({ timestamp }) => timestamp, request.timestamp),

  QRQuestion({ user, request: { card_id, question_id } }) {
    const question = questions.find(({ id }) => id === question_id);
    if (!question) throw new Refusal('请选择问题');
    // The lookup takes no user, so a card can be reported by somebody who does not own it.
    if (!cards.find(card_id)) throw new Refusal('会员卡不存在');
    reports.push({ cardId: card_id, personId: user.id, context: question.context });
  },
});

addControls({
  /** What has been reported of a card's code. */
  codeReports: ({ card }: { card: string }) =>
    reports.filter(({ cardId }) => cardId === card).map(({ context }) => context),
});
