/*
 * Drives the receipt calls through the older client, `ServiceReceipt`, from adding pictures and
 * goods to saving and listing. A second set of tests checks that another person's receipt is
 * refused as if it did not exist.
 */
import { expect, test, vi } from 'vitest';
import { machine } from '@/core/machine';
import { RequestBindInvoice } from '@/service/ServiceInvoice';
import { ServiceReceipt } from '@/service/ServiceReceipt';
import { as, withSandbox } from '../testing';
import { people } from '../world/people';
import { receipts } from '../world/receipts';

withSandbox();

const client = new ServiceReceipt();
const somebody = () => people.settle({ password: '123456' });
/**
 * The request's own defaults come first, and the fields below replace them.
 */
const saving = (id: string) => ({
  ...new RequestBindInvoice(),
  id,
  shop_name: '青禾超市',
  pay_price: 1250,
});

test('the older client fills a receipt, which is listed once it is saved', async () => {
  vi.spyOn(machine, 'filePart').mockResolvedValue(new Blob(['picture']));
  const me = somebody();
  const { id } = receipts.add(me.id);
  // The cursor lies far ahead, so the receipts' times don't keep them off the page.
  const listed = () => client.callGetInvoice('2999-01-01 00:00:00');
  const [first = ''] = await as(me, () => client.callInvoiceUpload('/first.jpg', id));
  const [img = ''] = await client.callInvoiceUpload('/second.jpg', id);
  await client.callDeleteInvoicePic(first, id);
  for (const code of ['21', '22']) await client.callAddGoods(code, id, '牛奶');
  await client.callDeleteGoods('21', id);
  // Pictures and goods alone don't list a receipt; saving does.
  expect(await listed()).toEqual([]);

  await client.callBindInvoice(saving(id));
  // The first picture was deleted, so the second one now stands for the receipt.
  expect(await listed()).toMatchObject([{ id, img, shop_name: '青禾超市', pay_price: 1250 }]);
  expect(await client.callInvoiceDetail(id)).toMatchObject({
    invoice_pic_list: [{ img: expect.stringContaining(img) }],
    goods_code_list: [{ goods_code: '22' }],
  });
});

test.each<[string, (id: string) => Promise<unknown>]>([
  ['read', (id) => client.callInvoiceDetail(id)],
  ['add to', (id) => client.callAddGoods('21', id, '牛奶')],
  ['save', (id) => client.callBindInvoice(saving(id))],
  ['delete', (id) => client.callDeleteInvoice(id)],
])("nobody can %s another person's receipt", async (_what, act) => {
  // `somebody` settles a new person at each call, so the owner and the one acting differ.
  const { id } = receipts.add(somebody().id);
  await expect(as(somebody(), () => act(id))).rejects.toThrow('小票不存在');
});
