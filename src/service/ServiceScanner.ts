import { ResponseText } from '@/core/records';
import { call, serviceClient } from '@/core/serviceClient';

export class RequestScanner {
  code = '';
  /** `ScanSourceType` */
  resource_type = 0;
}

/** Asks what a code stands for: the `code` of a successful reply is a `ScanCodeType`. */
export class ServiceScanner extends serviceClient('serviceScanner', {
  GetScannerType: call(RequestScanner, ResponseText),
}) {}
