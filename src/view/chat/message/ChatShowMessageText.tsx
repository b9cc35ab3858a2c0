/*
 * Draws a text message in a bubble whose colours and side paddings depend on who wrote it. The
 * text is cut to a bounded length first and only then given to withEmoji, so the conversion never
 * has to go through an overlong message.
 */
import { Pressable, StyleSheet } from 'react-native';
import { withEmoji } from '@/core/emoticonMap';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { ChatBubbleBackground } from './ChatBubbleBackground';
import type { CellProps } from './cell';

/** In characters. The app sends shorter ones; only strangers' apps do not, and a phone would stall. */
const longestText = 5000;

/**
 * A text of exactly 5000 characters stays whole; one of 6000 keeps its first 5000 and ends in ……
 */
export function ChatShowMessageText({ data, longPress }: CellProps) {
  const { isMe, text } = data;
  const shown = text.length > longestText ? `${text.slice(0, longestText)}……` : text;
  return (
    <Pressable onLongPress={() => longPress(data)} style={[styles.cell, isMe && styles.own]}>
      <ChatBubbleBackground isMe={isMe} />
      <ZText style={[styles.text, isMe && styles.ownText]}>{withEmoji(shown)}</ZText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { flexShrink: 1, maxWidth: '80%', paddingVertical: 8, paddingLeft: 15, paddingRight: 5 },
  own: { paddingLeft: 5, paddingRight: 15 },
  text: { fontSize: 15, lineHeight: 21, color: Colors.muted },
  ownText: { color: Colors.surface },
});
