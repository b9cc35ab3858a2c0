import { dataClient, post } from '@/core/dataClient';
import { listOf } from '@/core/records';

/** The claim of a benefit: an emergency contact, and a company for the invoice. */
export class RequestPoseFillInformation {
  id = '';
  code_image = '';
  contact_name = '';
  contact_phone = '';
  company_name = '';
  duty_paragraph = '';
  address = '';
  invoice_phone = '';
  open_bank = '';
  bank_account = '';
}

export class ReceiveListItem {
  id = '';
  /** An address. */
  image = '';
  title = '';
  coupon_info = '';
  /** 0 while it has not been claimed. */
  is_receive = 0;
}

export class GuessLikeItem {
  id = '';
  text = '';
}

export class PassengerEquityListItem {
  article_id = '';
  article_name = '';
  author = '';
  view_num = '';
  abstract = '';
  article_img = '';
  coupon_title = '';
  coupon_point = '';
  create_time = 0;
  coupon_img = '';
  content = '';
}

/** In milliseconds; 0 asks for the first page. */
const before = (create_time = 0) => ({ create_time });

export class ServiceEquityNanny extends dataClient('serviceEquityNanny', {
  callEquityNanny: post('EquityNannyList', before).giving(() => listOf(PassengerEquityListItem)),
  callReceiveList: post('ReceiveList', before).giving(() => listOf(ReceiveListItem)),
  callFillInformation: post(
    'PoseFillInformation',
    (claim = new RequestPoseFillInformation()) => claim,
  ),
  callGuessLikeList: post('GuessLikeList', before).giving(() => listOf(GuessLikeItem)),
}) {}
