/*
 * Lists receipts through the same `BillList` as `InVoice`, but with `ServiceReceipt` behind it.
 * Pressing a row opens the form directly with that row's data, and no `onModify` is given.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceReceipt } from '@/service/ServiceReceipt';
import { succeeding } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { type Bill, BillList } from './BillList';
import { Invoice, RefreshData } from './events';

/** The older list of bills, which pages by the written time. */
export default function InVoiceV1() {
  const bills = usePagedList({
    load: (time: string) => new ServiceReceipt().callGetInvoice(time),
    // The cursor is a formatted time, not a number. With no last bill it is the present moment, so
    // paging runs from now.
    cursor: (last: Bill | undefined) => last?.time ?? getFormatDateStr(Date.now()),
    // Only an empty page is the last.
    pageLength: 1,
    idOf: ({ id }) => id,
    events: [Invoice, RefreshData],
  });
  return (
    <BillList
      title="小票列表"
      bills={bills}
      colon=":"
      addressOf={(id) => new ServiceReceipt().urlForInvoiceImage(id)}
      pictureSize={{ width: 100, height: 100 }}
      onPress={(data) => NavigationService.gotoAddInVoice({ data })}
      remove={(id) => succeeding(new ServiceReceipt().callDeleteInvoice(id))}
    />
  );
}
