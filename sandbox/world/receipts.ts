/*
 * Keeps receipts in memory by id, each with the one owner it was added for. A receipt normally
 * begins as an unsaved draft from `add`, gathers goods and pictures, and appears in `savedBy` once
 * `save` has accepted its shop and price. The methods that change a receipt take the object and do
 * not ask whose it is, so a caller acting for a person gets it through `own` first.
 */
import { randomUUID } from 'node:crypto';
import { isAmount } from '@/core/money';
import type { BarCodeStruct } from '@/service/ServiceInvoice';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { nextTime } from './paging';
import { people } from './people';

/** A shopping receipt that somebody keeps. */
export class Receipt {
  readonly id = randomUUID();
  readonly time = nextTime();
  /** It is listed only once its form has been saved. */
  isSaved = false;
  shop_name = '';
  pay_price = 0;
  /** Files' ids. */
  pictures: string[] = [];
  goods: BarCodeStruct[] = [];

  constructor(
    readonly ownerId: string,
    fields: Partial<Receipt>,
  ) {
    // Runs after the field initialisers, so whatever is passed wins over the defaults, and arrays
    // are taken over without copying.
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
    // An unknown id yields undefined here, so a missing receipt and somebody else's are refused
    // alike.
    if (receipt?.ownerId !== ownerId) throw new Refusal('小票不存在');
    return receipt;
  },

  savedBy: (ownerId: string) =>
    [...all.values()].filter((receipt) => receipt.ownerId === ownerId && receipt.isSaved),

  save(receipt: Receipt, shopName: string, price: number): void {
    const shop_name = shopName.trim();
    if (!shop_name) throw new Refusal('请输入店铺名称');
    if (!isAmount(price) || price === 0) throw new Refusal('消费金额不正确');
    // Written in one go after both checks, so a refused save leaves the receipt as it was.
    Object.assign(receipt, { shop_name, pay_price: price, isSaved: true });
  },

  remove: ({ id }: Receipt) => void all.delete(id),

  addGoods(receipt: Receipt, code_id: string, name: string): void {
    const goods_name = name.trim();
    if (!code_id && !goods_name) throw new Refusal('请输入商品的名称');
    receipt.goods.push({ code_id, goods_name });
  },

  /** Of several lines with one code, or with none, the newest goes. */
  removeGoods({ goods }: Receipt, code: string): void {
    const at = goods.findLastIndex(({ code_id }) => code_id === code);
    // Without this check, `splice(-1, 1)` would drop the last line instead.
    if (at < 0) throw new Refusal('商品不存在');
    goods.splice(at, 1);
  },

  removePicture({ pictures }: Receipt, id: string): void {
    if (!pictures.includes(id)) throw new Refusal('图片不存在');
    pictures.splice(pictures.indexOf(id), 1);
  },
};

addControls({
  /** `{ owner, shop_name?, pay_price?, goods?, pictures? }` answers the receipt. */
  receipt: ({ owner, ...fields }: Partial<Receipt> & { owner: string }) =>
    receipts.add(people.named(owner).id, { isSaved: true, ...fields }),

  /** `{ of }` answers that person's saved receipts. */
  receipts: ({ of }: { of: string }) => receipts.savedBy(people.named(of).id),
});
