import { Asset } from 'expo-asset';
import type * as phone from './SoundPlayer';

export const playSound: typeof phone.playSound = (source) => {
  const audio = new Audio(typeof source === 'number' ? Asset.fromModule(source).uri : source);
  let stop = () => {};
  const ended = new Promise<boolean>((resolve) => {
    audio.onended = () => resolve(true);
    stop = () => {
      audio.pause();
      resolve(false);
    };
    audio.play().catch((error) => {
      console.log('playSound:', error);
      resolve(false);
    });
  });
  return { ended, stop };
};
