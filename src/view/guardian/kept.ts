import { ListLength } from '@/core/Util';
import {
  type EmergencyContactProtectData,
  type ResponseRelationData,
  ServiceProtect,
} from '@/service/ServiceProtect';
import { everyPage } from '@/widget/list/everyPage';

/** All whom the user's alarm reaches. */
export const allContacts = () =>
  everyPage<EmergencyContactProtectData>(
    ({ length: skip_count }) => new ServiceProtect().callGetEmergencyContactList({ skip_count }),
    1,
  );

/** All who are linked to the user's guardian. */
export const allRelations = () =>
  everyPage<ResponseRelationData>(({ length: skip_number }) =>
    new ServiceProtect().callGetExistRelationList({ skip_number, page_size: ListLength }),
  );
