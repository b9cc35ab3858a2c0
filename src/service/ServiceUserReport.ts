/*
 * Declares the client for user reports: filing them, listing them, changing their status and
 * moving their pictures. A picture goes up first, and the report then carries its id. Both calls
 * that file a report use `callOnce`, while listing and the change of status use `call`.
 */
import { BaseResponse, listOf, ResponseTexts } from '@/core/records';
import { call, callOnce, picture, serviceClient, uploadWith } from '@/core/serviceClient';

/**
 * These numbers travel in `report_type` and come back in `ReportDetail.type`, so renumbering one
 * would change the meaning of reports already filed. A report whose type is never set goes out as
 * 0, which is `Scanner`.
 */
export const ReportType = {
  // A small advertisement, by what it shows.
  Scanner: 0,
  Photo: 1,
  PhoneNumber: 2,
  // What was done to a shared bicycle.
  DoubleParking: 1000,
  QRCodeDestory: 1001,
  Lock: 1002,
  PutAdvertiseMent: 1003,

  Comment: 1004,
  User: 1005,
} as const;

export class RequestInsertUserReport {
  code = '';
  /** `ReportType` */
  report_type = 0;
  content = '';
  /** Come back as `upload_image_ids`. */
  upload_images_id: string[] = [];
}

export class RequestGetUserReport {
  regex_code = '';
  /**
   * One query can ask for several states, while `RequestUpdateStatus` sets a single one.
   */
  status: number[] = [];
  skip_number = 0;
  page_size = 0;
}

export class ReportDetail {
  report_id = '';
  user_id = '';
  code = '';
  /** `ReportType` */
  type = 0;
  content = '';
  create_time = '';
  upload_image_ids: string[] = [];
  status = 0;
}

export class ReportData {
  count = 0;
  report_detail = listOf(ReportDetail);
}

export class ResponseGetUserReport extends BaseResponse {
  data = new ReportData();
}

export class RequestUpdateStatus {
  user_report_id = '';
  status = 0;
}

export class RequestUploadImage {
  report_type = 0;
}

export class RequestReportUserComment {
  /** The comment's. */
  id = '';
  report_type = 0;
  content = '';
  images: string[] = [];
}

/** Reports of comments, bicycles and small advertisements. Their pictures are uploaded first. */
export class ServiceUserReport extends serviceClient('serviceUserReport', {
  InsertUserReport: callOnce(RequestInsertUserReport, BaseResponse),
  GetUserReport: call(RequestGetUserReport, ResponseGetUserReport),
  UpdateUserReportStatus: call(RequestUpdateStatus, BaseResponse),
  UploadImage: uploadWith(RequestUploadImage, ResponseTexts),
  DownloadImage: picture,
  ReportUserComment: callOnce(RequestReportUserComment, BaseResponse),
}) {}
