/*
 * Keeps chat groups, their members and the requests to join them in memory. Callers get a group
 * through `groupFor` or `groupOpenTo`, which refuse people without the right or the access, and
 * then change it by its methods, which check no rights themselves. Changes of membership also
 * settle the open requests they answer, and changes to a group are reported through
 * `contactsChanged`. A group lives as long as it has an owner to pass it on to, and is dissolved
 * when its last member is removed.
 */
import { randomBytes } from 'node:crypto';
import { TIMDefines } from '@/service/im/TIMDefines';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { nextTime } from './paging';
import { type Person, people } from './people';
import { contactsChanged } from './relations';

const { GroupType, GroupRole, AddGroupOption, PendencyType } = TIMDefines;
const { GroupOwner, GroupAdmin, GroupMember } = GroupRole;

/**
 * Includes the owner. With 499 members `canTake` still admits one more, with 500 nobody; `add`
 * leaves that question to its callers.
 */
const largestGroup = 500;

const everybody: string[] = [GroupOwner, GroupAdmin, GroupMember];
const managers: string[] = [GroupOwner, GroupAdmin];
const owner: string[] = [GroupOwner];

/** Which roles may do what. People outside may do none of it. */
const rights = {
  invite: everybody,
  edit: managers,
  remove: managers,
  block: managers,
  review: managers,
  appoint: owner,
  transfer: owner,
  dissolve: owner,
};

type GroupRight = keyof typeof rights;

interface Member {
  /** `GroupRole` */
  role: string;
  nameCard: string;
}

/** What members may rewrite. */
class GroupTexts {
  name = '';
  introduction = '';
  notification = '';
  face_url = '';
  /** `AddGroupOption` */
  apply_join_option: string = AddGroupOption.DisableApply;
}

/** Somebody who wants to join, or whom the group wants. */
interface JoinRequest {
  readonly group: Group;
  readonly personId: string;
  /** `JoinGroupType` */
  readonly type: number;
  /** Shown to the members once the person is in. */
  readonly note: string;
  readonly time: number;
  /** `PendencyType` */
  status: number;
}

export class Group {
  readonly id = `g${randomBytes(8).toString('hex')}`;
  /** The chat server knows the group by a name of its own. */
  readonly imId = `im${randomBytes(8).toString('hex')}`;
  /**
   * A map keeps the order of joining, by which `remove` finds the oldest member. Changing a role
   * leaves a person's place as it is.
   */
  readonly members = new Map<string, Member>();
  /** Who is kept out, and since when. */
  readonly blacklist = new Map<string, number>();

  constructor(
    /** `GroupType` */
    readonly kind: string,
    readonly texts: GroupTexts,
    ownerId: string,
  ) {
    this.members.set(ownerId, { role: GroupOwner, nameCard: '' });
  }

  /**
   * Looked up from the roles each time, so there is no second record to keep in step; empty if
   * nobody holds the role.
   */
  get ownerId(): string {
    return [...this.members].find(([, { role }]) => role === GroupOwner)?.[0] ?? '';
  }

  /**
   * An outsider's role is the empty string, which is in none of the lists of `rights`.
   */
  roleOf = (personId: string) => this.members.get(personId)?.role ?? '';

  may(personId: string, right: GroupRight): boolean {
    // In a chat room the administrators run everything but its end.
    const isRoom = this.kind === GroupType.CHATROOM;
    // Only `appoint` is widened for chat rooms; `transfer` and `dissolve` stay with the owner.
    const roles = right === 'appoint' && isRoom ? managers : rights[right];
    return roles.includes(this.roleOf(personId));
  }

  check(personId: string, right: GroupRight): void {
    if (!this.may(personId, right)) throw new Refusal('您没有该操作的权限');
  }

  canTake = (personId: string) => this.members.size < largestGroup && !this.blacklist.has(personId);

  add(personId: string, role: string = GroupMember): void {
    // Somebody who is already in keeps their role and name card, whatever `role` says.
    if (!this.members.has(personId)) this.members.set(personId, { role, nameCard: '' });
    // Closes the person's applications and invitations alike, since being in the group answers
    // both.
    settleRequests(PendencyType.SuccessPendency, this, personId);
    contactsChanged(this.members.keys());
  }

  /** An owner who goes leaves the group to an administrator or to the oldest member. */
  remove(personId: string): void {
    const { role } = this.members.get(personId) ?? {};
    // Comes before the deletion, so that the keys still include the person who leaves.
    contactsChanged(this.members.keys());
    this.members.delete(personId);
    if (role !== GroupOwner) return;
    const left = [...this.members.values()];
    // If the owner leaves behind a member B and a later administrator C, C inherits; without an
    // administrator B does. Of several administrators the one who joined first is taken.
    const heir = left.find((member) => member.role === GroupAdmin) ?? left[0];
    if (heir) heir.role = GroupOwner;
    else groups.dissolve(this);
  }

