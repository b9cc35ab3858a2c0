/*
 * Shows the withdrawal limits as fixed text: an introduction, a table of three columns with a
 * share for each, a heading and three points.
 */
import { type TextBlock, TextPage } from '@/widget/page/TextPage';

const blocks: TextBlock[] = [
  '个人账户余额提现参考额度如下：',
  {
    table: [
      ['单笔限额', '2小时/实时到账单日限额', '次日到账单日限额'],
      ['5万元/笔', '15万元/日', '无限额'],
    ],
    shares: [1, 2, 1],
  },
  { heading: '温馨提示' },
  {
    points: [
      '提现金额不能超过当前的账户余额。',
      '各提现渠道的实际限额以页面显示为准；如已超出限额，可以次日再试。',
      '如页面提示“需补全身份信息”，补全身份信息后即可提高限额。',
    ],
  },
];

export default function LimitationOfCash() {
  return <TextPage title="提现限额" blocks={blocks} />;
}
