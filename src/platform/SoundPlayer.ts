import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { fileUri } from './fileUri';

export interface PlayingSound {
  /** True once the sound was heard to its end; false when it was stopped or cannot be played. */
  ended: Promise<boolean>;
  stop(): void;
}

/** Plays a file, given by its path or address, or a sound of the app, once. */
export function playSound(source: string | number): PlayingSound {
  void setAudioModeAsync({ playsInSilentMode: true });
  const player = createAudioPlayer(typeof source === 'string' ? fileUri(source) : source);
  let stop = () => {};
  const ended = new Promise<boolean>((resolve) => {
    let hasEnded = false;
    const end = (isComplete: boolean) => {
      if (hasEnded) return;
      hasEnded = true;
      updates.remove();
      player.pause();
      // Its module forgets the player, and only then may the player itself go.
      player.remove();
      player.release();
      resolve(isComplete);
    };
    const updates = player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
      if (error) console.log('playSound:', error);
      if (error || didJustFinish) end(!error);
    });
    stop = () => end(false);
  });
  player.play();
  return { ended, stop };
}
