// Plays and records as the phones' own module does, with nothing to hear.
import { Platform } from 'react-native';
import { device, pause } from './device';

const isIos = Platform.OS === 'ios';
/**
 * A recorder joins in its constructor and is not taken out again; cut() itself passes over those
 * that are not recording.
 */
const recorders = new Set<AudioRecorder>();

/** The mode of an iPhone decides whether it records at all. */
async function setAudioModeAsync({ allowsRecording = false }): Promise<void> {
  device.mayRecord = allowsRecording;
  if (isIos && !allowsRecording) for (const recorder of recorders) recorder.cut();
}

/** An iPhone ends all audio a moment after a sound, unless another still plays. */
async function endSession(): Promise<void> {
  // The players are looked at only after the wait, so a sound begun within these 100 ms keeps a
  // recording from being cut.
  await pause(100);
  if (device.players.some(({ playing }) => playing)) return;
  for (const recorder of recorders) recorder.cut();
}

function createAudioPlayer(_source: unknown, { keepAudioSessionActive = false } = {}) {
  const listeners = new Set<(status: object) => void>();
  let isReleased = false;
  const setPlaying = (playing: boolean) => {
    if (isReleased) throw new Error('Cannot use shared object that was already released');
    player.playing = playing;
  };
  // Nobody awaits this: pause() and finish() return at once, and the cut can follow 100 ms later,
  // even into a recording begun meanwhile.
  const end = () => void (isIos && !keepAudioSessionActive && endSession());
  const player = {
    playing: false,
    play: () => setPlaying(true),
    pause() {
      setPlaying(false);
      end();
    },
    // Only takes the player off the module's list: the sound goes on.
    remove: () => setPlaying(player.playing),
    release() {
      isReleased = true;
    },
    addListener(_event: string, listener: (status: object) => void) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
    finish() {
      // Set directly and not through setPlaying, so a released player can still finish without
      // throwing.
      player.playing = false;
      // The copy lets a listener remove itself, or add another, without disturbing this round.
      for (const listener of [...listeners]) listener({ didJustFinish: true });
      end();
    },
  };
  device.players.push(player);
  return player;
}

class AudioRecorder {
  uri = '';
  private state: 'idle' | 'prepared' | 'recording' = 'idle';
  private begin = 0;

  constructor() {
    recorders.add(this);
  }

  async prepareToRecordAsync(): Promise<void> {
    if (!isIos && this.state !== 'idle') throw new Error('The recorder is already prepared');
    // Counts the recordings begun so far: the first file ends in 0, and preparing twice without
    // recording gives the same address.
    this.uri = `file:///documents/recording-${device.recordings.length}.m4a`;
    this.state = 'prepared';
  }

  record(): void {
    if (isIos && !device.mayRecord) throw new Error('Recording not allowed on iOS');
    if (this.state !== 'prepared') return;
    this.state = 'recording';
    this.begin = Date.now();
    // Judged once, at the start; a sound that begins later does not change it.
    const isAlone = device.players.every(({ playing }) => !playing);
    device.recordings.push({ uri: this.uri, isAlone, isCut: false });
  }

  cut(): void {
    // The last entry is taken for this recorder's own, which holds while one records at a time.
    const recording = device.recordings.at(-1);
    if (recording && this.state === 'recording') recording.isCut = true;
  }

  /**
   * Falls back to 0 after stop(), so the length has to be read before.
   */
  getStatus = () => ({
    durationMillis: this.state === 'recording' ? Date.now() - this.begin : 0,
  });

  async stop(): Promise<void> {
    this.state = 'idle';
  }
}

export const audio = {
  AudioModule: { AudioRecorder },
  AudioQuality: {},
  IOSOutputFormat: {},
  setAudioModeAsync,
  createAudioPlayer,
};
