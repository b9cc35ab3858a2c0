/*
 * Checks group rules by calling the client services against the sandbox, then looking at replies
 * and at the world behind them. Every test starts with six new people and builds its group through
 * `makeGroup` or the service itself. `as` sets who is calling, and the tests rely on that lasting:
 * a later call without `as` is still made by the person named last. Where chat membership matters,
 * it is read separately through `rules.members`.
 */
import { beforeEach, expect, test } from 'vitest';
import type { BaseResponse } from '@/core/records';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGenQRCode } from '@/service/ServiceGenQRCode';
import { ServiceGroupBlacklist } from '@/service/ServiceGroupBlacklist';
import { ServiceGroupManage } from '@/service/ServiceGroupManage';
import { ServiceGroupMember } from '@/service/ServiceGroupMember';
import { rules } from '../chat/rules';
import { as, withSandbox } from '../testing';
import { type Group, groups } from '../world/groups';
import { type Person, people } from '../world/people';
import { relations } from '../world/relations';

const { AddGroupMemberResult, AddGroupOption, GroupRole, GroupType } = TIMDefines;
const manage = new ServiceGroupManage();
const membership = new ServiceGroupMember();
const blacklist = new ServiceGroupBlacklist();

withSandbox();

/**
 * The visitor is the one person `makeGroup` leaves out; `other` is the plain member whom the acts
 * are aimed at.
 */
const roles = ['owner', 'admin', 'secondAdmin', 'member', 'other', 'visitor'] as const;
type Cast = Record<(typeof roles)[number], Person>;
let cast: Cast;
// New people for each test keep friendships and blocks from one test out of the next.
beforeEach(() => {
  cast = Object.fromEntries(roles.map((role) => [role, people.settle({})])) as Cast;
});

function makeGroup(kind: string, texts = {}): Group {
  const { owner, admin, secondAdmin, member, other } = cast;
  const ids = [admin, secondAdmin, member, other].map(({ id }) => id);
  const group = groups.create(kind, owner.id, { name: '周末爬山', ...texts }, ids);
  // Private groups have no administrators, so there both admins stay plain members.
  if (kind === GroupType.PRIVATE) return group;
  for (const { id } of [admin, secondAdmin]) group.setRole(id, GroupRole.GroupAdmin);
  return group;
}

/**
 * Each act receives the group and the cast but not the caller, who is set by `as` around it. The
 * keys must match the first column of the table below, which looks them up by name.
 */
const acts: Record<string, (group: Group, cast: Cast) => Promise<BaseResponse>> = {
  rename: ({ id, texts }) => manage.callUpdateGroupInfo({ ...texts, group_id: id, name: '新名字' }),
  'remove a member': ({ id }, { other }) =>
    manage.callDeleteGroupMember({ group_id: id, member_to_del_account: [other.id] }),
  'remove an administrator': ({ id }, { secondAdmin }) =>
    manage.callDeleteGroupMember({ group_id: id, member_to_del_account: [secondAdmin.id] }),
  'block a member': ({ id }, { other }) =>
    blacklist.callAddBlackListUser({ group_id: id, member_account: other.id }),
  'block an administrator': ({ id }, { secondAdmin }) =>
    blacklist.callAddBlackListUser({ group_id: id, member_account: secondAdmin.id }),
  'read the requests': ({ id }) => manage.callGetGroupPendencyList({ group_id: id }),
  appoint: ({ id }, { other }) =>
    manage.callSetOrCancelGroupAdmin({ group_id: id, user_id: other.id }),
  'hand over': ({ id }, { other }) =>
    manage.callChangeGroupOwner({ group_id: id, new_owner_account: other.id }),
  dissolve: ({ id }) => manage.callDestroyGroup({ group_id: id }),
};

// The second column lists the roles allowed, in the order in which the loop tries them, because
// the result is compared as one joined string.
test.each([
  ['rename', 'owner admin'],
  ['remove a member', 'owner admin'],
  ['remove an administrator', 'owner'],
  ['block a member', 'owner admin'],
  ['block an administrator', 'owner'],
  ['read the requests', 'owner admin'],
  ['appoint', 'owner'],
  ['hand over', 'owner'],
  ['dissolve', 'owner'],
])('%s: only %s', async (act, allowed) => {
  const able: string[] = [];
  for (const role of ['owner', 'admin', 'member', 'visitor'] as const) {
    // A successful act may change or dissolve the group, so each role gets a new one.
    const group = makeGroup(GroupType.PUBLIC);
    // The state is kept as text because a live reference would change along with the group. A
    // refused act must leave this text exactly as it was.
    const before = JSON.stringify([group.texts, [...group.members], group.blacklist.size]);
    const reply = await as(cast[role], () => acts[act]?.(group, cast));
    if (reply?.success) able.push(role);
    else
      expect(JSON.stringify([group.texts, [...group.members], group.blacklist.size])).toBe(before);
  }
  expect(able.join(' ')).toBe(allowed);
});

