/*
 * Opens a chat with a stranger whom the user has come across through a listing, a scan, a car, a
 * family id, an order or a payment. Each method turns its own kind of id into a person's id and
 * passes it to contact with the matching origin, so the client does not name the person directly.
 */
import { OrderParty } from '@/core/orderStates';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { claimedCars } from '../world/cars';
import { offerFor } from '../world/collections';
import { healthFiles } from '../world/healthFiles';
import { listings } from '../world/listings';
import { orders } from '../world/orders';
import { type Person, people } from '../world/people';
import { relations } from '../world/relations';
import { whoScanned } from '../world/strangers';

const { family, meet, market, licensePlate, payment, order } = TIMDefines.FRIEND_ORIGIN;

/** Lets the user write to somebody who is no friend. */
function contact(user: Person, id: string | undefined, origin: number) {
  const other = id === undefined ? undefined : people.byId(id);
  if (!other) throw new Refusal('未找到联系人');
  if (other === user) throw new Refusal('不能联系自己');
  relations.meet(user.id, other.id, origin);
  const { user_id, nick_name, header_image_id } = other.profile;
  return { user_id, nick_name, header_image_id };
}

export default serve(ServiceTemporaryContact, {
  ContactSellerInMarket: ({ user, request }) =>
    contact(user, listings.find(request.store_id, user.id).sellerId, market),
  ContactMeetUser: ({ user, request }) => contact(user, whoScanned(request.meet_id, user), meet),
  ContactSellerByOrder({ user, request }) {
    const { buyerId, sellerId } = orders.seenBy(user.id, request.order_id);
    // The request names only a side, and the ids come from the order. Anything other than the
    // buyer's identity means the seller.
    const isBuyerWanted = request.contact_obj_identity === OrderParty.buyer;
    return contact(user, isBuyerWanted ? buyerId : sellerId, order);
  },
  ContactCarOwnerByCarID: ({ user, request }) =>
    contact(user, claimedCars.findShown(request.Id_)?.ownerId, licensePlate),
  ContactByFamilyID: ({ user, request }) =>
    contact(user, healthFiles.ownerBehindBand(request.family_id), family),
  ContactSellerByPayment: ({ user, request }) =>
    contact(user, offerFor(user.id, request.payment_id).ownerId, payment),
});
