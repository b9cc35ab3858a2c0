/** The two sides of an identity card, as they were handed in with a claim. */

export class RespIdCardFrontData {
  front_photo = '';
  number = '';
  name = '';
  national = '';
  /** 0 a man, 1 a woman. */
  sex = 0;
  birthday = '';
  address = '';
  reserve = '';
}

export class RespIdCardBackData {
  back_photo = '';
  issue_authority = '';
  valid_period = '';
  valid_date = '';
  issue_date = '';
  reserve = '';
}
