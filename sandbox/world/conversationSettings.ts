import { ResponseSessionParam } from '@/service/ServiceFriends';

const settings = new Map<string, Map<string, ResponseSessionParam>>();

/** Which conversations each person has pinned and muted, those that exist only in lists included. */
export const conversationSettings = {
  set(personId: string, type: number, peer: string, setting: ResponseSessionParam): void {
    const own = settings.get(personId) ?? new Map<string, ResponseSessionParam>();
    settings.set(personId, own.set(`${type} ${peer}`, setting));
  },

  get: (personId: string, type: number, peer = ''): ResponseSessionParam =>
    settings.get(personId)?.get(`${type} ${peer}`) ?? new ResponseSessionParam(),
};
