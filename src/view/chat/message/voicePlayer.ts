/*
 * Plays one voice message at a time, shared by all who import it. Whenever the current one is
 * replaced, change stops its sound first and then tells the listeners, which is how useIsPlaying
 * learns of it.
 */
import { useSyncExternalStore } from 'react';
import { toast } from '@/core/events';
import { type PlayingSound, playSound } from '@/platform/SoundPlayer';
import { ServiceIM } from '@/service/im/ServiceIM';

/** The one voice message that was asked for last, until it has been heard. */
let current: { messageId: string; sound?: PlayingSound } | undefined;
const listeners = new Set<() => void>();

function change(next: typeof current): void {
  current?.sound?.stop();
  current = next;
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const lost = { success: false, path: '' };

export const voicePlayer = {
  /** Answers whether the recording could be had. */
  async play(messageId: string): Promise<boolean> {
    const voice: typeof current = { messageId };
    change(voice);
    const { success, path } = await ServiceIM.downLoadSoundMessage(messageId).catch(() => lost);
    if (!success) toast('文件已失效或已过期');
    // The object made above marks this call. If another play or a stop came during the download,
    // current is no longer that object, and this call must not touch it.
    if (current !== voice) return success;
    if (!success) {
      change(undefined);
      return false;
    }
    voice.sound = playSound(path);
    void voice.sound.ended.then(() => current === voice && change(undefined));
    return true;
  },

  stop: () => change(undefined),
};

/**
 * Already true while the recording is being downloaded.
 */
export const useIsPlaying = (messageId: string) =>
  useSyncExternalStore(subscribe, () => current?.messageId === messageId);
