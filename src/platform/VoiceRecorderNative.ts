import {
  AudioModule,
  AudioQuality,
  IOSOutputFormat,
  type RecordingOptions,
  setAudioModeAsync,
} from 'expo-audio';
import { Platform } from 'react-native';
import { keepSilent } from './SoundPlayer';

/** Speech in the smallest files that every phone and browser plays. */
const speech: RecordingOptions = {
  directory: 'document',
  extension: '.m4a',
  sampleRate: 22050,
  numberOfChannels: 1,
  bitRate: 32000,
  android: { outputFormat: 'mpeg4', audioEncoder: 'aac' },
  ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.LOW },
  web: { mimeType: 'audio/mp4', bitsPerSecond: 32000 },
};

export interface Recording {
  path: string;
  /** Whole seconds. */
  time: number;
}

/** Browsers have it under a name of its own. */
const { AudioRecorder, AudioRecorderWeb = AudioRecorder } = AudioModule as typeof AudioModule & {
  AudioRecorderWeb?: typeof AudioRecorder;
};
/** One for the whole app: a screen's own would go with it, and leave its recording on the phone. */
let recorder: InstanceType<typeof AudioRecorder> | undefined;

/** The phone has one mode for all audio. */
async function setRecording(allowsRecording: boolean): Promise<void> {
  keepSilent(allowsRecording);
  await setAudioModeAsync({ allowsRecording, playsInSilentMode: true });
}

/** Records speech into a new file each time. */
export const microphone = {
  /** Fails when the microphone may not be used. */
  async start(): Promise<void> {
    recorder ??= new AudioRecorderWeb({ ...speech, ...speech[Platform.OS as 'ios'] });
    try {
      await setRecording(true);
      // Without the options an iPhone would write over the recording before.
      await recorder.prepareToRecordAsync(speech);
      recorder.record();
    } catch (error) {
      // One that is prepared but does not record would refuse the next time.
      await microphone.stop().catch(() => undefined);
      throw error;
    }
  },

  async stop(): Promise<Recording | undefined> {
    if (!recorder) return undefined;
    const time = Math.floor(recorder.getStatus().durationMillis / 1000);
    await recorder.stop().finally(() => setRecording(false));
    return recorder.uri ? { path: recorder.uri, time } : undefined;
  },
};
