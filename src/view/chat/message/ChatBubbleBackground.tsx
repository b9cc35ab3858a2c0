import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

/** The tail beside the other side's messages, in a box of 8 × 12. */
const tail = 'M8 0L4 0Q0 0 3 3L6 6Q8 8 8 12Z';

/** The shape behind a text or a voice message; it fills its parent. */
export function ChatBubbleBackground({ isMe }: { isMe: boolean }) {
  const fill = isMe ? bubbleColors.own : bubbleColors.other;
  return (
    <View style={[StyleSheet.absoluteFill, isMe && styles.mirrored]}>
      <Svg width={8} height={12} style={styles.tail}>
        <Path d={tail} fill={fill} />
      </Svg>
      <View style={[styles.body, { backgroundColor: fill }]} />
    </View>
  );
}

const bubbleColors = { own: 'rgba(55, 161, 236, 0.84)', other: 'rgb(240, 240, 240)' };

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  tail: { position: 'absolute' },
  body: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 8,
    right: 0,
    borderRadius: 4,
    borderTopLeftRadius: 0,
  },
});
