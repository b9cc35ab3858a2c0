import { getFormatDateStr } from '@/core/dateFormat';
import { withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceReceipt } from '@/service/ServiceReceipt';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { deleteAction, useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { AddBillButton, type Bill, BillRow } from './billList';
import { Invoice, RefreshData } from './events';

const getInvoice = (time: string) => new ServiceReceipt().callGetInvoice(time);

/** The older list of bills, which pages by the written time. */
export default function InVoiceV1() {
  const bills = usePagedList({
    load: (time: string | undefined) =>
      time ? withLoading(() => getInvoice(time)) : getInvoice(getFormatDateStr(Date.now())),
    cursor: (last: Bill | undefined) => last?.time,
    // Only an empty page is the last.
    pageLength: 1,
    idOf: ({ id }) => id,
    events: [Invoice, RefreshData],
  });
  const deleteInvoice = ({ id }: Bill) =>
    submitOnce(() => succeeding(new ServiceReceipt().callDeleteInvoice(id)), {
      onSuccess: () => bills.setRows((rows) => rows.filter((row) => row.id !== id)),
      onUnknown: bills.reload,
    });
  const swipe = useSwipeActions((bill: Bill) => [
    { ...deleteAction(() => deleteInvoice(bill)), width: 50 },
  ]);
  useHeader({ title: '小票列表', right: <AddBillButton /> });

  return (
    <PageContainer>
      <ZFlatList
        {...bills.list}
        {...swipe}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => (
          <BillRow
            bill={item}
            colon=":"
            addressOf={(id) => new ServiceReceipt().urlForInvoiceImage(id)}
            pictureSize={{ width: 100, height: 100 }}
            onPress={() => NavigationService.gotoAddInVoice({ data: item })}
          />
        )}
      />
    </PageContainer>
  );
}
