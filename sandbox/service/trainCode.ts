/*
 * Looks up and stores the train, compartment and seat that belong to a code.
 */
import { ServiceTrainCode } from '@/service/ServiceTrainCode';
import { serve } from '../serve';
import { checkContribution } from '../world/contributions';
import { library } from '../world/library';
import { things } from '../world/things';

export default serve(ServiceTrainCode, {
  GetTrainCodeInfoByCode: ({ request }) => library.trains.answer(things.byCode(request.code)),

  UpsertTrainCode({ request }) {
    // Runs before the write, so a train number that the check refuses leaves the stored entry
    // untouched.
    checkContribution(request.train_number, '请输入车次信息');
    library.trains.put(request.code, {
      trainNumber: request.train_number,
      compartmentNumber: request.compartment_number,
      seatNumber: request.seat_number,
    });
  },
});
