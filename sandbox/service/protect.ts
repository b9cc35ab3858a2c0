import { ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { protections } from '../world/protections';
import { normalCode } from '../world/things';

const { ProtectStatus_Ing, ProtectStatus_Normal } = ProtectStatus;

export default serve(ServiceProtect, {
  GetUserCurrentProtectInfo({ user }) {
    const car_brand = protections.of(user.id);
    return {
      car_brand_info: { car_brand },
      protect_status: car_brand ? ProtectStatus_Ing : ProtectStatus_Normal,
    };
  },

  ChangeProtectStatus({ user, request: { car_brand } }) {
    if (!car_brand) throw new Refusal('请先扫车牌');
    protections.toggle(user.id, normalCode(car_brand));
  },

  GetIsProtect: ({ user, request }) => ({
    is_open: request.car_brand !== '' && protections.of(user.id) === normalCode(request.car_brand),
  }),

  OneClickAlarm({ user }) {
    console.log(`报警 ${user.phone}`);
  },

  UpdateUserLocation() {},
});
