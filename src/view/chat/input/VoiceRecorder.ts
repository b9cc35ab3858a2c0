import type { Recording } from '@/platform/VoiceRecorderNative';

interface Microphone {
  start(): Promise<void>;
  stop(): Promise<Recording | undefined>;
}

/** Records one voice message after another, however quickly they follow each other. */
export class VoiceRecorder {
  private started = Promise.resolve(false);
  private stopped: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly microphone: Microphone,
    private readonly mayRecord: () => Promise<boolean>,
  ) {}

  /** Answers whether it records: not without the right to the microphone. */
  _record(): Promise<boolean> {
    const { stopped } = this;
    this.started = this.mayRecord().then(async (isAllowed) => {
      await stopped;
      if (isAllowed) await this.microphone.start();
      return isAllowed;
    });
    return this.started;
  }

  /** Answers nothing when nothing was recorded. */
  _stop(): Promise<Recording | undefined> {
    const recording = this.started.then((isRecording) =>
      isRecording ? this.microphone.stop() : undefined,
    );
    this.stopped = recording.catch(() => undefined);
    return recording;
  }
}
