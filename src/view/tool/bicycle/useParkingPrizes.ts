import { useState } from 'react';

import { showAlert } from '@/platform/alert';
import {
  type ParkingPrize,
  ServiceParkingSpecification,
} from '@/service/ServiceParkingSpecification';

/** Answers whether the list has come. The transport tells of a failure. */
const load = <Row>(call: Promise<Row[]>, keep: (rows: Row[]) => void) =>
  call.then(keep).then(
    () => true,
    () => false,
  );

/** The prizes of the shared-bicycle page, which has no control that leads to them. */
export function useParkingPrizes() {
  const [winList, setWinList] = useState<ParkingPrize[]>([]);
  const [winRecordList, setWinRecordList] = useState<unknown[]>([]);
  return {
    winList,
    winRecordList,
    getParkingSpecificationList: () =>
      load(new ServiceParkingSpecification().callParkingSpecificationList(), setWinList),
    getParkingSpecificationRecord: () =>
      load(new ServiceParkingSpecification().callParkingSpecificationRecord(), setWinRecordList),
    win: (index: number) => showAlert('恭喜您中奖', winList[index]?.text),
  };
}
