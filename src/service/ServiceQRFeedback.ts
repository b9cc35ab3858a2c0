import { dataClient, post, postOnce } from '@/core/dataClient';
import { listOf } from '@/core/records';

/** Something that can be wrong with a member card's code. */
export class QRFeedbackQuestion {
  id = '';
  context = '';
  timestamp = 0;
}

export class RequestGetQRFeedbackQuestion {
  /** That of the last row held, 0 for the first page. */
  timestamp = 0;
}

export class RequestQRQuestion {
  card_id = '';
  question_id = '';
}

export class ServiceQRFeedback extends dataClient('serviceQRFeedback', {
  callGetQRFeedbackQuestion: post(
    'GetQRFeedbackQuestion',
    ({ timestamp } = new RequestGetQRFeedbackQuestion()) => ({ timestamp }),
  ).giving(() => listOf(QRFeedbackQuestion)),
  callQRQuestion: postOnce('QRQuestion', ({ card_id, question_id } = new RequestQRQuestion()) => ({
    card_id,
    question_id,
  })),
}) {}
