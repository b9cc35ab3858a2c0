import { TIMError } from '@/platform/imModule/kinds';
import { groups } from '../world/groups';
import { blacklists, relations } from '../world/relations';

/** What the chat server asks of the world before it takes a message. */
export const rules = {
  /** Why one person may not write to another, as a `TIMError`. */
  refusal(from: string, to: string): number | undefined {
    if (blacklists.has(from, to)) return TIMError.peerBlocked;
    if (blacklists.has(to, from)) return TIMError.blockedByPeer;
    return relations.areInTouch(from, to) ? undefined : TIMError.notFriends;
  },

  /** The people in a group, by the group's chat id. */
  members: (imGroupId: string): string[] => [...(groups.byImId(imGroupId)?.members.keys() ?? [])],
};
