import { dataClient, post } from '@/core/dataClient';

export class ServiceSoundAndNotify extends dataClient('serviceSoundAndNotify', {
  callBuiltInSoundEffectValue: post('PoseBuiltInSoundEffectIsTrue', (is_built_sound = false) => ({
    is_built_sound,
  })),
  callReceiveNewMessageNotificationsValue: post(
    'PoseReceiveNewMessageNotificationsIsTrue',
    (is_receive = false) => ({ is_receive }),
  ),
  callRingtoneRemindingValue: post(
    'PoseRingtoneRemindingIsTrue',
    (is_ringtone_reminding = false) => ({ is_ringtone_reminding }),
  ),
  callShockRemindingValue: post('PoseShockRemindingIsTrue', (is_shock_reminding = false) => ({
    is_shock_reminding,
  })),
}) {}
