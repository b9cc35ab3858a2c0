/*
 * Loads withdrawals page by page and shows each one as a `MoneyRecordRow` with a state tag below
 * the amount. `usePagedList` gets the request and the rule for the next cursor, and its `list`
 * props are spread into the `ZFlatList`.
 */
import { PayWay, yuan } from '@/core/money';
import { ServiceFundsManager } from '@/service/ServiceFundsManager';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Tag } from '@/widget/Tag';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { IdleSearchRow } from './IdleSearchRow';
import { MoneyRecordRow } from './MoneyRecordRow';

/**
 * Props of the `Tag` for a `withdraw_type` of 0.
 */
const underWay = { text: '提现中', tone: 'warning' } as const;
/**
 * Props of the `Tag` for every other `withdraw_type`.
 */
const done = { text: '已完成', tone: 'success' } as const;

/** What the merchant has withdrawn. */
export default function WithdrawList() {
  useHeader({ title: '提现' });
  const withdrawals = usePagedList({
    load: (timestamp: number) => new ServiceFundsManager().callGetWithdrawList({ timestamp }),
    // The cursor is the timestamp of the last record, or 0 when there is none.
    cursor: (last) => last?.timestamp ?? 0,
  });
  // A platform other than `PayWay_WxPay` is shown as 支付宝, so a third way of paying would need its
  // own case here.
  return (
    <PageContainer>
      <IdleSearchRow alert=">>>>>" />
      <ZFlatList
        {...withdrawals.list}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => (
          <MoneyRecordRow
            name={item.withdraw_platform === PayWay.PayWay_WxPay ? '微信' : '支付宝'}
            orderNumber={item.order_number}
            time={item.create_time}
            amount={yuan(item.withdraw_money)}
          >
            <Tag {...(item.withdraw_type === 0 ? underWay : done)} />
          </MoneyRecordRow>
        )}
      />
    </PageContainer>
  );
}
