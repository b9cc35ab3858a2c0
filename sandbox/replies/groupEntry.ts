/*
 * Decides how a person gets into a group, by applying or by a member's invitation, and tells those
 * concerned. Membership and canTake are checked first; then the group's options and the requests
 * still open decide between adding at once, asking the invited person and asking the managers. An
 * open request from the other side can let a person in without another question. Tips and notes go
 * to the group's chat, questions to the message box.
 */
import { MessageTypeIM, PushMessageType } from '@/core/pushMessages';
import { serverSender, TIMConversationType, TIMMessageType } from '@/platform/imModule/kinds';
import type { WireElement } from '@/platform/imModule/protocol';
import { SayHelloMessage } from '@/service/im/customMessages';
import { TIMDefines } from '@/service/im/TIMDefines';
import { chats } from '../chat/chats';
import { rules } from '../chat/rules';
import { type Group, joinRequests } from '../world/groups';
import { messageBox } from '../world/messageBox';
import { type Person, people } from '../world/people';

const { AddGroupMemberResult, AddGroupOption, GroupType, JoinGroupType, PendencyType } = TIMDefines;
const { FAILURE, SUCCESS, IS_MEMBER, WAIT, WAIT_ADMIN_CONFIRM } = AddGroupMemberResult;

const write = (group: Group, from: string, element: WireElement) =>
  chats.write({ kind: TIMConversationType.GROUP, peer: group.imId, from, elements: [element] });

/** A grey line in the group's chat that tells what a member has done. */
export function writeTip(group: Group, member: Person, deed: string): void {
  const tips = member.profile.nick_name + deed;
  // The instance supplies the message's other fields, and only its tips are replaced.
  const data = JSON.stringify(Object.assign(new SayHelloMessage(), { tips }));
  write(group, serverSender, { type: TIMMessageType.custom, data, desc: '', ext: '' });
}

export const writeText = (group: Group, member: Person, text: string) =>
  write(group, member.id, { type: TIMMessageType.text, text });

/**
 * Records one request for the applicant, then sends a message to each member who may review, so
 * several managers can get the same question.
 */
function askManagers(group: Group, applicant: Person, note = ''): void {
  joinRequests.add(group, applicant.id, JoinGroupType.Active, note);
  const reason = note && `：${note}`;
  for (const id of group.members.keys()) {
    if (!group.may(id, 'review')) continue;
    messageBox.send(id, {
      title: '入群申请',
      text: `${applicant.profile.nick_name}申请加入“${group.texts.name}”${reason}`,
      type: PushMessageType.MessageType_IM,
      data: { type: MessageTypeIM.MessageTypeIM_ApplyToAddGroup, id: applicant.id },
    });
  }
}

/**
 * The passive request recorded here is what applyToJoin later looks for as proof of an invitation.
 */
function askInvited(group: Group, member: Person, invitedId: string): void {
  joinRequests.add(group, invitedId, JoinGroupType.Passive);
  messageBox.send(invitedId, {
    title: '群组邀请',
    text: `${member.profile.nick_name}邀请您加入“${group.texts.name}”`,
    type: PushMessageType.MessageType_IM,
    data: { type: MessageTypeIM.MessageTypeIM_BeInviteToAddGroup, id: member.id },
  });
}

interface JoinOptions {
  /** Shown to the members once the person is in. */
  note?: string;
  /** The group's own code opens also a group that takes no applications. */
  hasCode?: boolean;
}

/** Somebody wants to join. Answers an `AddGroupMemberResult`. */
export function applyToJoin(group: Group, person: Person, { note, hasCode }: JoinOptions): number {
  // Membership comes first, so somebody already in hears IS_MEMBER whatever canTake would say.
  if (group.members.has(person.id)) return IS_MEMBER;
  if (!group.canTake(person.id)) return FAILURE;
  const { apply_join_option: option } = group.texts;
  const isClosed = option === AddGroupOption.DisableApply;
  const isInvited = joinRequests.open(group, person.id, JoinGroupType.Passive) !== undefined;
  // An invitation opens any group, but the code matters only in a closed one: where permission is
  // needed, a person with the code still waits for the managers.
  if (option === AddGroupOption.FreeAccess || isInvited || (isClosed && hasCode)) {
    group.add(person.id);
    writeTip(group, person, '加入了群聊');
    // The note is written in the person's own name, so it follows the joining and the tip about
    // it.
    if (note) writeText(group, person, note);
    return SUCCESS;
  }
  if (isClosed) return FAILURE;
  askManagers(group, person, note);
  return WAIT_ADMIN_CONFIRM;
}

/**
 * Settles one invitation without writing to the chat, as invite sums up the additions in a single
 * tip.
 */
function inviteOne(group: Group, member: Person, invitedId: string): number {
  if (group.members.has(invitedId)) return IS_MEMBER;
  if (!group.canTake(invitedId)) return FAILURE;
  const hasApplied = joinRequests.open(group, invitedId, JoinGroupType.Active) !== undefined;
  // Here the invitation serves as the approval of an application. This comes before the check of
  // rules, which therefore does not stop an applicant whom a reviewer invites.
  if (hasApplied && group.may(member.id, 'review')) {
    group.add(invitedId);
    return SUCCESS;
  }
  if (rules.refusal(member.id, invitedId) !== undefined) return FAILURE;
  const { kind, ownerId, texts } = group;
  const isRoom = kind === GroupType.CHATROOM;
  // Only a public group that needs permission is guarded. With any other option, or in another
  // kind of group besides a chat room, the invited person is added at once.
  const isGuarded =
    kind === GroupType.PUBLIC && texts.apply_join_option === AddGroupOption.NeedPermission;
  if (!isRoom && !isGuarded) {
    group.add(invitedId);
    return SUCCESS;
  }
  // In a chat room, or when the owner of a guarded group invites, the invited person has the last
  // word. An invitation by any other member of a guarded group goes to the managers like an
  // application, without a note.
  if (isRoom || ownerId === member.id) {
    askInvited(group, member, invitedId);
    return WAIT;
  }
  askManagers(group, people.find(invitedId));
  return WAIT_ADMIN_CONFIRM;
}

/** A member wants others to join. Answers an `AddGroupMemberResult` for each. */
export function invite(group: Group, member: Person, invitedIds: string[]) {
  // The applications are fetched while they are still open. Their status is read from these same
  // objects after the inviting, to tell whose wish has come true.
  const applications = invitedIds.map((id) => joinRequests.open(group, id, JoinGroupType.Active));
  // The answers keep the order of the ids, and people are added one after another, so each check
  // sees the additions made before it.
  const answers = invitedIds.map((id) => ({
    member_account: id,
    result: inviteOne(group, member, id),
  }));
  const added = answers
    .filter(({ result }) => result === SUCCESS)
    .map(({ member_account }) => people.find(member_account).profile.nick_name);
  // One tip names everybody who was added, and there is none when nobody was.
  if (added.length > 0) writeTip(group, member, `邀请${added.join('、')}加入了群聊`);
  for (const wish of applications) {
    const isIn = wish?.status === PendencyType.SuccessPendency;
    // What an applicant wrote when applying appears in the chat now, as it does when an
    // application succeeds at once.
    if (isIn && wish.note) writeText(group, people.find(wish.personId), wish.note);
  }
  return answers;
}
