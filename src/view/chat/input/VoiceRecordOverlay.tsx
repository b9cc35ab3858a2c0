/*
 * Turns the press, moves and release reported by the hold button into one recording, and shows a
 * box with a clock meanwhile. The first call with `isPressing` starts the recorder, further ones
 * only update the cancel hint, and the release stops it. The recording is then sent, or its file
 * is deleted if it was cancelled or too short. `isHeld` ties these steps together, because
 * starting and stopping both take time and the finger may be gone before they are done.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { twoDigits } from '@/core/dateFormat';

import { toast, toastLow } from '@/core/events';
import { AccessRight } from '@/platform/AccessRight';
import { deleteFile } from '@/platform/localFile';
import { microphone } from '@/platform/VoiceRecorderNative';
import { type OutgoingItem, SendSoundObject } from '@/service/im/chatRecords';
import { ChatIcons } from '@/widget/chat/ChatIcons';
import { Colors, ScreenDimensions } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import type { RecorderAction } from './HoldToTalk';
import { VoiceRecorder } from './VoiceRecorder';

export interface VoiceRecordHandle {
  recorderAction: RecorderAction;
}

interface VoiceRecordOverlayProps {
  sendMessage: (items: OutgoingItem[]) => void;
  ref?: Ref<VoiceRecordHandle>;
}

const { VoiceStrength } = ChatIcons;
/**
 * A tick lasts 1000 / 4 = 250 ms; each one also moves on to the next strength picture.
 */
const ticksInSecond = 4;
/** From this second on the box only says how to cancel. */
const clockEnd = 50;

/** The chats share it, as they share the microphone. */
const recorder = new VoiceRecorder(microphone, () =>
  AccessRight.accessRightCheck(AccessRight.microphone),
);

/** Records while the chat's input bar is held, and shows so in a box over the chat. */
export function VoiceRecordOverlay({ sendMessage, ref }: VoiceRecordOverlayProps) {
  // A ref, not state: `recorderAction` must see a change at once, and `start` must read the
  // present value after its await.
  const isHeld = useRef(false);
  const [isRecording, setRecording] = useState(false);
  const [isCancelled, setCancelled] = useState(false);
  const [ticks, setTicks] = useState(0);
  const headerHeight = useHeaderHeight();

  async function start() {
    // Set before the await, so that moves during a slow start do not start a second recording.
    isHeld.current = true;
    try {
      // The permission question may outlast the press. The box then stays hidden, and the stop
      // asked for by `finish` ends the recording.
      if (!(await recorder._record())) toast('请允许访问麦克风');
      else if (isHeld.current) setRecording(true);
    } catch (error) {
      console.log('VoiceRecordOverlay:', error);
      // `isHeld` stays true until the finger lifts, so a failed start is not tried again at each
      // move.
      toast('暂时无法录音，请稍后重试');
    }
  }

  async function finish(isCancelled: boolean) {
    isHeld.current = false;
    setRecording(false);
    // Whatever kept it from starting has been told by then.
    const recording = await recorder._stop().catch(() => undefined);
    // Nothing was recorded: the right was refused, or starting or stopping failed.
    if (!recording) return;
    const { path, time } = recording;
    // The file must stay here, since the outgoing message refers to it by its path.
    if (!isCancelled && time >= 1) return sendMessage([new SendSoundObject(path, time)]);
    // Both a cancelled and a too short recording end here. Cancelling wins when choosing the
    // words.
    deleteFile(path);
    toastLow(isCancelled ? '已取消' : '语音时间太短，无法识别');
  }

  useImperativeHandle(ref, () => ({
    recorderAction(isPressing, isCancelled) {
      setCancelled(isCancelled);
      // Comes with every move of the finger as well, hence the look at `isHeld`.
      if (isPressing && !isHeld.current) void start();
      if (!isPressing && isHeld.current) void finish(isCancelled);
    },
  }));

  // Leaving the screen during a recording counts as cancelling; otherwise the shared recorder
  // would run on. As an effect event it sees the latest render, though the effect below has no
  // dependencies.
  const leave = useEffectEvent(() => {
    if (isHeld.current) void finish(true);
  });
  useEffect(() => () => leave(), []);

  useEffect(() => {
    if (!isRecording) return;
    // Each recording counts from zero.
    setTicks(0);
    const clock = setInterval(() => setTicks((ticks) => ticks + 1), 1000 / ticksInSecond);
    return () => clearInterval(clock);
  }, [isRecording]);

  // The box waits for the first tick, 250 ms after recording began.
  if (!isRecording || ticks === 0) return null;
  // Tick 7 is still second 1, tick 8 begins second 2.
  const seconds = Math.floor(ticks / ticksInSecond);
  const top = 0.382 * (ScreenDimensions().height - 120) - headerHeight;
  return (
    <View style={[styles.box, { top }]}>
      {seconds < clockEnd ? (
        <>
          <View style={styles.strength}>
            {/* All at once, so that none is still loading when its turn comes. */}
            {VoiceStrength.map((picture, at) => (
              <Image
                key={picture}
                source={picture}
                style={[styles.picture, at !== ticks % VoiceStrength.length && styles.hidden]}
              />
            ))}
          </View>
          <ZText style={styles.time}>{`00:${twoDigits(seconds)}`}</ZText>
        </>
      ) : null}
      <ZText style={[styles.hint, isCancelled && styles.cancelled]}>
        {isCancelled ? '松开手指，取消发送' : '手指上滑，取消发送'}
      </ZText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    alignSelf: 'center',
    width: 151,
    height: 145,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 7,
    borderRadius: 8,
    backgroundColor: 'rgba(40, 40, 40, 0.8)',
    pointerEvents: 'none',
  },
  strength: { width: 151, height: 100 },
  picture: { ...StyleSheet.absoluteFill, width: 151, height: 100, resizeMode: 'contain' },
  hidden: { opacity: 0 },
  time: { fontSize: 14, color: Colors.surface },
  hint: {
    flexShrink: 0,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 3,
    fontSize: 13,
    color: Colors.surface,
    overflow: 'hidden',
  },
  cancelled: { backgroundColor: Colors.danger },
});
