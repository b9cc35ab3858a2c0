/*
 * Reads and stores what is known of shared bicycles: reading resolves the code through things
 * first, writing uses it as given.
 */
import { ServiceShareBicycle } from '@/service/ServiceShareBicycle';
import { serve } from '../serve';
import { library } from '../world/library';
import { things } from '../world/things';

export default serve(ServiceShareBicycle, {
  GetShardBicycleInfoByCode: ({ request }) => library.bicycles.answer(things.byCode(request.code)),
  UpsertCustomShareBicycleData: ({ request: { code, brand } }) =>
    void library.bicycles.put(code, { brand }),
});
