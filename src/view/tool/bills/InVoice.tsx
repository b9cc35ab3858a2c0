/*
 * Shows the user's bills through the shared `BillList`, with `ServiceInvoice` behind loading,
 * pictures, changing and deleting. Either bill event is passed to the paged list.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceInvoice } from '@/service/ServiceInvoice';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { type Bill, BillList } from './BillList';
import { Invoice, RefreshData } from './events';

const showImageUri = (id: string) => new ServiceInvoice().getUrlInvoiceImage(id);

/**
 * Fetches the whole bill before opening the form, since a list row may hold only its head. The
 * form opens from `next`, with the reply's `data`.
 */
const modifyInvoice = ({ id }: Bill) =>
  submitOnce(() => new ServiceInvoice().callInvoiceDetail({ id }), {
    failure: '请求失败！',
    next: ({ data }) => NavigationService.gotoAddInVoice({ data }),
  });

/** The bills that the user keeps. */
export default function InVoice() {
  const bills = usePagedList({
    load: (time: number) => new ServiceInvoice().callGetInvoice({ time }),
    // The last bill's `timestamp` asks for the following page; an empty list starts from 0.
    cursor: (last: Bill | undefined) => last?.timestamp ?? 0,
    idOf: ({ id }) => id,
    events: [RefreshData, Invoice],
  });
  return (
    <BillList
      title="账单列表"
      bills={bills}
      colon="："
      addressOf={showImageUri}
      pictureSize={{ width: 72, height: 80 }}
      onPress={(data) => NavigationService.gotoInvoiceDetailV1({ data })}
      onModify={modifyInvoice}
      remove={(id) => new ServiceInvoice().callDeleteInvoice({ id })}
    />
  );
}
