import { AccountType, Certified_Status, marketOf } from '@/core/enumerations';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { type Account, accounts } from './ledger';
import { type Person, people } from './people';

export const bestScore = 5;

interface Scores {
  logistics_service: number;
  service_attitude: number;
}

/** A person has one store; it goes by its owner's id. */
export class Store {
  /** Empty until the owner has set the store up. */
  name = '';
  /** A file's id. */
  picture = '';
  description = '';
  opensAt = '00:00';
  closesAt = '23:59';
  isClosed = false;
  /** `AccountType` */
  accountType: number = AccountType.AccountType_User;
  /** A merchant's takings are kept apart from the balance. */
  isMerchant = false;
  readonly fans = new Set<string>();
  private readonly ratings: Scores[] = [];

  constructor(readonly ownerId: string) {}

  get owner(): Person {
    return people.find(this.ownerId);
  }

  /** The name that buyers read. */
  get title(): string {
    return this.name || `${this.owner.profile.nick_name}的小店`;
  }

  /** The picture that buyers see: its own, or its owner's. */
  get face(): string {
    return this.picture || this.owner.profile.header_image_id;
  }

  /** The `UserMarketStoreType` that it sells on. */
  get market(): number {
    return marketOf(this.accountType);
  }

  /** Where the money of a finished order goes. */
  get takings(): Account {
    return this.isMerchant ? accounts.funds(this.ownerId) : accounts.balance(this.ownerId);
  }

  /** The means of all evaluations, to two decimals; a store without any has full marks. */
  get scores(): Scores {
    const mean = (name: keyof Scores) => {
      if (this.ratings.length === 0) return bestScore;
      const sum = this.ratings.reduce((total, rating) => total + rating[name], 0);
      return Math.round((sum / this.ratings.length) * 100) / 100;
    };
    return {
      logistics_service: mean('logistics_service'),
      service_attitude: mean('service_attitude'),
    };
  }

  rate({ logistics_service, service_attitude }: Scores): void {
    this.ratings.push({ logistics_service, service_attitude });
  }
}

const byOwner = new Map<string, Store>();

type Traits = Partial<
  Pick<
    Store,
    'name' | 'picture' | 'opensAt' | 'closesAt' | 'isClosed' | 'accountType' | 'isMerchant'
  >
>;

export const stores = {
  /** Anybody's, also before it has been set up. */
  of(ownerId: string): Store {
    const store = byOwner.get(ownerId) ?? new Store(people.find(ownerId).id);
    byOwner.set(ownerId, store);
    return store;
  },

  /** Those that have been set up. */
  all: () => [...byOwner.values()].filter(({ name }) => name !== ''),

  /** The store of somebody who may sell. */
  own(user: Person): Store {
    if (!user.isCertified) throw new Refusal('请先完成实名认证');
    return stores.of(user.id);
  },

  /** Stands before every call of the back office, whose door in the app is only a switch. */
  managedBy(user: Person): Store {
    const store = stores.own(user);
    if (store.name === '') throw new Refusal('您还没有开通店铺');
    return store;
  },

  /** For seeds and tests: certifies the person and sets their store up. */
  open(owner: Person, traits: Traits = {}): Store {
    owner.certifiedStatus = Certified_Status.Certified_Status_Passed;
    const store = stores.of(owner.id);
    return Object.assign(store, { name: store.title }, traits);
  },
};

addControls({
  /** Makes a person a certified seller with a named store: `{ owner, name?, isMerchant? … }`. */
  store: ({ owner, ...traits }: Traits & { owner: string }) =>
    stores.open(people.named(owner), traits).name,
});
