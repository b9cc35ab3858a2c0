import { formatDay } from '@/core/dateFormat';
import type { Update } from '@/core/events';
import { machine } from '@/core/machine';
import { StorageTokens } from '@/core/storage';

/** An update is offered once a day, and whenever the login screen asks. iPhones have their store. */
export async function isDue({ form }: Update): Promise<boolean> {
  if (machine.os !== 'android') return false;
  if (form === 'Login') return true;
  const today = formatDay();
  if ((await StorageTokens.getAppUpdateInfo()) === today) return false;
  await StorageTokens.setAppUpdateInfo(today);
  return true;
}
