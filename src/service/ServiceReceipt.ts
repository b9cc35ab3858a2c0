import { dataClient, link, post, postFile, postOnce } from '@/core/dataClient';
import { listOf } from '@/core/records';
import { RequestBindInvoice, ResponseGetInvoiceData } from './ServiceInvoice';

export class ReceiptRecord {
  /** In fen. */
  pay_price = 0;
}

class ReceiptPicture {
  /** A whole address. */
  img = '';
}

class ReceiptGoods {
  goods_code = '';
}

class ReceiptDetail {
  invoice_pic_list = listOf(ReceiptPicture);
  goods_code_list = listOf(ReceiptGoods);
}

class Receipts extends dataClient('serviceInvoice', {
  /** The page before a time, which is written as the rows write theirs. */
  callGetInvoice: post('GetInvoice', (time = '') => ({ time })).giving(() =>
    listOf(ResponseGetInvoiceData),
  ),
  uploadPicture: postFile('InvoiceUpload', (id = '') => ({ id })).giving((): string[] => []),
  urlForInvoiceImage: link('InvoiceImage'),
  callDeleteInvoicePic: post('DeleteInvoicePic', (ticket_pic_id = '', id = '') => ({
    ticket_pic_id,
    id,
  })),
  callBindInvoice: post('BindInvoice', (bill = new RequestBindInvoice()) => bill),
  callAddGoods: postOnce('AddGoods', (code_id = '', id = '', code_name = '') => ({
    code_id,
    id,
    code_name,
  })),
  callDeleteGoods: post('DeleteGoods', (code_id = '', id = '') => ({ code_id, id })),
  callInvoiceDetail: post('InvoiceDetail', (id = '') => ({ id })).giving(() => new ReceiptDetail()),
  callDeleteInvoice: post('DeleteInvoice', (id = '') => ({ id })),
}) {}

/** The older client of the user's shopping receipts; `ServiceInvoice` is the newer one. */
export class ServiceReceipt extends Receipts {
  callInvoiceUpload(path: string, id: string) {
    return this.uploadPicture(id, path);
  }
}
