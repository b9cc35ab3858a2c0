/*
 * Fetches the user's certification record of one type and compares it with what was sent, provided
 * its status is under way or passed.
 */
import { Certified_Status } from '@/core/enumerations';
import { ServiceUserCertifiedInfo } from '@/service/ServiceUserCertifiedInfo';
import { isAdded } from '../list/everyPage';

const { Certified_Status_Certificating, Certified_Status_Passed } = Certified_Status;
const underWay: number[] = [Certified_Status_Certificating, Certified_Status_Passed];

/** For `ifLost`: whether an application of a `CertifiedInfoType` that says this has arrived. */
export async function hasApplied(certified_info_type: number, sent: object) {
  const service = new ServiceUserCertifiedInfo();
  const { success, data } = await service.callGetCertifiedInfo({ certified_info_type });
  // A failed call proves nothing either way, so the answer is undefined rather than false.
  if (!success) return undefined;
  return underWay.includes(data.status) ? isAdded([data], sent) : false;
}
