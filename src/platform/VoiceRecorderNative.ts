import {
  AudioQuality,
  IOSOutputFormat,
  type RecordingOptions,
  setAudioModeAsync,
  useAudioRecorder,
} from 'expo-audio';
import { useEffect, useState } from 'react';
import { deleteFile } from './localFile';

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

/** Records speech into a new file each time. The microphone goes off with the component. */
export function useVoiceRecorder() {
  const native = useAudioRecorder(speech);
  const [recorder] = useState(() => {
    let started: Promise<void> | undefined;

    async function begin(): Promise<void> {
      await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
      // Without the options an iPhone would write over the recording before.
      await native.prepareToRecordAsync(speech);
      native.record();
    }

    const recorder = {
      /** Fails when the microphone may not be used. */
      async start(): Promise<void> {
        started ??= begin();
        try {
          await started;
        } catch (error) {
          started = undefined;
          throw error;
        }
      },

      /** Nothing when nothing was being recorded. */
      async stop(): Promise<Recording | undefined> {
        if (!started) return undefined;
        const running = started;
        started = undefined;
        await running;
        const time = Math.floor(native.getStatus().durationMillis / 1000);
        await native.stop();
        await setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true });
        return native.uri ? { path: native.uri, time } : undefined;
      },

      async discard(): Promise<void> {
        const recording = await recorder.stop();
        if (recording) deleteFile(recording.path);
      },
    };
    return recorder;
  });

  useEffect(
    () => () => void recorder.discard().catch((error) => console.log('discard:', error)),
    [recorder],
  );
  return recorder;
}