  setRole(personId: string, role: string): void {
    const member = this.members.get(personId);
    if (!member) throw new Refusal('该用户不是群成员');
    const former = this.members.get(this.ownerId);
    // Keeps the group to one owner: the former one becomes an ordinary member. The new role is set
    // after this, so naming the present owner again changes nothing.
    if (role === GroupOwner && former) former.role = GroupMember;
    member.role = role;
    contactsChanged(this.members.keys());
  }

  edit(texts: GroupTexts): void {
    Object.assign(this.texts, texts);
    contactsChanged(this.members.keys());
  }

  block(personId: string): void {
    this.blacklist.set(personId, nextTime());
    // Precedes the removal, which may dissolve the group: a request already marked as failed is
    // then not marked as disabled. People who are not members can be blocked too.
    settleRequests(PendencyType.FailPendency, this, personId);
    if (this.members.has(personId)) this.remove(personId);
  }
}

const known = new Map<string, Group>();
/**
 * Settled requests stay here as a history; only an open one is ever taken out, when a newer one
 * replaces it.
 */
const requests: JoinRequest[] = [];

/**
 * Without a person it settles the requests of the whole group. Those that already have an outcome
 * keep it.
 */
function settleRequests(status: number, group: Group, personId?: string): void {
  for (const request of requests) {
    const isMeant = personId === undefined || request.personId === personId;
    if (request.group === group && isMeant && request.status === PendencyType.ValidPendency) {
      request.status = status;
    }
  }
}

export const groups = {
  create(kind: string, ownerId: string, texts: Partial<GroupTexts>, memberIds: string[] = []) {
    const group = new Group(kind, Object.assign(new GroupTexts(), texts), ownerId);
    known.set(group.id, group);
    // Written directly rather than by `add`: a new group has no requests to settle, and one report
    // at the end serves for all. The list must leave out the owner, whose role it would overwrite.
    for (const id of memberIds) group.members.set(id, { role: GroupMember, nameCard: '' });
    contactsChanged(group.members.keys());
    return group;
  },

  find(id: string): Group {
    const group = known.get(id);
    if (!group) throw new Refusal('该群不存在或已解散');
    return group;
  },

  all: () => [...known.values()],
  byImId: (imId: string) => groups.all().find((group) => group.imId === imId),
  of: (personId: string) => groups.all().filter(({ members }) => members.has(personId)),

  dissolve(group: Group): void {
    // Only the registry forgets the group. Its member list stays, so that those still in it can be
    // reported below.
    known.delete(group.id);
    settleRequests(PendencyType.DisabledPendency, group);
    contactsChanged(group.members.keys());
  },
};

/** The group, for a member who has this right in it. */
export function groupFor(user: Person, groupId: string, right: GroupRight): Group {
  const group = groups.find(groupId);
  group.check(user.id, right);
  return group;
}

/** A private group concerns only its members: others come in by a member or by its code. */
export function groupOpenTo(user: Person, groupId: string): Group {
  const group = groups.find(groupId);
  const isPrivate = group.kind === GroupType.PRIVATE;
  if (isPrivate && !group.members.has(user.id)) throw new Refusal('您不在该群中');
  return group;
}

export const joinRequests = {
  // A copy of the list, but of the same request objects.
  all: () => [...requests],

  open: (group: Group, personId: string, type: number) =>
    requests.find(
      (request) =>
        request.group === group &&
        request.personId === personId &&
        request.type === type &&
        request.status === PendencyType.ValidPendency,
    ),

  add(group: Group, personId: string, type: number, note = ''): void {
    const open = joinRequests.open(group, personId, type);
    // Leaves one open request at most for a group, person and type. Asking again moves it to the
    // end with a new time and note.
    if (open) requests.splice(requests.indexOf(open), 1);
    const status = PendencyType.ValidPendency;
    requests.push({ group, personId, type, note, time: nextTime(), status });
  },
};

interface GroupOrder extends Partial<GroupTexts> {
  kind?: string;
  owner: string;
  admins?: string[];
  members?: string[];
  blocked?: string[];
  /** Who has asked to join, and who has been asked to. */
  applicants?: string[];
  invited?: string[];
}

addControls({
  /** A group of any kind with people in their roles, each named by id or phone number. */
  group({ applicants = [], invited = [], ...order }: GroupOrder) {
    const { kind, owner, admins = [], members = [], blocked = [], ...texts } = order;
    const idOf = (person: string) => people.named(person).id;
    // Administrators enter as ordinary members, since `setRole` refuses anybody who is not in the
    // group yet.
    const group = groups.create(
      kind ?? GroupType.PRIVATE,
      idOf(owner),
      { name: '群聊', ...texts },
      [...admins, ...members].map(idOf),
    );
    for (const admin of admins) group.setRole(idOf(admin), GroupAdmin);
    // Comes before the requests are added, because blocking would fail any that the same person
    // had open.
    for (const person of blocked) group.block(idOf(person));
    const { Active, Passive } = TIMDefines.JoinGroupType;
    for (const person of applicants) joinRequests.add(group, idOf(person), Active);
    for (const person of invited) joinRequests.add(group, idOf(person), Passive);
    return { id: group.id, imId: group.imId };
  },
});
