/*
 * Draws a voice message as a bubble that grows with its duration, with a moving wave while it is
 * heard and a dot while it is unplayed. voicePlayer decides which message is playing, and
 * useIsPlaying brings that back here to drive useWave. The dot depends on useIsPlayed, which looks
 * for the recording on the phone, and on a successful play.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import type { MessageViewEntity } from '@/service/im/chatRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { ChatIcons } from '@/widget/chat/ChatIcons';
import { Colors, ScreenDimensions } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { ChatBubbleBackground } from './ChatBubbleBackground';
import type { CellProps } from './cell';
import { useIsPlaying, voicePlayer } from './voicePlayer';

const frameTime = 500;
/**
 * Measured once, when the module loads. On a screen 432 wide, longest is 300 and shortest 87, so
 * 30 seconds give 87 + 30 × 213 / 60 = 193.5. Beyond 60 seconds the result exceeds longest, and
 * flexShrink has to hold the bubble in its line.
 */
const longest = ScreenDimensions().width - 132;
const shortest = 0.29 * longest;

/** A message of a minute takes the whole width. */
const widthOf = (seconds: number) => shortest + (seconds * (longest - shortest)) / 60;

/** The frame to show: the waves move while the message is heard and rest on the last picture. */
function useWave(isPlaying: boolean): number {
  const [frame, setFrame] = useState(0);
  useEffect(() => {
    if (!isPlaying) return;
    // Each hearing begins with the first picture, not where the last one stopped. The frames then
    // run 0, 1, 2, 0, one every half second.
    setFrame(0);
    const timer = setInterval(() => setFrame((frame) => (frame + 1) % 3), frameTime);
    return () => clearInterval(timer);
  }, [isPlaying]);
  return isPlaying ? frame : 2;
}

/** A message of somebody else counts as played once its recording is on this phone. */
function useIsPlayed({ isMe, isPlayed: given, sound }: MessageViewEntity) {
  const [isPlayed, setPlayed] = useState(given);
  const path = sound?.downloadPath ?? '';
  // Looks again when the path changes. A failed look is only logged and leaves the state as it
  // was.
  useEffect(() => {
    if (isMe) return;
    let isShown = true;
    ServiceIM.isFileExsits(path).then(
      (isThere) => isShown && setPlayed(isThere),
      (error: unknown) => console.log('isFileExsits:', error),
    );
    return () => {
      isShown = false;
    };
  }, [isMe, path]);
  // Own messages count as played whatever the state says. The setter goes out too, so that play
  // can remove the dot without another look at the file.
  return [isPlayed || isMe, setPlayed] as const;
}

export function ChatShowMessageVoice({ data, longPress }: CellProps) {
  const { isMe, messageId } = data;
  // A negative duration counts as 0, which keeps the bubble at least as wide as shortest.
  const seconds = Math.max(0, data.duration);
  const [isPlayed, setPlayed] = useIsPlayed(data);
  const frame = useWave(useIsPlaying(messageId));

  const play = async () => {
    if (await voicePlayer.play(messageId)) setPlayed(true);
  };

  const { leftVoiceImags, rightVoiceImags } = ChatIcons;
  return (
    <View style={styles.line}>
      <Pressable
        role="button"
        accessibilityLabel={`语音 ${Math.round(seconds)}秒`}
        onPress={play}
        onLongPress={() => longPress(data)}
        style={[styles.cell, isMe && styles.own, { width: widthOf(seconds) }]}
      >
        <ChatBubbleBackground isMe={isMe} />
        <Image source={(isMe ? rightVoiceImags : leftVoiceImags)[frame]} style={styles.wave} />
        <ZText style={[styles.seconds, isMe && styles.ownSeconds]}>{Math.round(seconds)}"秒</ZText>
      </Pressable>
      {isPlayed ? null : <View accessibilityLabel="未播放" style={styles.unplayed} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 3 },
  cell: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    paddingVertical: 8,
    paddingLeft: 14,
    paddingRight: 8,
  },
  own: { flexDirection: 'row-reverse', paddingLeft: 8, paddingRight: 14 },
  wave: { width: 25, height: 20 },
  seconds: { fontSize: 13, color: Colors.muted },
  ownSeconds: { color: Colors.surface },
  unplayed: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.red },
});
