import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Colors } from '@/widget/theme';

/** The shape behind a text or a voice message; it fills its parent. */
export const ChatBubbleBackground = ({ isMe }: { isMe: boolean }) => (
  <>
    <View style={[styles.body, isMe ? styles.own : styles.other]} />
    {isMe ? ownTail : otherTail}
  </>
);

/** The other side's messages have their tail at the top left, the user's own at the top right. */
const tailWidth = 8;
const colors = { own: Colors.link, other: Colors.ground };

const styles = StyleSheet.create({
  body: { position: 'absolute', top: 0, bottom: 0, borderRadius: 4 },
  other: { left: tailWidth, right: 0, borderTopLeftRadius: 0, backgroundColor: colors.other },
  own: { left: 0, right: tailWidth, borderTopRightRadius: 0, backgroundColor: colors.own },
  otherTail: { position: 'absolute', left: 0 },
  ownTail: { position: 'absolute', right: 0 },
});

// Each reaches under the body by 1, so that no seam shows.
const otherTail = (
  <Svg width={tailWidth + 1} height={12} style={styles.otherTail}>
    <Path d="M9 0H4Q0 0 3 3L6 6Q8 8 8 12H9Z" fill={colors.other} />
  </Svg>
);
const ownTail = (
  <Svg width={tailWidth + 1} height={12} style={styles.ownTail}>
    <Path d="M0 0H5Q9 0 6 3L3 6Q1 8 1 12H0Z" fill={colors.own} />
  </Svg>
);
