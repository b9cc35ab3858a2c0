import { randomUUID } from 'node:crypto';
import { getFormatDateStr } from '@/core/dateFormat';
import { ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { people } from './people';

type Details = Partial<Omit<ReceiveAddressInfo, 'create_time'>>;

/** Where one person has goods delivered. */
class AddressBook {
  /** The oldest first. */
  all: ReceiveAddressInfo[] = [];
  defaultId = '';

  find(id: string): ReceiveAddressInfo {
    const address = this.all.find((one) => one.id === id);
    if (!address) throw new Refusal('收货地址不存在');
    return address;
  }

  get default(): ReceiveAddressInfo | undefined {
    return this.all.find(({ id }) => id === this.defaultId);
  }

  /** A changed address is a new record: an order that holds the old one keeps its destination. */
  save({ id, ...details }: Details, isDefault: boolean): ReceiveAddressInfo {
    const held = id ? this.find(id) : undefined;
    const fresh = { id: randomUUID(), create_time: getFormatDateStr(Date.now()) };
    const address = Object.assign(new ReceiveAddressInfo(), held ?? fresh, details);
    this.all = held
      ? this.all.map((one) => (one === held ? address : one))
      : [...this.all, address];
    if (isDefault) this.defaultId = address.id;
    else if (this.defaultId === address.id) this.defaultId = '';
    return address;
  }

  /** The oldest address follows a default that is removed. */
  remove(id: string): void {
    const address = this.find(id);
    this.all = this.all.filter((one) => one !== address);
    if (this.defaultId === id) this.defaultId = this.all[0]?.id ?? '';
  }
}

const books = new Map<string, AddressBook>();

export function addressesOf(personId: string): AddressBook {
  const book = books.get(personId) ?? new AddressBook();
  books.set(personId, book);
  return book;
}

addControls({
  /** A person, named by id or phone number, has a delivery address. The first is the default. */
  address({ owner, ...details }: Details & { owner: string }) {
    const person = people.named(owner);
    const book = addressesOf(person.id);
    const usual = {
      receive_name: person.profile.nick_name,
      phone: '13800001234',
      receive_province: '上海市',
      receive_city: '上海市',
      receive_county: '徐汇区',
      detail_address: '桂花路18号302室',
    };
    return book.save({ ...usual, ...details }, !book.default);
  },
});
