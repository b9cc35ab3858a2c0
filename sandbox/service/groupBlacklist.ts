/*
 * Adds people to a group's blacklist, takes them off and lists them. Each call first obtains the
 * group through `groupFor` with the 'block' right, so all three share one permission.
 */
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupBlacklist } from '@/service/ServiceGroupBlacklist';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { groupFor } from '../world/groups';
import { pageOf } from '../world/paging';
import { people } from '../world/people';

export default serve(ServiceGroupBlacklist, {
  AddBlackListUser({ user, request: { group_id, member_account: id } }) {
    const group = groupFor(user, group_id, 'block');
    const { GroupMember } = TIMDefines.GroupRole;
    // Membership is tested first because someone outside the group has no role, which would
    // otherwise differ from GroupMember and pass for staff. Outsiders can thus be blocked before
    // they ever join.
    const isStaff = group.members.has(id) && group.roleOf(id) !== GroupMember;
    // Nobody blocks themselves, and only the owner blocks staff.
    if (id === user.id || (isStaff && group.ownerId !== user.id)) {
      throw new Refusal('您没有该操作的权限');
    }
    group.block(people.find(id).id);
    return { add_ok: true };
  },

  // `del_ok` is false when the person was not on the list.
  DeleteBlackListUser: ({ user, request: { group_id, member_account } }) => ({
    del_ok: groupFor(user, group_id, 'block').blacklist.delete(member_account),
  }),

  // Entries are pairs of id and time of blocking; that time orders the pages, and `sort_time` says
  // where to continue.
  GetGroupBlackList({ user, request: { group_id, sort_time } }) {
    const blocked = [...groupFor(user, group_id, 'block').blacklist];
    return pageOf(blocked, ([, time]) => time, sort_time).map(([id, create_time]) => {
      const { nick_name, header_image_id: face_url } = people.find(id).profile;
      return { member_account: id, face_url, nick_name, create_time };
    });
  },
});
