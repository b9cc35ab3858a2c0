/*
 * Shows one fixed passage about recharge limits through `TextPage`.
 */
import { type TextBlock, TextPage } from '@/widget/page/TextPage';

const blocks: TextBlock[] = [
  '充值没有最低金额限制。各支付渠道的限额以收银台的显示为准，充值限额以充值页面的显示为准。',
];

export default function RechargeLimit() {
  return <TextPage title="充值限额" blocks={blocks} />;
}
