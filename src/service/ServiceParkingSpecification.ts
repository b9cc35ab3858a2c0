import { dataClient, post } from '@/core/dataClient';
import { anyList, listOf } from '@/core/records';

export class ParkingPrize {
  text = '';
}

/** Prizes for parking shared bicycles where they belong. */
export class ServiceParkingSpecification extends dataClient('serviceParkingSpecification', {
  callParkingSpecificationRecord: post('ParkingSpecificationRecord').giving(() => anyList()),
  callParkingSpecificationList: post('ParkingSpecificationList').giving(() => listOf(ParkingPrize)),
}) {}
