import { ServiceInvoice } from '@/service/ServiceInvoice';
import { serve } from '../serve';
import { receipts } from '../world/receipts';

export default serve(ServiceInvoice, {
  /** Without an id it begins a new one. */
  InvoiceDetail({ user, request }) {
    const receipt = request.id ? receipts.own(user.id, request.id) : receipts.add(user.id);
    const { id, shop_name, pay_price, pictures, goods } = receipt;
    return { id, shop_name, pay_price, ticket_data: pictures, goods_code_id_list: goods };
  },
});
