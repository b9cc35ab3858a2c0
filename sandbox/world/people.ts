import { randomBytes, randomInt, randomUUID } from 'node:crypto';
import { md5 } from '@/core/cipher';
import { AddModel, Certified_Status } from '@/core/enumerations';
import { Bill_Type, PayErrorCode, PayWay } from '@/core/money';
import { ResultCode } from '@/core/records';
import { ResponsePersonalInfoData } from '@/service/ServicePersonalInfo';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { accounts, transfer } from './ledger';

/** One account. Everything else in the world hangs on its `id`. */
export class Person {
  readonly id = `u${randomBytes(8).toString('hex')}`;
  readonly accountId = randomInt(100_000, 1_000_000);
  profile = new ResponsePersonalInfoData();
  /** A new account has no profile until its owner has saved one. */
  hasProfile = false;
  registeredAt = Date.now();
  weChatId = '';
  /**
   * MD5 of the pay password followed by the time it was set, and that time as it came.
   * Until one is set, the empty password stands in for it.
   */
  payPassword = { digest: md5(''), time: '' };
  /** Payments from the balance need no password until they add up to the limit, in fen. */
  passwordFree = { isOn: false, limit: 0, used: 0 };

  constructor(
    public phone: string,
    /** MD5 of the login password. */
    public passwordDigest: string,
  ) {
    this.profile.user_id = this.id;
    this.profile.account_id = this.accountId;
  }

  /** Whether others may find the person in this way. Who has chosen none is open to all. */
  allows(way: AddModel): boolean {
    const { add_model: ways } = this.profile;
    return ways.length === 0 || ways.includes(way);
  }

  /** Numbers must be known whole, a part of the name will do. */
  isFoundBy(text: string): boolean {
    if (text === this.phone) return this.allows(AddModel.AddModal_Phone);
    if (text === String(this.accountId)) return this.allows(AddModel.AddModal_AccountId);
    const { add_model: ways, nick_name } = this.profile;
    return !ways.includes(AddModel.AddModel_Close) && nick_name.includes(text);
  }

  /** A login password travels as the digest of its digest and the time beside it. */
  provesPassword(proof: string, time: string): boolean {
    return time !== '' && proof === md5(this.passwordDigest + time);
  }

  /** `Certified_Status` of the real name. */
  get certifiedStatus(): number {
    return this.profile.certificate_status;
  }

  set certifiedStatus(status: number) {
    this.profile.certificate_status = status;
  }

  get isCertified(): boolean {
    return this.certifiedStatus === Certified_Status.Certified_Status_Passed;
  }

  get hasPayPassword(): boolean {
    return this.payPassword.time !== '';
  }

  /** A pay password is proved by the digest of its stored digest and the time beside it. */
  provesPayPassword(proof: string, time: string): boolean {
    return time !== '' && proof === md5(this.payPassword.digest + time);
  }

  /** Stands before whatever moves money. The empty password is good only for setting the first. */
  checkPayPassword(proof: string, time: string): void {
    if (!this.hasPayPassword) {
      throw new Refusal('您还未设置支付密码', PayErrorCode.ERROR_Pay_Password_Not_Set);
    }
    if (!this.provesPayPassword(proof, time)) {
      throw new Refusal('支付密码错误', PayErrorCode.ERROR_Pay_Password_Not_Match);
    }
  }
}

const everyone = new Map<string, Person>();
const sessions = new Map<string, Person>();

