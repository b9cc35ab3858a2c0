import { FeedbackEvents } from '@/core/events';
import { Util } from '@/core/Util';
import { Toast } from './Toast';

/** Shows what `toast` tells, clear of the home indicator of phones without a home button. */
export const ErrorToast = () => (
  <Toast event={FeedbackEvents.eventCommonError} lift={Util.hasNotch() ? 50 : 20} />
);
