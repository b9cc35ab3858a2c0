/*
 * Cuts a fixed sample text into pieces and draws each in its own way: a code with a known picture
 * as an image, a name or link in the link colour, and the rest as plain text.
 */
import { Image, StyleSheet } from 'react-native';

import { ImageRoots } from '@/core/config';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const emojiReflection: Record<string, string> = {
  '[微笑]': 'smile.png',
  '[呲牙]': 'ziya.png',
  '[偷笑]': 'dasmile.png',
};

/** A code, a name or a link. */
const special = /(\[[^\]]+\]|@[^\s@]+|(?:https?:\/\/|ftp:\/\/|www.)[\w.?%&;:+,\-/<=#]*)/;

/**
 * Splits into the words before the code, the code, a blank, the link and an empty end. The
 * capturing group in the pattern is what keeps the code and the link in the list.
 */
const sample = '今天天气很好[太阳] https://example.com/weather?city=shanghai';

/** Shows how a text reads with emoji, names and links. */
export default function EmojiDemo() {
  useHeader({ title: '表情' });
  return (
    <PageContainer style={styles.page}>
      <ZText numberOfLines={4} style={styles.text}>
        {sample.split(special).map((piece, at) => {
          const picture = emojiReflection[piece];
          if (picture) {
            const uri = ImageRoots.CHAT_ICON + picture;
            // biome-ignore lint/suspicious/noArrayIndexKey: the text never changes
            return <Image key={at} source={{ uri }} style={styles.picture} />;
          }
          // A code without a picture, such as the one in the sample, matches the pattern too, so
          // the bracket test keeps it in plain colour.
          const isSpecial = special.test(piece) && !piece.startsWith('[');
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: the text never changes
            <ZText key={at} style={isSpecial && styles.special}>
              {piece}
            </ZText>
          );
        })}
      </ZText>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { padding: 15 },
  text: { fontSize: 15, lineHeight: 20 },
  picture: { width: 35, height: 35 },
  special: { color: Colors.link },
});
