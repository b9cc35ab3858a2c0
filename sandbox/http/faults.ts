import { addControls } from '../control';
import type { Method } from '../serve';
import { people } from '../world/people';

/** The calls of one person, named by id or phone: to all services, to one, or to one method. */
interface Calls {
  user: string;
  /** As the server names them: `serviceFriends`, `AgreeToAddFriend`. */
  service?: string;
  method?: string;
}

interface Trouble {
  /** The calls do not reach the service: a gateway answers 503. */
  fail?: boolean;
  /** The service refuses them with this message. */
  refuse?: string;
  /** The answers, made at once, arrive so many milliseconds late. */
  delay?: number;
}

/** The connection is reset, a gateway answers 502, or nothing comes until the app gives up. */
type Loss = 'reset' | 'gateway' | 'silence';

let troubles: (Calls & Trouble)[] = [];
const losses: (Calls & { how: Loss })[] = [];

const covers = (wide: Calls, { user, service, method }: Calls) =>
  wide.user === user && (wide.service ?? service) === service && (wide.method ?? method) === method;

/** What goes wrong with a call that has just come in. */
export function faultsOf(user: string, { service, name }: Method): Trouble & { loss?: Loss } {
  const isHit = (calls: Calls) => covers(calls, { user, service, method: name });
  const trouble = troubles.find(isHit);
  const at = trouble?.fail ? -1 : losses.findIndex(isHit);
  return { ...trouble, loss: at < 0 ? undefined : losses.splice(at, 1)[0]?.how };
}

addControls({
  /** The person's next call of the method acts, and its answer is lost. */
  loseAnswer({ user, how = 'reset', ...calls }: Calls & { method: string; how?: Loss }) {
    losses.push({ ...calls, how, user: people.named(user).id });
  },

  /** What goes wrong with these calls from now on (`Trouble`); without any, all is well again. */
  serviceFaults({ user, ...order }: Calls & Trouble) {
    const trouble = { ...order, user: people.named(user).id };
    troubles = [trouble, ...troubles.filter((earlier) => !covers(trouble, earlier))];
  },
});
