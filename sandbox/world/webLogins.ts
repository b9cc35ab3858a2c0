import { randomUUID } from 'node:crypto';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { newCode } from './codeKinds';
import { logins, type Person } from './people';
import { specimens } from './specimens';
import { stores } from './stores';

export const webSides = {
  management: { title: '管理端', newCode: newCode.managementLogin },
  business: { title: '商家端', newCode: newCode.businessLogin },
};
export type WebSide = keyof typeof webSides;

/** So long a page's code can be scanned and confirmed. */
const lifetime = 30 * 60_000;

/** A web page that wants to sign in: a phone accepts its code, then the page confirms. */
export class WebLogin {
  /** Only the page knows it: whoever has seen the code cannot take the login over. */
  readonly secret = randomUUID();
  readonly code: string;
  until = Date.now() + lifetime;
  person?: Person;
  isConfirmed = false;

  constructor(readonly side: WebSide) {
    this.code = webSides[side].newCode();
  }

  get state() {
    if (this.isConfirmed) return 'signedIn';
    if (this.until <= Date.now()) return 'expired';
    return this.person ? 'accepted' : 'waiting';
  }
}

const all: WebLogin[] = [];
const onShow = new Map<WebSide, WebLogin>();

export const webLogins = {
  open(side: WebSide): WebLogin {
    const login = new WebLogin(side);
    all.push(login);
    return login;
  },

  bySecret: (secret: string) => all.find((login) => login.secret === secret),

  /** The one whose code stands among the things to scan. A spent one gives way to a new one. */
  shown(side: WebSide): WebLogin {
    const held = onShow.get(side);
    if (held?.state === 'waiting' || held?.state === 'accepted') return held;
    const login = webLogins.open(side);
    onShow.set(side, login);
    specimens.show({ kind: '网页登录', title: webSides[side].title, text: login.code });
    return login;
  },

  /** The same person may say so again, as after a lost answer. */
  accept(code: string, person: Person): void {
    const login = all.find((one) => one.code === code);
    if (!login || login.state === 'expired') throw new Refusal('二维码已失效，请刷新网页后重试');
    if (login.isConfirmed || (login.person ?? person) !== person) {
      throw new Refusal('二维码已被使用');
    }
    if (login.side === 'business') stores.managedBy(person);
    login.person = person;
  },

  confirm(login: WebLogin): void {
    if (login.state === 'accepted') login.isConfirmed = true;
  },
};

// What a phone has accepted holds no longer than that phone's session.
logins.onEnd((person) => {
  for (const login of all) if (login.person === person) login.until = 0;
});

addControls({
  /** A web page opens its login. Answers what its code says, and the page's path. */
  webLogin({ side = 'management', isExpired }: { side?: WebSide; isExpired?: boolean }) {
    const login = webLogins.open(side);
    if (isExpired) login.until = 0;
    return { code: login.code, path: `/web-login/${login.secret}` };
  },
});
