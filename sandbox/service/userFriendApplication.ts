/*
 * Lists the friend applications a person has received, page by page, and marks them as read.
 * Listing leaves the marks as they are; a separate call sets them.
 */
import { ServiceUserFriendApplication } from '@/service/ServiceUserFriendApplication';
import { serve } from '../serve';
import { pageOf } from '../world/paging';
import { people } from '../world/people';
import { applications } from '../world/relations';

export default serve(ServiceUserFriendApplication, {
  GetUserFriendApplication: ({ user, request }) =>
    pageOf(applications.to(user.id), ({ time }) => time, request.sort_time).map(
      ({ from, message, status, time, isRead }) => {
        const { nick_name, header_image_id: face_url } = people.find(from).profile;
        return {
          friend_id: from,
          message,
          status,
          face_url,
          nick_name,
          create_time: time,
          is_read: isRead,
        };
      },
    ),

  ReadFriendApplication({ user }) {
    // The mark is set on the very objects applications.to answers, so it lasts only if those are
    // the stored ones.
    for (const application of applications.to(user.id)) application.isRead = true;
  },
});
