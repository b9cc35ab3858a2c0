/*
 * Shows the merchant's bills in tabs for all, income, expenditure and frozen money. The first
 * three share one paged list component and differ only in the bill type they send; the last makes
 * no request. An idle search row stands above every list.
 */
import { GetBillType, yuan } from '@/core/money';
import { ServiceFundsManager } from '@/service/ServiceFundsManager';
import { RefreshState } from '@/widget/list/RefreshState';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { IdleSearchRow } from './IdleSearchRow';
import { MoneyRecordRow } from './MoneyRecordRow';

/**
 * Taken out of `GetBillType` before `tabs` is built, because the tab contents read these values
 * while the module is being evaluated.
 */
const { GetBillType_All, GetBillType_Income, GetBillType_Expend } = GetBillType;

const tabs = [
  { key: 'AllBill', label: '全部', content: <Bills kind={GetBillType_All} /> },
  { key: 'IncomeBill', label: '收入', content: <Bills kind={GetBillType_Income} /> },
  { key: 'ExpenditureBill', label: '支出', content: <Bills kind={GetBillType_Expend} /> },
  { key: 'FreezeBill', label: '冻结', content: <FreezeBill /> },
];

/** The bills of the merchant's account. */
export default function BusinessTradingRecordTab() {
  useHeader({ title: '店铺' });
  return (
    <PageContainer>
      <TopTabs tabs={tabs} />
    </PageContainer>
  );
}

/**
 * Stays a function declaration because `tabs` uses it before this point; hoisting makes that
 * possible. `kind` is fixed for each tab, so every instance pages through one bill type.
 */
function Bills({ kind }: { kind: number }) {
  const bills = usePagedList({
    load: (timestamp: number) =>
      new ServiceFundsManager().callGetBusinessBills({ bill_type: kind, timestamp }),
    // The next page is asked for by the timestamp of the last row held: after a row with timestamp
    // 1700, the next request sends 1700. With no row yet it sends 0.
    cursor: (last) => last?.timestamp ?? 0,
  });
  return (
    <>
      <IdleSearchRow alert="内容" />
      <ZFlatList
        {...bills.list}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => (
          <MoneyRecordRow
            name={item.bill_name}
            orderNumber={item.order_number}
            time={item.time}
            amount={(item.is_income ? '-' : '+') + yuan(item.money)}
          />
        )}
      />
    </>
  );
}

/** The server has no list of frozen money to ask for. */
function FreezeBill() {
  return (
    <>
      <IdleSearchRow alert="内容" />
      <ZFlatList
        data={[]}
        renderItem={() => null}
        refreshState={RefreshState.HeaderRefreshing}
        onHeaderRefresh={() => {}}
      />
    </>
  );
}
