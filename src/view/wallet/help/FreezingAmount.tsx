/*
 * Shows one fixed passage that explains frozen money, handed to `TextPage` under a title.
 */
import { type TextBlock, TextPage } from '@/widget/page/TextPage';

const blocks: TextBlock[] = [
  '冻结金额是您的账户中作为保证金暂时保留的资金。您在拼单或代付交易中付款时，对方要求冻结的金额即为交易未能完成时的违约金。冻结期间这笔资金不能支配；双方完成交易后，系统会自动解冻并按约定结算。',
];

export default function FreezingAmount() {
  return <TextPage title="关于冻结金额" blocks={blocks} />;
}
