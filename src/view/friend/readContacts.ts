import { toastLow } from '@/core/events';
import { readRecord } from '@/core/records';
import { type PhoneContact, readAddressBook } from '@/platform/addressBook';
import { ResponseSearchedContact, ServiceChat } from '@/service/ServiceChat';

/** The phone's whole address book; nothing, and a word about it, where it may not be read. */
export async function readContacts(): Promise<PhoneContact[] | undefined> {
  try {
    return await readAddressBook();
  } catch (error) {
    console.log('readContacts:', error);
    toastLow('请允许Lumo访问通讯录');
    return undefined;
  }
}

/** Who among them has an account. A row may lack what nobody knows of the person. */
export async function matchContacts(
  contacts: PhoneContact[],
): Promise<ResponseSearchedContact[] | undefined> {
  const { success, data } = await new ServiceChat().callGetFriendsInfomation({ contacts });
  return success ? data.map((row) => readRecord(ResponseSearchedContact, row)) : undefined;
}
