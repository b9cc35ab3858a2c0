/*
 * Shows a room with a fixed welcome block and, below it, the texts the user has sent, oldest
 * first. The input bar hands each text to the page, which appends it to its state, and the render
 * passes it through withEmoji. The bar stands outside the scroll view, so it does not scroll away
 * with the texts.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { withEmoji } from '@/core/emoticonMap';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { QRcodeChatInputBar } from './input/QRcodeChatInputBar';

/**
 * Used both as the page title and in the welcome line.
 */
const address = '阳光花园6栋2单元301室';

/** The chat room that a visitor finds behind a flat's QR code. It lives on this phone only. */
export default function QRcodeChatHome() {
  useHeader({ title: address });
  // Kept in component state, so the texts are gone once the screen unmounts. Appending to the
  // newest list keeps a text that was sent just before a render.
  const [texts, setTexts] = useState<string[]>([]);
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.room}>
        <View style={styles.welcome}>
          <ZText style={styles.line}>欢迎来到{address}</ZText>
          <ZText style={[styles.line, styles.answer]}>[作息时间] 21:00-8:00</ZText>
          <ZText style={[styles.line, styles.answer]}>[出租信息] 待出租</ZText>
        </View>
        {texts.map((text, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: texts are only added
          <ZText key={at} style={styles.own}>
            {withEmoji(text)}
          </ZText>
        ))}
      </ScrollView>
      <QRcodeChatInputBar onSendTextPress={(text) => setTexts((texts) => [...texts, text])} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  room: { padding: 15, rowGap: 12 },
  welcome: {
    width: '80%',
    alignSelf: 'center',
    padding: 12,
    rowGap: 6,
    borderRadius: 6,
    backgroundColor: Colors.warningTint,
  },
  line: { fontSize: 14, textAlign: 'center' },
  answer: { color: Colors.link },
  own: {
    maxWidth: '80%',
    alignSelf: 'flex-end',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 6,
    fontSize: 15,
    color: Colors.surface,
    backgroundColor: Colors.brand,
  },
});
