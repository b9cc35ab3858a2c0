/*
 * Hands out QR codes for users, groups and shops, and turns a scanned label back into the id
 * behind it. `issue` ties a kind and a target to a label, and `targetOf` later looks that label up
 * and insists on the same kind. Scanning a user or shop code merely yields an id, while scanning a
 * group code also applies to join the group.
 */
import { Format, timePattern } from '@/core/dateFormat';
import { GroupJoinStatus, ScanCodeType } from '@/core/enumerations';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceGenQRCode } from '@/service/ServiceGenQRCode';
import { Refusal } from '../refusal';
import { applyToJoin } from '../replies/groupEntry';
import { serve } from '../serve';
import { codes } from '../world/codes';
import { groupOpenTo, groups } from '../world/groups';
import type { Person } from '../world/people';

const { ScanCode_Type_UserCode, ScanCode_Type_GroupChatCode, ScanCode_Type_ShopQRCode } =
  ScanCodeType;
const { FAILURE, WAIT_ADMIN_CONFIRM } = TIMDefines.AddGroupMemberResult;

function issue(kind: number, target: string) {
  const { label, url, until } = codes.issue(kind, target);
  return { id: label, url, dead_line: Format(new Date(until), timePattern) };
}

/**
 * An unknown label leaves `code` undefined, whose kind matches no number, so it gets the same
 * refusal as a code of another kind, such as a group label sent to GetUserIdByCode.
 */
function targetOf(kind: number, label: string): string {
  const code = codes.find(label);
  if (code?.kind !== kind) throw new Refusal('二维码已失效');
  return code.target;
}

const issueForUser = ({ user }: { user: Person }) => issue(ScanCode_Type_UserCode, user.id);

export default serve(ServiceGenQRCode, {
  GetUserQRCode: issueForUser,
  GenUserQRCode: issueForUser,

  GetGroupChatQRCode({ user, request: { group_id } }) {
    const { members, texts } = groupOpenTo(user, group_id);
    // The code of a group that takes no applications lets people in all the same.
    const isClosed = texts.apply_join_option === TIMDefines.AddGroupOption.DisableApply;
    // Both conditions count: while applications are open, someone whom `groupOpenTo` lets through
    // gets the code without being a member.
    if (isClosed && !members.has(user.id)) throw new Refusal('您不在该群中');
    return { ...issue(ScanCode_Type_GroupChatCode, group_id), group_id };
  },

  /** A person has one shop; it goes by its owner's id. */
  GetShopQRCode: ({ user }) => issue(ScanCode_Type_ShopQRCode, user.id),

  GetUserIdByCode: ({ request }) => ({
    user_id: targetOf(ScanCode_Type_UserCode, request.label_id),
  }),

  // A blocked person is refused before any application is made. A failed application is instead a
  // normal reply with the status Refuse.
  GetGroupIdByCode({ user, request }) {
    const group = groups.find(targetOf(ScanCode_Type_GroupChatCode, request.label_id));
    if (group.blacklist.has(user.id)) throw new Refusal('您无法加入该群');
    const answer = applyToJoin(group, user, { hasCode: true });
    if (answer === FAILURE) return { status: GroupJoinStatus.Refuse, group_id: group.id };
    const { NeedAuthorization, Pass } = GroupJoinStatus;
    // Any answer other than FAILURE and WAIT_ADMIN_CONFIRM ends up as Pass.
    const status = answer === WAIT_ADMIN_CONFIRM ? NeedAuthorization : Pass;
    return { status, group_id: group.id };
  },

  GetShopIdByCode: ({ request }) => ({
    shop_id: targetOf(ScanCode_Type_ShopQRCode, request.label_id),
  }),
});
