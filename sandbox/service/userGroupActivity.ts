/*
 * Posts, changes, removes and lists the activities attached to a scanned thing. Picture files are
 * uploaded first, and later requests refer to them by id, which ownPictures checks against the
 * caller. The handlers only translate between request fields and the activities store, which does
 * the checks on facts and authorship.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { ServiceUserGroupActivity } from '@/service/ServiceUserGroupActivity';
import { serve } from '../serve';
import { activities } from '../world/activities';
import { files } from '../world/files';
import { slicePage } from '../world/paging';
import { things } from '../world/things';
import { ownPictures } from '../world/uploads';

export default serve(ServiceUserGroupActivity, {
  UploadImage: ({ files: pictures }) => pictures.map(files.add),

  PutUserGroupActivity({ user, request }) {
    // The thing and the pictures are split off so that they do not end up among the stored facts.
    const { common_object_id, common_object_type, activity_images_ids, ...facts } = request;
    const pictures = ownPictures(user.id, activity_images_ids);
    activities.add(user.id, things.find(common_object_id), facts, pictures);
  },

  UpdateUserGroupActivity: ({
    user,
    request: { group_activity_id, activity_images_ids, ...facts },
  }) =>
    activities.change(user.id, group_activity_id, facts, ownPictures(user.id, activity_images_ids)),

  DeleteUserGroupActivity: ({ user, request }) =>
    activities.remove(user.id, request.group_activity_id),

  // The stored facts are spread first, so the computed fields win over any of the same name.
  GetUserGroupActivity: ({ user, request }) =>
    slicePage(activities.on(things.find(request.common_object_id)), request).map((activity) => ({
      ...activity.facts,
      id: activity.id,
      create_time: getFormatDateStr(activity.time),
      update_time: getFormatDateStr(activity.changeTime),
      is_self: activity.authorId === user.id,
      upload_image_id: activity.pictures,
    })),
});
