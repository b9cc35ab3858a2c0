import { randomUUID } from 'node:crypto';
import type { BarCodeStruct } from '@/service/ServiceInvoice';
import { addControls } from '../control';
import { nextTime } from '../paging';
import { Refusal } from '../refusal';
import { people } from './people';

/** A shopping receipt that somebody keeps. */
class Receipt {
  readonly id = randomUUID();
  readonly time = nextTime();
  shop_name = '';
  pay_price = 0;
  /** Files' ids. */
  pictures: string[] = [];
  goods: BarCodeStruct[] = [];

  constructor(
    readonly ownerId: string,
    fields: Partial<Receipt>,
  ) {
    Object.assign(this, fields);
  }
}

const all = new Map<string, Receipt>();

export const receipts = {
  add(ownerId: string, fields: Partial<Receipt> = {}): Receipt {
    const receipt = new Receipt(ownerId, fields);
    all.set(receipt.id, receipt);
    return receipt;
  },

  own(ownerId: string, id: string): Receipt {
    const receipt = all.get(id);
    if (receipt?.ownerId !== ownerId) throw new Refusal('小票不存在');
    return receipt;
  },
};

addControls({
  /** `{ owner, shop_name?, pay_price?, goods?, pictures? }` answers the receipt. */
  receipt: ({ owner, ...fields }: Partial<Receipt> & { owner: string }) =>
    receipts.add(people.named(owner).id, fields),
});
