import { ServiceParkingSpecification } from '@/service/ServiceParkingSpecification';
import { serve } from '../serve';

export default serve(ServiceParkingSpecification, {
  ParkingSpecificationList: () => [
    { text: '规范停车，获得骑行券一张' },
    { text: '获得骑行周卡一张' },
  ],
  /** No method draws these prizes, so nobody has won one. */
  ParkingSpecificationRecord: () => [],
});
