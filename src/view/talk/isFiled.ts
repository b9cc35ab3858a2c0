/*
 * Asks for the user's newest report and compares four of its fields with what was sent.
 */
import { type ReportDetail, ServiceUserReport } from '@/service/ServiceUserReport';

type Sent = Pick<ReportDetail, 'code' | 'type' | 'content' | 'upload_image_ids'>;

/**
 * Compared as JSON of an array, so the order of the image ids counts too.
 */
const wordsOf = ({ code, type, content, upload_image_ids }: Sent) =>
  JSON.stringify([code, type, content, upload_image_ids]);

/** Whether this is the user's latest report. */
export async function isFiled(sent: Sent) {
  const { success, data } = await new ServiceUserReport().callGetUserReport({ page_size: 1 });
  // Undefined means that the request failed and the question stays open; false means that the
  // newest report differs or there is none.
  return success ? data.report_detail.some((one) => wordsOf(one) === wordsOf(sent)) : undefined;
}
