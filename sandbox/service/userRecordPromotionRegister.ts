/*
 * Shows who brought a person in and whom that person has brought, and binds a referrer by phone
 * number. People are cut down to id, name and picture before they leave.
 */
import { ServiceUserRecordPromotionRegister } from '@/service/ServiceUserRecordPromotionRegister';
import { serve } from '../serve';
import { type Person, people } from '../world/people';
import { referrals } from '../world/referrals';

const rowOf = ({ id, profile: { nick_name, header_image_id } }: Person) => ({
  id,
  nick_name,
  header_image_id,
});

export default serve(ServiceUserRecordPromotionRegister, {
  PromoteToMeUser({ user }) {
    const referrer = referrals.referrerOf(user);
    return referrer && rowOf(referrer);
  },

  MyPromoteRegisterUsers({ user }) {
    const brought = referrals.broughtBy(user);
    // The count covers everybody: with seven brought, five rows and a count of 7 are answered.
    return { top_five_share_users: brought.slice(0, 5).map(rowOf), share_count: brought.length };
  },

  BindPromoteUser: ({ user, request }) => referrals.bind(user, people.byPhone(request.phone)),
});
