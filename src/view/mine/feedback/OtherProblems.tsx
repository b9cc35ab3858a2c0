/*
 * Opens the feedback form with 200 characters per text; Util.IsChinese must accept both before
 * submitting.
 */
import { Util } from '@/core/Util';
import { FeedbackForm } from './FeedbackForm';

export default function OtherProblems() {
  return (
    <FeedbackForm
      tip="为便于我们及时处理您的问题，请详细填写您的问题(问题现象、操作过程、可能原因等)，我们将尽快恢复您的问题，对于有价值的问题，我们将给予一定奖励。"
      limit={200}
      limitText="文字不能超过200"
      countOf={(length) => `(${length}/200)`}
      isValid={Util.IsChinese}
    />
  );
}
