/*
 * Follows a push from the sandbox to the callback of the app's push service. The phone has to
 * register first, because its token is what ties it to a person.
 */
import { expect, test, vi } from 'vitest';
import { AppEvents } from '@/core/events';
import { PushTrigger } from '@/core/pushMessages';
import { XGPushService } from '@/platform/XGPushService';
import { pushTo } from './push';
import { withSandbox } from './testing';
import { devices } from './world/devices';
import { people } from './world/people';

vi.mock('react-native', () => ({ NativeModules: {} }));
withSandbox();

test('a phone hears what is pushed to its user, and that the user has gone to another phone', async () => {
  const heard = vi.fn();
  // The listener is added before the service starts, so the event cannot be missed.
  const registered = new Promise((done) => AppEvents.addListener('RegisterResult', done));
  XGPushService.initService((text, trigger) => heard(JSON.parse(text), trigger));
  await registered;

  const { id } = people.add('13800000000', '');
  devices.register(id, await XGPushService.getRegisterToken());
  pushTo(id, { message_type: 4 });
  pushTo(id, { message_type: 2 }, { clicked: true });
  // The new token takes the place of the first phone's. That phone is told so by the message of
  // type 0, and the push of type 5 no longer reaches it.
  devices.register(id, 'another phone');
  pushTo(id, { message_type: 5 });

  await vi.waitFor(() => expect(heard).toHaveBeenCalledTimes(3));
  expect(heard.mock.calls).toEqual([
    [{ message_type: 4 }, PushTrigger.onNotificationArrived],
    [{ message_type: 2 }, PushTrigger.onNotificationClicked],
    [{ message_type: 0, data: { type: 1, user_id: id } }, PushTrigger.onNotificationArrived],
  ]);
});
