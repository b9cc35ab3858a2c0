import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { fileUri } from './fileUri';

export interface PlayingSound {
  /** True once the sound was heard to its end; false when it was stopped or cannot be played. */
  ended: Promise<boolean>;
  stop(): void;
}

/** Of `playSound` alone: it knows when nothing may be heard. */
export function startSound(source: string | number): PlayingSound {
  void setAudioModeAsync({ playsInSilentMode: true });
  const player = createAudioPlayer(typeof source === 'string' ? fileUri(source) : source, {
    // Else an iPhone ends all audio a moment after this sound, and a recording with it.
    keepAudioSessionActive: true,
  });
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
      if (error) console.log('startSound:', error);
      if (error || didJustFinish) end(!error);
    });
    stop = () => end(false);
  });
  player.play();
  return { ended, stop };
}
