/*
 * Shows one fixed passage that explains the account balance through `TextPage`.
 */
import { type TextBlock, TextPage } from '@/widget/page/TextPage';

const blocks: TextBlock[] = [
  '账户余额是您的Lumo账户中可以自由支配的金额，不包括因代付、拼单交易而冻结的金额，也不包括因买卖双方存在纠纷而冻结的金额。',
];

export default function WhatIsBalance() {
  return <TextPage title="什么是账户余额？" blocks={blocks} />;
}
