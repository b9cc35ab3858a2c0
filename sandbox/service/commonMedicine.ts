/*
 * Looks medicines up by code or id, stores contributed ones, and lists the medicines that a user
 * has scanned. The history joins two sources: scans gives the thing and the time, and medicines.of
 * gives the details for that thing.
 */
import { Format, timePattern } from '@/core/dateFormat';
import { ServiceCommonMedicine } from '@/service/ServiceCommonMedicine';
import { serve } from '../serve';
import { checkContribution, picturesOf, whatIsGiven } from '../world/contributions';
import { library } from '../world/library';
import { pageFrom } from '../world/paging';
import { scans } from '../world/scans';
import { things } from '../world/things';
import { keepPictures } from '../world/uploads';

const { medicines } = library;

export default serve(ServiceCommonMedicine, {
  GetCommonMedicineInfoByCode: ({ request }) => medicines.answer(things.byCode(request.code)),
  GetCommonMedicineInfoById: ({ request }) => medicines.answer(things.byId(request.id)),
  MedicineImageUpload: keepPictures,

  UpsertMedicineInfo({ request }) {
    // code_type is taken out only to keep it from the stored fields; nothing below uses it.
    const { code, code_type, medicine_name, cover_image, element, ...same } = request;
    checkContribution(medicine_name, '请输入药品名称', same.price);
    const { ids, cover } = picturesOf(request);
    medicines.put(code, {
      ...same,
      ...whatIsGiven({ element }),
      goods_name: medicine_name,
      image_ids: ids,
      image_id: cover,
    });
  },

  GetMedicineHistory({ user, request: { skip_number, limit } }) {
    // Scans of other kinds and of things without a title are dropped before paging, so skip_number
    // and limit count only rows that can be shown.
    const scanned = scans
      .of(user.id)
      .filter(({ thing }) => thing.kind === medicines.kind && thing.title);
    return pageFrom(scanned, skip_number, limit).map(({ thing, time }) => {
      const { goods_name, usage, taboo, notice, category_name } = medicines.of(thing);
      const scan_time = Format(new Date(time), timePattern);
      return {
        medicine_name: goods_name,
        usage,
        taboo,
        notice,
        keyword: category_name,
        scan_time,
      };
    });
  },
});
