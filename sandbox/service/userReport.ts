/*
 * Files reports on a scanned code or on a comment, with pictures as evidence, and lets the
 * reporter list them and set their status. Both kinds go into one store and pass the same check of
 * type. Listing and updating start from the caller's own reports, so those of others are simply
 * not found.
 */
import { ReportType, ServiceUserReport } from '@/service/ServiceUserReport';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { files } from '../world/files';
import { slicePage } from '../world/paging';
import { questions } from '../world/questions';
import { reports } from '../world/reports';
import { ownPictures } from '../world/uploads';

function checkType(type: number): void {
  if (!Object.values<number>(ReportType).includes(type)) throw new Refusal('请选择举报类型');
}

export default serve(ServiceUserReport, {
  // Evidence is for nobody else to see.
  UploadImage: ({ files: pictures }) => pictures.map(files.addPrivate),
  DownloadImage: ({ user, request }) => files.of(user.id, request.file_id),

  InsertUserReport({ user, request: { code, report_type: type, content, upload_images_id } }) {
    checkType(type);
    if (!code) throw new Refusal('无法识别此条码');
    // This throws, if it does, before the report is added, so no report is left half filed.
    const upload_image_ids = ownPictures(user.id, upload_images_id);
    reports.add({ user_id: user.id, code, type, content, upload_image_ids });
  },

  ReportUserComment({ user, request: { id, report_type: type, content, images } }) {
    checkType(type);
    if (!questions.byId(id)) throw new Refusal('该内容不存在或已被删除');
    if (images.length === 0) throw new Refusal('请上传一张图片作为证据');
    const upload_image_ids = ownPictures(user.id, images);
    // The comment's id takes the place of the code, so the listing below finds such a report by
    // that id.
    reports.add({ user_id: user.id, code: id, type, content, upload_image_ids });
  },

  /** The pattern is taken as plain text: a caller's own expression could stall the server. */
  GetUserReport({ user, request }) {
    // Both filters are optional: an empty text is contained in every code, and an empty list of
    // statuses lets all through.
    const found = reports
      .of(user.id)
      .filter(({ code }) => code.includes(request.regex_code))
      .filter(({ status }) => request.status.length === 0 || request.status.includes(status));
    // The count is taken before paging: 12 matches with a page of 10 still answer 12.
    return { count: found.length, report_detail: slicePage(found, request) };
  },

  UpdateUserReportStatus({ user, request }) {
    const report = reports
      .of(user.id)
      .find(({ report_id }) => report_id === request.user_report_id);
    if (!report) throw new Refusal('举报不存在');
    report.status = request.status;
  },
});
