import { AddModel } from '@/core/enumerations';
import { listOf } from '@/core/records';
import { ServiceChat } from '@/service/ServiceChat';
import { readRequest } from '../http/readRequest';
import { serve } from '../serve';
import { type Person, people } from '../world/people';
import { blacklists, relations } from '../world/relations';

class PhoneNumber {
  number = '';
}

/** What counts of an entry, whatever else a phone keeps in it. */
class PhoneContact {
  fullName = '';
  phones = listOf(PhoneNumber);
}

/** The numbers in each person's address book, as the phone last handed them in. */
const addressBooks = new Map<string, Set<string>>();

/** As people write them: with blanks, hyphens and the country's code. */
const plainNumber = (number: string) => number.replace(/\D/g, '').replace(/^86(?=1\d{10}$)/, '');

/** People who have each other's numbers become friends by themselves if both want that. */
function matchBooks(user: Person): void {
  const wants = ({ profile }: Person) => profile.auto_match_phone_contact;
  if (!wants(user)) return;
  for (const phone of addressBooks.get(user.id) ?? []) {
    const other = people.byPhone(phone);
    if (!other || other === user || !wants(other)) continue;
    const areStrangers = !relations.find(user.id, other.id) && !relations.find(other.id, user.id);
    const isBlocked = blacklists.has(user.id, other.id) || blacklists.has(other.id, user.id);
    if (areStrangers && !isBlocked && addressBooks.get(other.id)?.has(user.phone)) {
      relations.befriend(user.id, other.id);
    }
  }
}

function contactRow(user: Person, { fullName, phones }: PhoneContact) {
  const numbers = phones.map(({ number }) => plainNumber(number));
  const others = numbers.map(people.byPhone).filter((person) => person !== undefined);
  const isVisible = (other: Person) =>
    other.allows(AddModel.AddModal_Phone) || relations.areFriends(user.id, other.id);
  const person = others.find(isVisible);
  if (!person) return { nick: fullName, phone: numbers[0] ?? '' };
  return {
    user_id: person.id,
    nick: person.profile.nick_name || fullName,
    user_img: person.profile.header_image_id,
    phone: person.phone,
    is_friend: relations.areFriends(user.id, person.id),
  };
}

export default serve(ServiceChat, {
  GetFriendsInfomation({ user, request }) {
    const contacts = readRequest(
      listOf(PhoneContact),
      request.contacts,
      'contacts',
    ) as PhoneContact[];
    const numbers = contacts.flatMap(({ phones }) => phones.map((row) => row.number));
    addressBooks.set(user.id, new Set(numbers.map(plainNumber)));
    matchBooks(user);
    return contacts.map((contact) => contactRow(user, contact));
  },
});
