import { ServiceCreateOrderInfo } from '@/service/ServiceCreateOrderInfo';
import { Refusal } from '../refusal';
import { serve } from '../serve';

export default serve(ServiceCreateOrderInfo, {
  // Nothing pays such an order, so nothing of it is kept.
  CreateOrderInfo({ request }) {
    if (!Number.isSafeInteger(request.price) || request.price <= 0) throw new Refusal('金额不正确');
    return request;
  },
});
