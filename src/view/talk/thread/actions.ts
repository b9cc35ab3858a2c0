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

interface Change {
  /** Also runs when no answer came: the list then shows whether the server has acted. */
  reload: () => unknown;
  done?: string;
  failure?: string;
}

/** Writes or deletes something in a list of what people have said. Answers whether it is done. */
export async function changeThread(call: () => Promise<Outcome>, change: Change) {
  const { reload, done, failure } = change;
  const reply = await submitOnce(call, { failure, onUnknown: reload });
  if (!reply) return false;
  toast(done);
  void reload();
  return true;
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
