import { toastSuccess } from '../../core/events';
import { type PhoneContact, readAddressBook } from '../../platform/addressBook';

/** The phone's whole address book; nothing, and a word about it, where it may not be read. */
export async function readContacts(): Promise<PhoneContact[] | undefined> {
  try {
    return await readAddressBook();
  } catch (error) {
    console.log('readContacts:', error);
    toastSuccess('请允许Lumo访问通讯录');
    return undefined;
  }
}
