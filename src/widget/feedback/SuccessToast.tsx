import { FeedbackEvents } from '@/core/events';
import { Toast } from './Toast';

/** Shows what `toastLow` tells. */
export function SuccessToast() {
  return <Toast event={FeedbackEvents.eventCommonSuccess} />;
}
