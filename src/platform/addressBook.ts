import { Contact, ContactField } from 'expo-contacts';

/** What leaves the phone of a contact: enough to be recognised, and no more. */
export interface PhoneContact {
  fullName?: string | null;
  phones: { number?: string }[];
}

/** The whole address book. Fails when the right to read it is missing. */
export const readAddressBook = (): Promise<PhoneContact[]> =>
  Contact.getAllDetails([ContactField.FULL_NAME, ContactField.PHONES]);
