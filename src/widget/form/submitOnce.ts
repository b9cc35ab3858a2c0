import { type Announcement, announce, toast, toastLow, withLoading } from '@/core/events';
import { CallFailure } from '@/core/HttpClient';
import { layerCount } from '@/core/layers';
import { calledOff, mayHaveActed, ResultCode } from '@/core/records';
import { NavigationService } from '@/navigation/NavigationService';
import { readAgain } from '@/service/readAgain';

/** What a submission answers: a service's reply will do. */
export interface Outcome {
  success: boolean;
  code?: number;
  code_message?: string;
  /** The user has heard of the failure. */
  isTold?: boolean;
}

type Failed = Outcome & { success: false };

/** `event` is emitted after a success, for the screens that show what has changed. */
type SubmitOptions<Reply> = Announcement & {
  /** The loading overlay's text. */
  loading?: string;
  /** Runs first after a success, still under the overlay: the place for the opener's callback. */
  onSuccess?: (reply: Reply) => unknown;
  /** Told when the submission has succeeded. */
  toast?: string;
  /** How many screens close then. */
  back?: number;
  /** Leads on from there, as to the cashier, unless the user has left the screen meanwhile. */
  next?: (reply: Reply) => unknown;
  /** The screen's own words for a refusal. The server's reason, if it gives one, stands above them. */
  failure?: string;
  /** Hears that the server has said no: nothing has happened. */
  onRefused?: (outcome: Outcome) => unknown;
  /** No answer came, so the server may have acted. All that is shown is read again anyway. */
  onUnknown?: () => unknown;
  /** Part of a submission that is running on the same screen, and so no second tap. */
  isStep?: boolean;
};

/** The answer of a submission that the user has called off: nothing happens, nothing is told. */
export const cancelled = { success: false } as const;

/** The answer of a submission that the app itself turns down, with the reason to be told. */
export const refused = (reason: string) => ({ success: false as const, code_message: reason });

/** The answer when a step such as an upload has failed: these words stand below the server's reason. */
export function failedStep(words: string) {
  toastLow(words);
  return { success: false as const, isTold: true };
}

/** For the older clients, which answer with their data and throw: `submitOnce(() => succeeding(…))`. */
export const succeeding = async <Data>(call: Promise<Data>) => ({
  success: true,
  data: await call,
});

/** The places from which something is being sent. A sheet or a screen above one is another place. */
const busy = new Set<string>();

export const isSubmitting = () => busy.size > 0;

/** The submissions that have succeeded and now close their screens. */
let closing = 0;

/** Whether a screen closes because it has been sent, and not because the user goes back. */
export const isClosing = () => closing > 0;

/**
 * Sends a form, however often its button is tapped meanwhile, then tells, emits and closes as the
 * options say. Only `success: true` is a success. The answer is the reply, or nothing when the
 * submission failed, and the user has been told by then, or when its tap was meant for another row.
 */
export async function submitOnce<Reply extends Outcome>(
  submit: () => Promise<Reply | Failed>,
  options: SubmitOptions<Reply> = {},
): Promise<Reply | undefined> {
  if (options.isStep) return run(submit, options);
  if (!NavigationService.isTapMeant) return undefined;
  const place = `${topScreens(1)} ${layerCount()}`;
  if (busy.has(place)) return undefined;
  busy.add(place);
  try {
    return await run(submit, options);
  } finally {
    busy.delete(place);
  }
}

async function run<Reply extends Outcome>(
  submit: () => Promise<Reply | Failed>,
  options: SubmitOptions<Reply>,
): Promise<Reply | undefined> {
  const [front] = topScreens(1);
  const own = topScreens(options.back);
  const reply = await withLoading(async () => {
    const outcome = await attempt(submit, options.failure);
    const reply = outcome?.success === true ? (outcome as Reply) : undefined;
    if (reply) closing += 1;
    try {
      if (reply) await options.onSuccess?.(reply);
      else if (outcome !== cancelled) {
        // Whoever is refused has seen something that is no longer so.
        void readAgain();
        if (!outcome || mayHaveActed(outcome)) await options.onUnknown?.();
        else await options.onRefused?.(outcome);
      }
    } catch (error) {
      // This changes nothing about the outcome: whoever heard of a failure now would send again.
      console.error('提交后的处理失败：', error);
    }
    return reply;
  }, options.loading);
  if (!reply) return undefined;

  const isHere = topScreens(1)[0] === front;
  try {
    toastLow(options.toast);
    announce(options);
    // Whoever has gone back meanwhile loses no further screen, and is led nowhere.
    const open = topScreens(options.back);
    if (own.includes(open.at(-1) ?? '')) {
      NavigationService.pop(open.filter((key) => own.includes(key)).length);
    }
  } finally {
    closing -= 1;
  }
  if (isHere) await options.next?.(reply);
  return reply;
}

/**
 * The outcome; none after an exception that may have come before or after the server acted. Whoever
 * makes a failure either tells the user of it, and says so, or gives the reason.
 */
async function attempt(submit: () => Promise<Outcome>, failure = '') {
  let outcome: Outcome | undefined;
  try {
    outcome = await submit();
  } catch (error) {
    console.warn('提交失败：', error);
    if (error instanceof CallFailure) outcome = { success: false, ...error };
  }

  if (outcome?.success === true || outcome === cancelled) return outcome;
  if (outcome?.code === calledOff) return cancelled;
  // An ended session leads to the login, which says enough.
  if (outcome?.code === ResultCode.Error_Code_Not_Login) return outcome;
  const reason = outcome?.code_message;
  if (!outcome?.isTold) toast(reason || failure || '操作失败，请稍后重试');
  if (reason) toastLow(failure);
  return outcome;
}

function topScreens(count = 0): string[] {
  const routes = NavigationService.navigation?.getRootState()?.routes ?? [];
  return count > 0 ? routes.slice(-count).map(({ key }) => key) : [];
}