test('a group takes people in by its own rule, and nobody whom it has blocked', async () => {
  const { owner, visitor } = cast;
  const { FAILURE, SUCCESS, IS_MEMBER, WAIT_ADMIN_CONFIRM } = AddGroupMemberResult;
  // Builds a group with the given joining rule and lets the visitor apply once. `apply` is
  // returned too, so that the same person can try again later.
  const join = async (apply_join_option: string, kind: string = GroupType.PUBLIC) => {
    const group = makeGroup(kind, { apply_join_option });
    const apply = () => membership.callApplyJoinGroup({ group_id: group.id });
    return { group, apply, status: (await as(visitor, apply)).data.status };
  };
  expect((await join(AddGroupOption.DisableApply)).status).toBe(FAILURE);

  const open = await join(AddGroupOption.FreeAccess);
  expect(open.status).toBe(SUCCESS);
  expect(rules.members(open.group.imId)).toContain(visitor.id);
  // This call has no `as` and still comes from the visitor. Applying twice is answered with
  // IS_MEMBER, not with a second SUCCESS.
  expect((await open.apply()).data.status).toBe(IS_MEMBER);
  // Blocking also removes the member, in the chat as well, and it outweighs free access on the
  // next attempt.
  open.group.block(visitor.id);
  expect((await open.apply()).data.status).toBe(FAILURE);
  expect(rules.members(open.group.imId)).not.toContain(visitor.id);

  const guarded = await join(AddGroupOption.NeedPermission);
  expect(guarded.status).toBe(WAIT_ADMIN_CONFIRM);
  const requests = () => manage.callGetGroupPendencyList({ group_id: guarded.group.id });
  // The waiting request shows status 1, and once the owner adds the visitor it shows 2.
  expect((await as(owner, requests)).data).toMatchObject([
    { member_account: visitor.id, status: 1 },
  ]);
  // The owner is still the caller. This test never befriends the two, so the visitor's own request
  // is what lets the owner add them.
  const { data } = await manage.callAddGroupMember({
    group_id: guarded.group.id,
    member_list: [visitor.id],
  });
  expect(data).toEqual([{ member_account: visitor.id, result: SUCCESS }]);
  expect((await requests()).data).toMatchObject([{ status: 2 }]);
});

test('only friends are drawn into a group, and a code opens a private one', async () => {
  const { owner, member, visitor } = cast;
  // `member_list` names the member alone; the creator joins without being listed.
  const create = () =>
    manage.callCreateGroup({
      type: GroupType.PRIVATE,
      name: '一家人',
      apply_join_option: AddGroupOption.DisableApply,
      member_list: [member.id],
    });
  // Owner and member are not yet friends, so the whole creation is refused; after `befriend` the
  // same request succeeds.
  expect((await as(owner, create)).success).toBe(false);
  relations.befriend(owner.id, member.id);
  const { group_id, im_group_id } = (await create()).data;
  expect(rules.members(im_group_id)).toEqual([owner.id, member.id]);

  const codes = new ServiceGenQRCode();
  const { url } = (await codes.callGetGroupChatQRCode({ group_id })).data;
  // The group takes no applications, so a non-member cannot fetch its code, though they can use
  // one that a member hands over.
  expect((await as(visitor, () => codes.callGetGroupChatQRCode({ group_id }))).success).toBe(false);
  // The label is the last segment of the code's URL.
  const label_id = url.slice(url.lastIndexOf('/') + 1);
  // The visitor is the caller here. Status 2 is the answer for being let in, which the membership
  // check below confirms.
  expect((await codes.callGetGroupIdByCode({ label_id })).data).toEqual({ status: 2, group_id });
  expect(rules.members(im_group_id)).toContain(visitor.id);
  // A group label is of the wrong kind for the user lookup and is refused.
  expect((await codes.callGetUserIdByCode({ label_id })).success).toBe(false);
});

test('the id of a private group tells a stranger nothing, until a member brings them in', async () => {
  const { member, visitor } = cast;
  // Even free access does not open a private group to someone who merely knows its id.
  const apply_join_option = AddGroupOption.FreeAccess;
  const request = { group_id: makeGroup(GroupType.PRIVATE, { apply_join_option }).id };
  // Sends four different requests as the visitor and keeps only whether each succeeded, so the
  // same list can be compared before and after joining.
  const tries = () =>
    as(visitor, async () => {
      const replies = await Promise.all([
        membership.callGetGroupInfo(request),
        membership.callGetGroupMember(request),
        membership.callApplyJoinGroup(request),
        new ServiceGenQRCode().callGetGroupChatQRCode(request),
      ]);
      return replies.map(({ success }) => success);
    });
  expect(await tries()).toEqual([false, false, false, false]);

  // Friendship with the inviting member is set up first, because here the visitor has made no
  // request to join.
  relations.befriend(member.id, visitor.id);
  await as(member, () => manage.callAddGroupMember({ ...request, member_list: [visitor.id] }));
  expect(await tries()).toEqual([true, true, true, true]);
});

test('a group outlives its owner and ends with its last member', async () => {
  const { owner, admin, secondAdmin, member, other } = cast;
  const group = makeGroup(GroupType.PUBLIC);
  const leave = () => membership.callOutGroup({ group_id: group.id });
  await as(owner, leave);
  // Ownership passes to the first administrator instead of ending the group.
  expect(group.ownerId).toBe(admin.id);
  for (const person of [admin, secondAdmin, member, other]) {
    expect((await as(person, leave)).success).toBe(true);
  }
  // The caller is still `other`, the last to leave; a second attempt fails because the group is
  // gone.
  expect((await leave()).success).toBe(false);
  expect(groups.byImId(group.imId)).toBeUndefined();
});
