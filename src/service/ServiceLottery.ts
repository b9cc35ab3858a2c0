import { BaseResponse } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

/** What a crystal ball holds, or why it stays closed. */
export const RandomChoseType = {
  RandomChoseType_No: 0,
  /** Another user's anonymous message. */
  RandomChoseType_Comment: 1,
  /** The right to leave one. */
  RandomChoseType_CommentChance: 2,
  RandomChoseType_Award: 3,
  RandomChoseType_NoChance: 4,
  RandomChoseType_HasOneChance: 5,
  RandomChoseType_Infinite: 6,
} as const;

export class RequestGetUserLotteryData {
  code = '';
  /** `ScanCodeType` */
  scan_type = 0;
}

export class UserLotteryData {
  /** The numbers of the balls that the user has opened. */
  already_open: number[] = [];
  common_object_id = '';
  title = '';
}

export class ResponseGetUserLotteryData extends BaseResponse {
  data = new UserLotteryData();
}

export class RequestGetRandomActivity {
  code = '';
  /** The ball, from 0 to 5. */
  number = 0;
}

export class ResponseGetRandomActivity extends BaseResponse {
  /** `RandomChoseType` */
  data = 0;
}

/** The crystal balls of a code. */
export class ServiceLottery extends serviceClient('serviceLottery', {
  GetUserLotteryData: call(RequestGetUserLotteryData, ResponseGetUserLotteryData),
  RandomActivity: call(RequestGetRandomActivity, ResponseGetRandomActivity),
}) {}
