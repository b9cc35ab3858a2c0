import { randomUUID } from 'node:crypto';
import { UserMarketPaymentState, UserMarketPaymentType } from '@/core/enumerations';
import { RequestAddPayForOtherOrShareBill } from '@/service/ServiceMarketPayment';
import { addControls } from '../control';
import { nextTime } from '../paging';
import { people } from './people';
import { places, type Spot } from './places';

/** An offer to pay for others at a shop or to share a bill there, or the wish for one. */
export class Offer extends RequestAddPayForOtherOrShareBill {
  readonly id = randomUUID();
  readonly time = nextTime();
  /** `UserMarketPaymentState` */
  status: number = UserMarketPaymentState.UserMarketPaymentState_Release;

  constructor(
    readonly ownerId: string,
    terms: Partial<RequestAddPayForOtherOrShareBill>,
  ) {
    super();
    Object.assign(this, terms);
  }

  /** An offer for one branch holds in all of them. */
  get shops(): string[] {
    return this.poi_id.flatMap((id) => places.find(id)?.simple_name ?? []);
  }
}

const made = new Map<string, Offer>();

export const offers = {
  add(ownerId: string, terms: Partial<RequestAddPayForOtherOrShareBill>): Offer {
    const offer = new Offer(ownerId, terms);
    made.set(offer.id, offer);
    return offer;
  },

  find: (id: string) => made.get(id),

  open: () =>
    [...made.values()].filter(
      ({ status }) => status === UserMarketPaymentState.UserMarketPaymentState_Release,
    ),

  at: (shop: string) => offers.open().filter(({ shops }) => shops.includes(shop)),

  /** The nearest branch of each shop that has offers. */
  shopsNear(spot: Spot) {
    const missing = new Set(offers.open().flatMap((offer) => offer.shops));
    return places
      .near(spot)
      .filter(({ simple_name }) => missing.delete(simple_name))
      .map((place) => ({ place, offers: offers.at(place.simple_name) }));
  },
};

interface OfferOrder extends Partial<RequestAddPayForOtherOrShareBill> {
  owner: string;
  shop: string;
}

/** Any branch will do where the shop is meant. */
const somewhere = { latitude: 31.23, longitude: 121.47 };

/** An offer that holds in a shop, whose name is one of the logos'. */
export function offerAt({ owner, shop, ...terms }: OfferOrder): Offer {
  const branch = places.branchNear(somewhere, shop);
  if (!branch) throw new Error(`there is no shop ${shop}`);
  return offers.add(people.named(owner).id, {
    title: shop,
    user_market_payment_type: UserMarketPaymentType.UserMarketPaymentType_PayForOther,
    poi_id: [branch.uid],
    ...terms,
  });
}

addControls({ offer: (order: OfferOrder) => offerAt(order).id });
