import { withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceInvoice } from '@/service/ServiceInvoice';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { deleteAction, useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { AddBillButton, type Bill, BillRow } from './billList';
import { Invoice, RefreshData } from './events';

const getInvoice = (time: number) => new ServiceInvoice().callGetInvoice({ time });
const showImageUri = (id: string) => new ServiceInvoice().getUrlInvoiceImage(id);

const modifyInvoice = ({ id }: Bill) =>
  submitOnce(() => new ServiceInvoice().callInvoiceDetail({ id }), {
    failure: '请求失败！',
    onSuccess: ({ data }) => NavigationService.gotoAddInVoice({ data }),
  });

/** The bills that the user keeps. */
export default function InVoice() {
  const bills = usePagedList({
    load: (time: number) => (time ? withLoading(() => getInvoice(time)) : getInvoice(time)),
    cursor: (last: Bill | undefined) => last?.timestamp ?? 0,
    idOf: ({ id }) => id,
    events: [RefreshData, Invoice],
  });
  const deleteInvoice = ({ id }: Bill) =>
    submitOnce(() => new ServiceInvoice().callDeleteInvoice({ id }), {
      onSuccess: () => bills.setRows((rows) => rows.filter((row) => row.id !== id)),
      onUnknown: bills.reload,
    });
  const swipe = useSwipeActions((bill: Bill) => [
    { name: '修改', width: 50, onPress: () => modifyInvoice(bill) },
    { ...deleteAction(() => deleteInvoice(bill)), width: 50 },
  ]);
  useHeader({ title: '账单列表', right: <AddBillButton /> });

  return (
    <PageContainer>
      <ZFlatList
        {...bills.list}
        {...swipe}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => (
          <BillRow
            bill={item}
            colon="："
            addressOf={showImageUri}
            pictureSize={{ width: 72, height: 80 }}
            onPress={() => NavigationService.gotoInvoiceDetailV1({ data: item })}
          />
        )}
      />
    </PageContainer>
  );
}
