/*
 * Keeps an address book for each person. The handlers work on the calling user's book, so ids are
 * looked up within it.
 */
import { validators } from '@/core/validators';
import { ServiceReceiveAddress } from '@/service/ServiceReceiveAddress';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { addressesOf } from '../world/addresses';

export default serve(ServiceReceiveAddress, {
  // The default flag goes to the book as an argument of its own and the sex is dropped, so neither
  // is part of the address that is saved.
  AddReceiveAddress({ user, request: { is_default_address, sex: _sex, ...address } }) {
    if (!address.receive_name.trim()) throw new Refusal('请填写收货人');
    if (!validators.IsCorrectPhone(address.phone)) throw new Refusal('手机号码不正确');
    if (!address.receive_province || !address.detail_address.trim()) {
      throw new Refusal('收货地址不完整');
    }
    return addressesOf(user.id).save(address, is_default_address).id;
  },

  DeleteReceiveAddress: ({ user, request }) => addressesOf(user.id).remove(request.id),

  SetDefaultReceiveAddress({ user, request }) {
    const book = addressesOf(user.id);
    // The lookup throws on an unknown id before the assignment, so a refused request leaves the
    // old default.
    book.defaultId = book.find(request.id).id;
  },

  GetReceiveAddress({ user }) {
    const { defaultId, all } = addressesOf(user.id);
    return { user_default_receive_id: defaultId, receive_address_list: all };
  },

  GetDefaultReceiveAddress: ({ user }) => addressesOf(user.id).default ?? {},
});
