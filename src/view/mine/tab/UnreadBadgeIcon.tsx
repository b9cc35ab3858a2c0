/*
 * Lays a red count over the corner of an image button and leaves it out when nothing is unread.
 * The count comes from `useUnreadCount`, and the remaining props go to the button untouched.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ImageButton, type ImageButtonProps } from '@/widget/ImageButton';
import { useUnreadCount } from '@/widget/page/useUnreadCount';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface UnreadBadgeIconProps extends ImageButtonProps {
  /**
   * Both styles are applied after the built-in ones, so they can override them.
   */
  redBoxStyle?: StyleProp<ViewStyle>;
  redNumStyle?: StyleProp<TextStyle>;
}

/** A picture button with the number of messages that wait in the inbox. */
export function UnreadBadgeIcon({ redBoxStyle, redNumStyle, ...button }: UnreadBadgeIconProps) {
  // Caps the number so that it fits the box: 120 unread messages are shown and read out as 99.
  const count = Math.min(useUnreadCount(), 99);
  return (
    <View>
      <ImageButton {...button} />
      {count > 0 ? (
        <View role="img" aria-label={`${count}条未读`} style={[styles.box, redBoxStyle]}>
          <ZText style={[styles.count, redNumStyle]}>{count}</ZText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * A radius of 9 on a box of 18 makes a circle. The box takes no touches, so a press on the number
 * reaches the button beneath it.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: Colors.red,
    pointerEvents: 'none',
  },
  count: { fontSize: 11, color: Colors.surface },
});
