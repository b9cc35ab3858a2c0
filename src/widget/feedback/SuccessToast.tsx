import { FeedbackEvents } from '../../core/events';
import { Toast } from './Toast';

/** Shows what `toastSuccess` tells. */
export function SuccessToast() {
  return <Toast event={FeedbackEvents.eventCommonSuccess} />;
}
