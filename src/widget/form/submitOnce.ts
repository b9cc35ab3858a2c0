import { type Announcement, announce, toastLow, withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';

/** `event` is emitted for the screens that show what has changed. */
type AfterSubmit = Announcement & {
  /** Told when the submission has succeeded. */
  toast?: string;
  /** The loading overlay's text. */
  loading?: string;
  /** How many screens close then. */
  back?: number;
};

let isRunning = false;

/**
 * Sends a form, however often its button is tapped meanwhile, then tells, emits and closes as
 * `after` says. The answer is the reply, or nothing when the submission failed: the transport
 * has told why by then.
 */
export async function submitOnce<Reply>(
  submit: () => Promise<Reply>,
  after: AfterSubmit = {},
): Promise<Reply | undefined> {
  if (isRunning) return undefined;
  isRunning = true;
  const closing = topScreens(after.back);
  try {
    const reply = await withLoading(submit, after.loading);
    if (isRefused(reply)) return undefined;
    toastLow(after.toast);
    announce(after);
    // Whoever has gone back meanwhile loses no further screen.
    const open = topScreens(after.back);
    if (closing.includes(open.at(-1) ?? '')) {
      NavigationService.pop(open.filter((key) => closing.includes(key)).length);
    }
    return reply;
  } catch (error) {
    console.warn('提交失败：', error);
    return undefined;
  } finally {
    isRunning = false;
  }
}

function topScreens(count = 0): string[] {
  const routes = NavigationService.navigation?.getRootState()?.routes ?? [];
  return count > 0 ? routes.slice(-count).map(({ key }) => key) : [];
}

const isRefused = (reply: unknown) =>
  typeof reply === 'object' && reply !== null && 'success' in reply && !reply.success;
