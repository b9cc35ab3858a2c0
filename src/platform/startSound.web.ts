/*
 * Plays a sound through the browser's audio element. The first outcome settles `ended`, so a
 * `stop` after the end changes nothing, and a refused start counts as false.
 */
import { Asset } from 'expo-asset';
import type * as phone from './startSound';

export const startSound: typeof phone.startSound = (source) => {
  const audio = new Audio(typeof source === 'number' ? Asset.fromModule(source).uri : source);
  let stop = () => {};
  const ended = new Promise<boolean>((resolve) => {
    audio.onended = () => resolve(true);
    stop = () => {
      audio.pause();
      resolve(false);
    };
    audio.play().catch((error) => {
      console.log('startSound:', error);
      resolve(false);
    });
  });
  return { ended, stop };
};
