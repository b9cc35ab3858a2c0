import { addControls } from '../control';
import { addPages } from '../pages';
import { logins, type Person, people } from '../world/people';

/** As the app hands it on, whatever phone it comes from. */
interface PhoneContact {
  fullName?: string | null;
  phones: { number?: string }[];
}

const addressBooks = new Map<string, PhoneContact[]>();

const contact = (fullName: string, number: string): PhoneContact => ({
  fullName,
  phones: [{ number }],
});

/** Some who are here already and some who could be invited. */
function sample(owner: Person): PhoneContact[] {
  const others = people.all().filter((person) => person !== owner);
  return [
    ...others.slice(0, 8).map(({ phone, profile }) => contact(profile.nick_name || phone, phone)),
    contact('陈师傅', '13900001001'),
    contact('李阿姨', '139 0000 1002'),
    contact('Tom', '+86 139-0000-1003'),
  ];
}

addPages({
  /** The address book of a browser's user. */
  '/contacts': (url) => {
    const owner = logins.person(url.searchParams.get('user_token') ?? '');
    if (!owner) return { status: 403, type: 'text/plain', body: 'not logged in' };
    const contacts = addressBooks.get(owner.id) ?? sample(owner);
    return { type: 'application/json', body: JSON.stringify(contacts) };
  },
});

addControls({
  /** Fills a person's address book: `{ phone, contacts: { 小雨: '13800000000' } }`. */
  contacts: ({ phone, contacts }: { phone: string; contacts: Record<string, string> }) => {
    const owner = people.byPhone(phone);
    if (!owner) throw new Error(`nobody has the phone ${phone}`);
    const rows = Object.entries(contacts).map(([name, number]) => contact(name, number));
    addressBooks.set(owner.id, rows);
  },
});
