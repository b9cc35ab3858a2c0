/*
 * Keeps the list of people whom a user has blocked: adding, removing, paging with profiles, and
 * giving all the ids at once.
 */
import { ServiceUserBlackList } from '@/service/ServiceUserBlackList';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { pageOf } from '../world/paging';
import { people } from '../world/people';
import { blacklists } from '../world/relations';

export default serve(ServiceUserBlackList, {
  AddUserBlackList({ user, request }) {
    const { id } = people.find(request.user_id);
    // Compares the id of the person found, not the raw text of the request.
    if (id === user.id) throw new Refusal('不能将自己加入黑名单');
    blacklists.add(user.id, id);
    return { add_ok: true };
  },

  // Pages first and looks up profiles afterwards, so only the people on the page are fetched.
  GetUserBlackList: ({ user, request }) =>
    pageOf(blacklists.of(user.id), ({ time }) => time, request.sort_time).map(({ id, time }) => {
      const { nick_name, header_image_id: face_url } = people.find(id).profile;
      return { user_id: id, face_url, nick_name, time };
    }),

  DeleteUserBlackList: ({ user, request }) => ({
    del_ok: blacklists.remove(user.id, request.user_id),
  }),

  AllBlackListUserId: ({ user }) =>
    blacklists.of(user.id).map(({ id }) => ({ black_list_user_id: id })),
});
