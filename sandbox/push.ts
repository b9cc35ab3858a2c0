import { setTimeout as pause } from 'node:timers/promises';
import { addControls } from './control';
import { addSockets } from './http/sockets';
import { devices, type PushEnvelope } from './world/devices';
import { people } from './world/people';

addSockets('/push', (line, url) => devices.connect(url.searchParams.get('token') ?? '', line));

/** Sends a notification to a person's phone, as if also tapped there when `clicked` is set. */
export function pushTo(personId: string, envelope: PushEnvelope, { clicked = false } = {}): number {
  return push(personId, envelope, clicked ? 'onNotificationClicked' : 'onNotificationArrived');
}

function push(personId: string, envelope: PushEnvelope, kind?: string): number {
  return devices
    .tokensOf(personId)
    .reduce((reached, token) => reached + devices.send(token, envelope, kind), 0);
}

interface PushOrder {
  user?: string;
  phone?: string;
  envelope: PushEnvelope;
  /** A kind of push event, as `onNotificationClicked`. */
  kind?: string;
}

addControls({
  /** Pushes to a person whose app is just starting, too: waits until the phone can be reached. */
  push: async ({ user, phone, envelope, kind }: PushOrder) => {
    const person = user ? people.find(user) : people.byPhone(phone ?? '');
    if (!person) throw new Error(`nobody has the phone ${phone}`);
    const end = Date.now() + 5000;
    while (push(person.id, envelope, kind) === 0) {
      if (Date.now() > end) throw new Error('the phone of this person cannot be reached');
      await pause(20);
    }
  },
});
