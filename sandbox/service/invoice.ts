import { LQUrl } from '@/core/config';
import { getFormatDateStr } from '@/core/dateFormat';
import { ServiceInvoice } from '@/service/ServiceInvoice';
import { readRequest } from '../http/readRequest';
import { type Call, serve } from '../serve';
import { pageAfterStamp, pageOf, stampOf } from '../world/paging';
import { type Receipt, receipts } from '../world/receipts';
import { keepPrivately } from '../world/uploads';

const own = ({ user, request }: Call<{ id: string }>) => receipts.own(user.id, request.id);

const rowOf = ({ id, shop_name, pay_price, pictures, time }: Receipt, written: string) => ({
  id,
  shop_name,
  pay_price,
  img: pictures[0] ?? '',
  time: written,
  timestamp: time,
});

const served = serve(ServiceInvoice, {
  /** The older client pages by the time as a text. */
  GetInvoice({ user, request }) {
    const saved = receipts.savedBy(user.id);
    const time: unknown = request.time;
    if (typeof time === 'string') {
      return pageAfterStamp(saved, time).map((one) => rowOf(one, stampOf(one.time)));
    }
    const page = pageOf(saved, (one) => one.time, readRequest(0, time, 'time') as number);
    return page.map((one) => rowOf(one, getFormatDateStr(one.time)));
  },

  /** Without an id it begins a new one. The last two lists are for the older client. */
  InvoiceDetail(call) {
    const receipt = call.request.id ? own(call) : receipts.add(call.user.id);
    const { id, shop_name, pay_price, pictures, goods } = receipt;
    const images = `${call.origin}/${LQUrl.urlUploadRoot}/${LQUrl.urlServerApp}/serviceInvoice/InvoiceImage`;
    return {
      id,
      shop_name,
      pay_price,
      ticket_data: pictures,
      goods_code_id_list: goods,
      invoice_pic_list: pictures.map((file_id) => ({
        img: `${images}?${new URLSearchParams({ user_token: call.token, file_id })}`,
      })),
      goods_code_list: goods.flatMap(({ code_id }) => (code_id ? { goods_code: code_id } : [])),
    };
  },

  InvoiceUpload(call) {
    const { pictures } = own(call);
    const ids = keepPrivately(call.files);
    pictures.push(...ids);
    return ids;
  },

  DeleteInvoicePic: (call) => receipts.removePicture(own(call), call.request.ticket_pic_id),
  AddGoods: (call) => receipts.addGoods(own(call), call.request.code_id, call.request.code_name),
  DeleteGoods: (call) => receipts.removeGoods(own(call), call.request.code_id),
  /** `goods_info` comes empty and says nothing: the goods were added one by one. */
  BindInvoice: (call) => receipts.save(own(call), call.request.shop_name, call.request.pay_price),
  DeleteInvoice: (call) => receipts.remove(own(call)),
});

// The two clients disagree on the cursor's type, so the handler checks that itself.
export default served.map((method) =>
  method.name === 'GetInvoice' ? { ...method, request: () => ({ time: null }) } : method,
);
