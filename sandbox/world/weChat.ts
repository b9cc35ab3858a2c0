import { randomUUID } from 'node:crypto';

export interface Identity {
  openId: string;
  accessToken: string;
  nickname: string;
}

interface Payment {
  title: string;
  /** In cents. */
  amount: number;
  /** What the shop does when the money has come. */
  paid: () => void;
}

const identities = new Map<string, Identity>();
const codes = new Map<string, Identity>();
const payments = new Map<string, Payment>();

/** The other app's side: who has an account there, and what was paid there. */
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
  identityOf(code: string): Identity | undefined {
    const identity = codes.get(code);
    codes.delete(code);
    return identity;
  },

  /** Prepares a payment; the app hands the result to WeChat, where the person pays or doesn't. */
  prepare(payment: Payment) {
    const prepayid = randomUUID();
    payments.set(prepayid, payment);
    return {
      appid: 'wx0000000000000000',
      partnerid: 'lumo',
      prepayid,
      package: 'Sign=WXPay',
      noncestr: randomUUID(),
      timestamp: String(Math.floor(Date.now() / 1000)),
      sign: randomUUID(),
    };
  },

  payment: (prepayId: string) => payments.get(prepayId),

  pay(prepayId: string): boolean {
    const payment = payments.get(prepayId);
    payments.delete(prepayId);
    payment?.paid();
    return payment !== undefined;
  },
};

for (const nickname of ['晨曦', '小雨', '阿杰']) weChat.join(nickname);
