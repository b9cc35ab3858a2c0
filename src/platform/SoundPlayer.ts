import { type PlayingSound, startSound } from './startSound';

export type { PlayingSound };

const playing = new Set<PlayingSound>();
let isSilent = false;

/** Plays a file, given by its path or address, or a sound of the app, once. */
export function playSound(source: string | number): PlayingSound {
  if (isSilent) return { ended: Promise.resolve(false), stop() {} };
  const sound = startSound(source);
  playing.add(sound);
  void sound.ended.then(() => playing.delete(sound));
  return sound;
}

/** While somebody speaks nothing else is heard: it would be recorded, too. */
export function keepSilent(shallBeSilent: boolean): void {
  isSilent = shallBeSilent;
  if (isSilent) for (const sound of playing) sound.stop();
}
