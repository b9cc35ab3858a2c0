import { call, serviceClient } from '@/core/serviceClient';
import { ClaimRegion } from './ServiceClaimAddress';
import { ResponseGetMarketGoodsList } from './ServiceMarket';

export class RequestGetQRCodeList extends ClaimRegion {
  longitude = 0;
  latitude = 0;
}

/** What is on sale near the user, beside the codes of a claim. */
export class ServiceQRCodeGoods extends serviceClient('serviceQRCodeGoods', {
  GetQRCodeGoodsList: call(RequestGetQRCodeList, ResponseGetMarketGoodsList),
}) {}
