/*
 * Confirms to the user that the other person has been blocked.
 */
import { ResultPage } from '@/widget/page/ResultPage';

export default function BlacklistCheck() {
  return <ResultPage title="提交成功" tip="成功将对方拉黑，您将不会再收到对方的消息。" />;
}
