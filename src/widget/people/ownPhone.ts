import { StorageTokens } from '@/core/storage';
import { useLoaded } from '../record/useLoaded';

/** The number with which the user has signed in on this phone. */
export const useStoredPhone = () =>
  useLoaded(StorageTokens.getUserPhone, { reloadsOnReturn: true }).data ?? '';

export const maskedPhone = (phone: string, cover = ' * * * * ') =>
  phone.slice(0, 3) + cover + phone.slice(7, 11);
