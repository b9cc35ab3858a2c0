import { hour } from '@/core/durations';
import { SystemMessageType } from '@/core/pushMessages';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { accounts, transfer } from './ledger';
import { messageBox } from './messageBox';
import { type Person, people } from './people';

/** So long after signing up a person may name who has recommended the app. */
const bindingTime = 72 * hour;
/** In points, for each of the two. */
const reward = 50;

const referrers = new Map<Person, Person>();

const descendsFrom = (person: Person | undefined, other: Person): boolean =>
  !!person && (person === other || descendsFrom(referrers.get(person), other));

/** Who has brought whom. */
export const referrals = {
  referrerOf: (person: Person) => referrers.get(person),

  /** The newest first. */
  broughtBy: (referrer: Person) =>
    [...referrers].flatMap(([person, by]) => (by === referrer ? [person] : [])).reverse(),

  isOpenFor: (person: Person) =>
    !referrers.has(person) && Date.now() - person.registeredAt < bindingTime,

  bind(person: Person, referrer: Person | undefined): void {
    if (!referrals.isOpenFor(person)) throw new Refusal('超过绑定时间或已经绑定');
    if (!referrer) throw new Refusal('推荐人不存在');
    if (referrer === person) throw new Refusal('不能填写自己的手机号');
    if (descendsFrom(referrer, person)) throw new Refusal('不能绑定自己推荐的用户');
    referrers.set(person, referrer);
    for (const { id } of [person, referrer]) {
      transfer(accounts.pointsPool, accounts.points(id), reward, { title: '推荐奖励' });
    }
    messageBox.send(referrer.id, {
      title: '推荐成功',
      text: `${person.profile.nick_name || '一位新用户'}通过您的推荐加入了Lumo，您获得${reward}积分`,
      data: {
        type: SystemMessageType.MessageTypeSystem_ShareUserRegisterSuccess,
        user_id: person.id,
      },
    });
  },

  /** A new account brings the code of the link that led to it. An unknown one hinders nothing. */
  followLink(person: Person, shareCode: string): void {
    const referrer = people.all().find(({ accountId }) => String(accountId) === shareCode);
    if (referrer && referrer !== person) referrals.bind(person, referrer);
  },
};

addControls({
  /** One person has come by another's recommendation. */
  referral: ({ of, by }: { of: string; by: string }) =>
    referrals.bind(people.named(of), people.named(by)),

  /** A person has signed up so many hours ago. */
  registered({ of, hoursAgo }: { of: string; hoursAgo: number }) {
    people.named(of).registeredAt = Date.now() - hoursAgo * hour;
  },
});
