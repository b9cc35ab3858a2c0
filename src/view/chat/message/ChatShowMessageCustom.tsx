/*
 * Draws a card message as a small box with an optional picture, a title, an optional line of text
 * and an optional label in its corner. Both the content and the tap come from viewOf, so nothing
 * here depends on the kind of card. A long press hands the whole message back to the caller.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { besideTail, type CellProps } from './cell';
import { viewOf } from './customCards';

/** Cards come from peers, whose texts may have any length. */
const longestText = 100;

/** A card of any kind: a person, an order, something on sale. */
export function ChatShowMessageCustom({ data, longPress }: CellProps) {
  // Only title is needed. A card without open is not announced as a button and does nothing on a
  // tap, yet still answers a long press.
  const { picture, title, text, label, open } = viewOf(data.customConvert);
  return (
    <Pressable
      role={open ? 'button' : undefined}
      onPress={open}
      onLongPress={() => longPress(data)}
      style={({ pressed }) => [styles.card, label && styles.labelled, pressed && styles.pressed]}
    >
      {picture ? <Image source={{ uri: picture }} style={styles.picture} /> : null}
      <View style={styles.texts}>
        <ZText numberOfLines={2} style={styles.title}>
          {title.slice(0, longestText)}
        </ZText>
        {text ? (
          <ZText numberOfLines={1} style={styles.text}>
            {text.slice(0, longestText)}
          </ZText>
        ) : null}
      </View>
      {label ? <ZText style={styles.label}>{label}</ZText> : null}
    </Pressable>
  );
}

/**
 * A labelled card is 100 high so that the picture still fits: 80 for it, 2 × 9 of padding and 2 ×
 * 1 of border.
 */
const styles = StyleSheet.create({
  card: {
    width: 200,
    height: 80,
    marginHorizontal: besideTail,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
    overflow: 'hidden',
  },
  labelled: { height: 100, padding: 9, alignItems: 'flex-start' },
  pressed: { opacity: 0.8 },
  picture: { width: 80, height: 80 },
  texts: { flex: 1, rowGap: 4, paddingLeft: 15, paddingRight: 8 },
  title: { fontSize: 15, lineHeight: 20 },
  text: { fontSize: 13, color: Colors.muted },
  label: { position: 'absolute', right: 10, bottom: 10, fontSize: 12 },
});
