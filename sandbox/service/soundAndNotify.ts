/*
 * Keeps the notification switches that each person posts, in memory and by user id, and lets a
 * control read them back by the person's name.
 */
import { ServiceSoundAndNotify } from '@/service/ServiceSoundAndNotify';
import { addControls } from '../control';
import { type Call, serve } from '../serve';
import { people } from '../world/people';

const settings = new Map<string, object>();

function keep({ user, request }: Call<object>): void {
  // Merges into the earlier settings, so posting one switch leaves the others as they were.
  settings.set(user.id, { ...settings.get(user.id), ...request });
}

export default serve(ServiceSoundAndNotify, {
  PoseBuiltInSoundEffectIsTrue: keep,
  PoseReceiveNewMessageNotificationsIsTrue: keep,
  PoseRingtoneRemindingIsTrue: keep,
  PoseShockRemindingIsTrue: keep,
});

addControls({
  /** The switches that a person has posted: no method tells them. */
  soundSettings: ({ of }: { of: string }) => settings.get(people.named(of).id) ?? {},
});
