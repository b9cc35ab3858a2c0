/*
 * Confirms a sent complaint and promises word of the outcome.
 */
import { ResultPage } from '@/widget/page/ResultPage';

export default function ComplaintCheck() {
  return (
    <ResultPage
      title="提交成功"
      tip="Orvane团队将会尽快核实您的投诉，并会通知您审核结果。感谢您对健康网络环境做出的贡献。"
    />
  );
}
