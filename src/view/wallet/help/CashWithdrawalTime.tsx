/*
 * Shows two fixed passages about when a withdrawal arrives, handed to `TextPage`.
 */
import { type TextBlock, TextPage } from '@/widget/page/TextPage';

const blocks: TextBlock[] = [
  '提现分为2小时内到账和次日到账两种。选择银行并填写金额后，页面会显示到账时间。',
  '提现申请提交后，可以在【账单】中查看处理进度。',
];

export default function CashWithdrawalTime() {
  return <TextPage title="提现到账时间" blocks={blocks} />;
}
