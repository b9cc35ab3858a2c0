import { LQUrl } from '@/core/config';
import { HttpClient } from '@/core/HttpClient';
import type * as phone from './addressBook';

/** Browsers have no address book. The sandbox keeps one for each person. */
export const readAddressBook: typeof phone.readAddressBook = async () => {
  const answer = await fetch(`${LQUrl.urlHost}/contacts?user_token=${HttpClient.userToken}`);
  if (!answer.ok) throw new Error('no address book');
  return answer.json();
};
