/*
 * Answers the calls about a person's groups: listing them, asking to join or leave, reading
 * members and setting one's name card. Reads of a single group and requests to join go through
 * `groupOpenTo`, while leaving and renaming go through `ownGroup`, which demands membership. A
 * member's row is joined from two sources, the profile in `people` and the entry in the group's
 * own map.
 */
import { TIMConversationType } from '@/platform/imModule/kinds';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';
import { Refusal } from '../refusal';
import { applyToJoin } from '../replies/groupEntry';
import { serve } from '../serve';
import { conversationSettings } from '../world/conversationSettings';
import { type Group, groupOpenTo, groups, joinRequests } from '../world/groups';
import { pageOf } from '../world/paging';
import { people } from '../world/people';

/**
 * The entry may be missing, so the name card and role fall back to empty texts, while the profile
 * is read either way.
 */
function memberRow(group: Group, id: string) {
  const { nick_name, header_image_id: face_url } = people.find(id).profile;
  const { nameCard = '', role = '' } = group.members.get(id) ?? {};
  return { member_account: id, face_url, nick_name, group_nickname: nameCard, role };
}

function ownGroup(personId: string, groupId: string): Group {
  const group = groups.find(groupId);
  if (!group.members.has(personId)) throw new Refusal('您不在该群中');
  return group;
}

export default serve(ServiceGroupMember, {
  GetJoinGroup: ({ user }) =>
    groups.of(user.id).map(({ id, imId, kind, texts }) => ({
      group_id: id,
      im_group_id: imId,
      group_face_url: texts.face_url,
      group_type: kind,
      group_name: texts.name,
      session_param: conversationSettings.get(user.id, TIMConversationType.GROUP, imId),
    })),

  ApplyJoinGroup: ({ user, request: { group_id, message } }) => ({
    status: applyToJoin(groupOpenTo(user, group_id), user, { note: message }),
  }),

  GetUserPendencyList({ user, request }) {
    // Keeps the requests that carry this person's id, whatever their status.
    const own = joinRequests.all().filter(({ personId }) => personId === user.id);
    // The page is cut by `time`, and the same value goes out as `sort_time`, the name under which
    // the cursor comes in.
    return pageOf(own, ({ time }) => time, request.sort_time).map(
      ({ group, status, time, type }) => ({
        group_id: group.id,
        group_name: group.texts.name,
        group_face_url: group.texts.face_url,
        status,
        sort_time: time,
        type,
      }),
    );
  },

  OutGroup: ({ user, request }) => ownGroup(user.id, request.group_id).remove(user.id),

  GetGroupMember({ user, request }) {
    const group = groupOpenTo(user, request.group_id);
    return [...group.members.keys()].map((id) => memberRow(group, id));
  },

  /** Knows former members, too: what they wrote still stands in the chat. */
  GetJoinedGroupMember: ({ user, request }) =>
    memberRow(groupOpenTo(user, request.group_id), request.user_id),

  GetGroupInfo({ user, request }) {
    const { id, kind, members, ownerId, texts } = groupOpenTo(user, request.group_id);
    // `texts` is spread last, so a key in it would win over those before.
    return { owner_account: ownerId, type: kind, group_id: id, member_num: members.size, ...texts };
  },

  SetUserGroupNameCard({ user, request: { group_id, name } }) {
    const member = ownGroup(user.id, group_id).members.get(user.id);
    // `ownGroup` has already refused non-members; the check satisfies the type of `get`.
    if (member) member.nameCard = name;
  },
});
