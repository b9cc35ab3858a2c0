import { FeedbackEvents } from '../core/events';
import { Util } from '../core/Util';
import { Toast } from './Toast';

/** Shows what `toast` tells, clear of the home indicator of phones without a home button. */
export function ErrorToast() {
  const hasIndicator =
    Util.isIPhoneXPlatform() || Util.isIPhoneXSPlatform() || Util.isIPhoneXRPlatform();
  return <Toast event={FeedbackEvents.eventCommonError} bottom={hasIndicator ? 100 : 70} />;
}
