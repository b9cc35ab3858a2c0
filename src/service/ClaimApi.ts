/*
 * Describes the server calls for claims as a table from which `dataClient` makes the base class.
 * An entry joins a method name to a function that builds the request body from the arguments, and
 * `giving` adds the shape of the answer.
 */
import { dataClient, link, post, postFile } from '@/core/dataClient';
import { listOf, required } from '@/core/records';
import { ClaimAddressItem } from './records/claimRows';

/**
 * Used as the body of `GetQRCode` unchanged, so renaming a field here changes the request.
 */
export class ClaimCodeRequest {
  id = '';
  /** `ScanCodeType` */
  type = 0;
  title = '';
}

/** The earlier client for claims of any kind. */
export class ClaimApi extends dataClient('serviceClaim', {
  callGetClaimList: post('GetClaimList', (timestamp = 0, claim_type = 0) => ({
    timestamp,
    claim_type,
  })).giving(() => listOf(ClaimAddressItem)),
  callDeleteClaimItem: post('DeleteClaimItem', (id = '') => ({ id })),
  callDeactivateClaimItem: post(
    'DeactivateClaim',
    (request = { id: '', deactivate: false }) => request,
  ),
  callUploadImg: postFile('UploadImg', (id = '') => ({ id })).giving(() => ({
    file_name: required(''),
  })),
  urlForAuthImage: link('AuthImage', 'file_name'),
  callEnsureUploadImg: post('EnsureUploadImg', (id = '', file_id: string[] = []) => ({
    common_update_user_id: id,
    file_id,
  })),
  callGetQRCode: post('GetQRCode', (request = new ClaimCodeRequest()) => request).giving(() => ({
    url: '',
  })),
}) {}
