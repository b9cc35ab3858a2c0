/*
 * Carries a refund from the buyer's request to the seller's consent or refusal, and stores
 * pictures for a dispute. The trading functions make the changes, while the handlers here read the
 * order by the caller's role.
 */
import { ServiceRefund } from '@/service/ServiceRefund';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { files } from '../world/files';
import { orders } from '../world/orders';
import { buying, selling } from '../world/trading';

export default serve(ServiceRefund, {
  BuyerLaunchRefund: ({ user, request }) => void buying.askRefund(user, request),
  SellerAgreeRefund: ({ user, request }) => void selling.agreeRefund(user, request.id),
  SellerRefuseRefund: ({ user, request }) => selling.refuseRefund(user, request).id,

  BuyerCheckRefuseReason({ user, request }) {
    const { refusal } = orders.of('buyer', user.id, request.order_id);
    if (!refusal) throw new Refusal('卖家没有拒绝退款');
    return refusal;
  },

  BuyerRefuseReason({ user, request }) {
    // The roles are crossed: the seller reads the buyer's statement here, as the buyer reads the
    // seller's refusal above.
    const { refund } = orders.of('seller', user.id, request.order_id);
    if (!refund) throw new Refusal('买家没有申请退款');
    return refund.statement;
  },

  UploadDisputeImg({ user, request, files: pictures }) {
    const { buyerId, sellerId } = orders.seenBy(user.id, request.order_id);
    // Both sides of the order may view the pictures, whichever of them uploads.
    const viewerIds = [buyerId, sellerId];
    return pictures.map((picture) => files.addPrivate({ ...picture, viewerIds }));
  },
});
