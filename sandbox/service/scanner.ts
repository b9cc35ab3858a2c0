/*
 * Replies to a scanned code with the kind that kindOf finds for it.
 */
import { ServiceScanner } from '@/service/ServiceScanner';
import { Answer, serve } from '../serve';
import { kindOf } from '../world/codeKinds';

export default serve(ServiceScanner, {
  GetScannerType: ({ request }) => new Answer('', kindOf(request.code)),
});
