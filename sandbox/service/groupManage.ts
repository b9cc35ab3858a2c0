/*
 * Creates, edits, staffs and dissolves groups. Apart from creation, each handler begins with
 * `groupFor`, which takes the name of the right needed, and then adds the checks specific to its
 * act. Changes go through the group object, and several are announced in the chat by `writeTip` or
 * `writeText`. The order of announcement and change matters where the change removes people or the
 * group itself.
 */
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGroupManage } from '@/service/ServiceGroupManage';
import { rules } from '../chat/rules';
import { Refusal } from '../refusal';
import { invite, writeText, writeTip } from '../replies/groupEntry';
import { serve } from '../serve';
import { groupFor, groups, joinRequests } from '../world/groups';
import { pageOf } from '../world/paging';
import { people } from '../world/people';

const { AddGroupMemberResult, AddGroupOption, AdministratorType, GroupRole, GroupType } =
  TIMDefines;
const kinds: string[] = Object.values(GroupType);
const options: string[] = Object.values(AddGroupOption);

/**
 * Shared by creating and editing. A name of nothing but spaces counts as missing.
 */
function checkTexts({ name, apply_join_option }: { name: string; apply_join_option: string }) {
  if (!name.trim()) throw new Refusal('请输入群名称');
  if (!options.includes(apply_join_option)) throw new Refusal('加群方式错误');
}

export default serve(ServiceGroupManage, {
  CreateGroup({ user, request: { type, member_list, ...texts } }) {
    checkTexts(texts);
    if (!kinds.includes(type)) throw new Refusal('群类型错误');
    // The creator is passed to `groups.create` separately, so their own id and repeated ids are
    // taken out of the list.
    const others = [...new Set(member_list)].filter((id) => id !== user.id);
    // One person who cannot be added stops the whole creation, and the message names all such
    // people. Nothing has been created at this point.
    const strangers = others.filter((id) => rules.refusal(user.id, id) !== undefined);
    if (strangers.length > 0) {
      const names = strangers.map((id) => people.find(id).profile.nick_name);
      throw new Refusal(`${names.join('、')}不是您的好友，无法加入群聊`);
    }
    const { id, imId } = groups.create(type, user.id, texts, others);
    return { group_id: id, im_group_id: imId };
  },

  DestroyGroup({ user, request }) {
    const group = groupFor(user, request.group_id, 'dissolve');
    // The tip is written while the group still exists to receive it.
    writeTip(group, user, '解散了群聊');
    groups.dissolve(group);
    return { destory_group_succ: true };
  },

  AddGroupMember({ user, request: { group_id, member_list } }) {
    // Partial success is returned with a result for each person. `every` is also true for an empty
    // list, so inviting nobody is refused too.
    const answers = invite(groupFor(user, group_id, 'invite'), user, [...new Set(member_list)]);
    // The app takes any answer for a success.
    if (answers.every(({ result }) => result === AddGroupMemberResult.FAILURE)) {
      throw new Refusal('所选好友无法加入该群');
    }
    return answers;
  },

  GetGroupPendencyList({ user, request }) {
    const group = groupFor(user, request.group_id, 'review');
    const { Active } = TIMDefines.JoinGroupType;
    // Keeps this group's requests of the Active type, whatever their status, so settled ones stay
    // listed.
    const wishes = joinRequests.all().filter((row) => row.group === group && row.type === Active);
    return pageOf(wishes, ({ time }) => time, request.sort_time).map(
      ({ personId, status, time, type }) => {
        const { nick_name, header_image_id: face_url } = people.find(personId).profile;
        return { member_account: personId, face_url, nick_name, sort_time: time, status, type };
      },
    );
  },

  DeleteGroupMember({ user, request: { group_id, member_to_del_account: ids } }) {
    const group = groupFor(user, group_id, 'remove');
    const isOwner = group.ownerId === user.id;
    // All ids are checked before anyone is removed, so one unsuitable id refuses the whole batch.
    // An administrator can remove plain members only; the owner can also remove administrators,
    // but not themselves.
    for (const id of ids) {
      const role = group.roleOf(id);
      if (!role) throw new Refusal('该用户不是群成员');
      if (id === user.id || (!isOwner && role !== GroupRole.GroupMember)) {
        throw new Refusal('您没有该操作的权限');
      }
    }
    const names = ids.map((id) => people.find(id).profile.nick_name);
    writeTip(group, user, `将${names.join('、')}移出了群聊`);
    for (const id of ids) group.remove(id);
    return { delete_group_member_succ: true };
  },

  UpdateGroupInfo({ user, request: { group_id, ...texts } }) {
    const group = groupFor(user, group_id, 'edit');
    checkTexts(texts);
    // The old values are taken before `edit`, since the comparisons below need them. Saving
    // unchanged texts therefore announces nothing, and neither does clearing the notice.
    const { name, notification } = group.texts;
    group.edit(texts);
    if (texts.name !== name) writeTip(group, user, `将群名称修改为“${texts.name}”`);
    if (texts.notification && texts.notification !== notification) {
      writeText(group, user, `群公告\n${texts.notification}`);
    }
    return { update_group_info_succ: true };
  },

  ChangeGroupOwner({ user, request: { group_id, new_owner_account: id } }) {
    const group = groupFor(user, group_id, 'transfer');
    if (id === user.id) throw new Refusal('您已经是群主');
    group.setRole(id, GroupRole.GroupOwner);
    // The tip is written in the name of the new owner, not of the caller.
    writeTip(group, people.find(id), '已成为新群主');
    return { change_group_owner_succ: true };
  },

  SetOrCancelGroupAdmin({ user, request: { group_id, user_id, set_or_cancel } }) {
    const group = groupFor(user, group_id, 'appoint');
    if (group.kind === GroupType.PRIVATE) throw new Refusal('该群不能设置管理员');
    if (user_id === group.ownerId) throw new Refusal('群主不能设为管理员');
    // Any value other than `setting` makes the person a plain member.
    const isAppointed = set_or_cancel === AdministratorType.setting;
    group.setRole(user_id, isAppointed ? GroupRole.GroupAdmin : GroupRole.GroupMember);
    return { succ: true };
  },
});
