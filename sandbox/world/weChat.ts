import { randomUUID } from 'node:crypto';
import { Refusal } from '../refusal';
import { type Person, people } from './people';

interface Identity {
  openId: string;
  accessToken: string;
  nickname: string;
}

const identities = new Map<string, Identity>();
const codes = new Map<string, Identity>();
const bindTokens = new Map<string, Identity>();

/** The other app's side: who has an account there. */
export const weChat = {
  identities: () => [...identities.values()],

  join(nickname: string): Identity {
    const identity = { openId: randomUUID(), accessToken: randomUUID(), nickname };
    identities.set(identity.openId, identity);
    return identity;
  },

  byOpenId: (openId: string) => identities.get(openId),

  /** The code with which an app may learn who has let it in. */
  authorise(identity: Identity): string {
    const code = randomUUID();
    codes.set(code, identity);
    return code;
  },

  /** Who stands behind a code. A code is good for one use. */
  identityOf(code: string): Identity {
    const identity = codes.get(code);
    codes.delete(code);
    if (!identity) throw new Refusal('微信授权已失效，请重新授权');
    return identity;
  },

  /** Lets its holder tie an identity to an account. */
  bindToken(identity: Identity): string {
    const token = randomUUID();
    bindTokens.set(token, identity);
    return token;
  },

  /** Ties the identity behind a token to an account, which is found or made only if that is possible. */
  bind(token: string, account: () => Person): Person {
    const identity = bindTokens.get(token);
    if (!identity) throw new Refusal('微信授权已失效，请重新授权');
    if (weChat.accountOf(identity)) throw new Refusal('该微信号已绑定其他账号');
    const person = account();
    if (person.weChatId) throw new Refusal('该账号已绑定其他微信号');
    bindTokens.delete(token);
    person.weChatId = identity.openId;
    person.profile.is_bind_wx = true;
    return person;
  },

  accountOf: ({ openId }: Identity) => people.all().find((person) => person.weChatId === openId),
};

for (const nickname of ['晨曦', '林奶奶', '阿文']) weChat.join(nickname);
