import { Util } from '@/core/Util';

// What the pages share that work on the phone alone.

/** For a button that is only shown. */
export const noAction = () => {};

/** Shows the overlay for its shortest time. */
export function flashLoading(meanwhile = noAction): void {
  Util.showLoading();
  try {
    meanwhile();
  } finally {
    Util.clearLoading();
  }
}
