import { AppEvents, toastSuccess, withLoading } from '../core/events';
import { NavigationService } from '../navigation/NavigationService';

interface AfterSubmit {
  /** Told when the submission has succeeded. */
  toast?: string;
  /** The loading overlay's text. */
  loading?: string;
  /** Emitted for the screens that show what has changed. */
  event?: string;
  payload?: unknown;
  /** How many screens close then. */
  back?: number;
}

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
  try {
    const reply = await withLoading(submit, after.loading);
    if (isRefused(reply)) return undefined;
    toastSuccess(after.toast);
    if (after.back) NavigationService.goBackNum(after.back, after.event, after.payload);
    else if (after.event) AppEvents.emit(after.event, after.payload);
    return reply;
  } catch (error) {
    console.warn('提交失败：', error);
    return undefined;
  } finally {
    isRunning = false;
  }
}

const isRefused = (reply: unknown) =>
  typeof reply === 'object' && reply !== null && 'success' in reply && !reply.success;