export const people = {
  add(phone: string, passwordDigest: string): Person {
    if (people.byPhone(phone)) throw new Refusal('该手机号已注册');
    const person = new Person(phone, passwordDigest);
    everyone.set(person.id, person);
    return person;
  },
  /** Stands before a change to this number. The app tells its refusal from others by the code. */
  checkFree(phone: string): void {
    if (people.byPhone(phone))
      throw new Refusal('该手机号已注册', ResultCode.Error_Register_Phone_Find);
  },
  byId: (id: string) => everyone.get(id),
  byPhone: (phone: string) => people.all().find((person) => person.phone === phone),
  all: () => [...everyone.values()],

  /** The person of that id, or a refusal that the asking user gets to read. */
  find(id: string): Person {
    const person = everyone.get(id);
    if (!person) throw new Refusal('用户不存在');
    return person;
  },

  /** For tests and seeds, which may name a person by id or by phone number. */
  named: (name: string) => people.byPhone(name) ?? people.find(name),

  /** Somebody who has long registered and filled in a profile. */
  settle({ phone = freePhone(), password = '123456', nickname, ...rest }: Settler): Person {
    const { balance, funds, points, payPassword, passwordFree, certified, ...profile } = rest;
    const person = people.add(phone, md5(password));
    const nick_name = nickname ?? `用户${phone.slice(-4)}`;
    Object.assign(person.profile, { phone, nick_name }, profile);
    person.hasProfile = true;
    endow(person, { balance, funds, points, payPassword, passwordFree, certified });
    return person;
  },
};

interface Means {
  /** In fen. */
  balance?: number;
  /** A merchant's, in fen. */
  funds?: number;
  points?: number;
  /** Six digits. */
  payPassword?: string;
  /** The password-free limit, in fen. */
  passwordFree?: number;
  certified?: boolean;
}

function endow(person: Person, { balance = 0, funds = 0, points = 0, ...means }: Means): void {
  const { id } = person;
  const outside = accounts.channel(PayWay.PayWay_AliPay, id);
  const recharge = { title: '账户充值', type: Bill_Type.Bill_Type_Recharge };
  transfer(outside, accounts.balance(id), balance, recharge);
  transfer(accounts.platform, accounts.funds(id), funds, { title: '货款结算' });
  transfer(accounts.pointsPool, accounts.points(id), points, { title: '积分奖励' });
  if (means.certified) person.certifiedStatus = Certified_Status.Certified_Status_Passed;
  if (means.passwordFree) person.passwordFree = { isOn: true, limit: means.passwordFree, used: 0 };
  if (means.payPassword) {
    const time = String(Date.now());
    person.payPassword = { digest: md5(means.payPassword + time), time };
  }
}

interface Settler extends Partial<ResponsePersonalInfoData>, Means {
  phone?: string;
  password?: string;
  nickname?: string;
}

function freePhone(): string {
  const phone = `139${randomInt(10_000_000, 100_000_000)}`;
  return people.byPhone(phone) ? freePhone() : phone;
}

/** A session is over; `isReplaced` when that is because its owner has logged in anew. */
type SessionEnd = (person: Person, isReplaced: boolean) => void;
const sessionEnds: SessionEnd[] = [];

function endSessions(person: Person, isReplaced: boolean): void {
  for (const [token, other] of sessions) if (other === person) sessions.delete(token);
  for (const tell of sessionEnds) tell(person, isReplaced);
}

export const logins = {
  /** Signs a person in; an account has one session, so the phone used before is out. */
  open(person: Person): string {
    if (logins.tokenOf(person)) endSessions(person, true);
    const token = randomUUID();
    sessions.set(token, person);
    return token;
  },
  closeAll: (person: Person) => endSessions(person, false),
  /** For what was granted on the strength of a session and must end with it. */
  onEnd: (tell: SessionEnd) => void sessionEnds.push(tell),
  person: (token: string) => sessions.get(token),
  tokenOf: (person: Person) => [...sessions].find(([, other]) => other === person)?.[0],
};

addControls({
  profile: ({ id }: { id: string }) => people.find(id).profile,

  /** Adds to what a person has: `{ to, balance?, points?, payPassword? … }`. */
  endow: ({ to, ...means }: Means & { to: string }) => endow(people.named(to), means),

  /** Ends a person's session, as time does. */
  expire: ({ phone }: { phone: string }) => logins.closeAll(people.named(phone)),

  /** Makes a person with a profile. The token is good for calls until the person logs in. */
  person: ({ password = '123456', ...settler }: Settler) => {
    const person = people.settle({ password, ...settler });
    return { id: person.id, phone: person.phone, password, token: logins.open(person) };
  },
});
