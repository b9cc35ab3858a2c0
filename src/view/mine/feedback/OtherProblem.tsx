/*
 * Opens the feedback form with 1000 characters per text and no validity test.
 */
import { FeedbackForm } from './FeedbackForm';

export default function OtherProblem() {
  return (
    <FeedbackForm
      tip="为便于我们及时处理您的问题，请详细填写您的问题(问题现象、操作过程、可能原因等),我们将尽快回复您的问题，对于有价值的问题，我们将给予一定奖励。"
      limit={1000}
      countOf={(length) => `${length}/1000`}
      autoFocus
    />
  );
}
