import { people } from '../world/people';

/** What the chat server asks of the world before it takes a message. */
export const rules = {
  /**
   * Why one person may not write to another: 20009 they are no friends, 20010 the other side has
   * blocked the writer, 20011 the writer has blocked the other side.
   */
  refusal: (_from: string, to: string): number | undefined => (people.byId(to) ? undefined : 20009),

  /** The people in a group, by the group's chat id. */
  members: (_imGroupId: string): string[] => [],
};
