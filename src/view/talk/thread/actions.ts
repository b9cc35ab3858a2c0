import { FriendSourceType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ReportType } from '@/service/ServiceUserReport';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';

/** A thread opens with a screenful, and grows by a few entries at a time. */
export const threadPaging = (firstPageLength: number) => ({
  lengths: { firstPageLength, pageLength: 3 },
  page: (skip_number: number) => ({ skip_number, page_size: skip_number ? 3 : firstPageLength }),
});

/** An entry stands in the lists of several open screens, with its answers counted: all load anew. */
export const threadChanged = 'ThreadChanged';

declare module '@/core/events' {
  interface EventPayloads {
    [threadChanged]: [];
  }
}

/** Writes or deletes something of what people have said. Answers whether it is done. */
export async function changeThread(
  call: () => Promise<Outcome>,
  options: { done?: string; failure?: string; next?: () => void } = {},
) {
  const { done, ...others } = options;
  const reply = await submitOnce(call, { ...others, event: threadChanged });
  toast(reply && done);
  return !!reply;
}

/** The server knows the author by the entry's id. */
export const openAuthor = (id: string) =>
  NavigationService.gotoMeetPersonDetails({ id, sourceType: FriendSourceType.Comment });

export const reportEntry = (commentId: string, author: string, text: string) =>
  NavigationService.gotoReportPage({
    commentId,
    reportContent: `${author} : ${text}`,
    reportType: ReportType.Comment,
  });
