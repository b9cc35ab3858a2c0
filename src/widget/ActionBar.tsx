/*
 * Lays out a strip of fixed height whose children share its width by flex. A picture button counts
 * 1 and a wide one 2 unless told otherwise. Both centre their content in the same way and call the
 * handler without the press event.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { Colors } from './theme';
import { ZText } from './ZText';

/** The bar at the foot of a page about something on offer, filled to its edges. */
export const ActionBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

interface ActionProps {
  text: string;
  onPress?: () => void;
}

export const PictureAction = ({
  text,
  source,
  onPress,
}: ActionProps & { source: ImageSourcePropType }) => (
  <Pressable role="button" style={styles.action} onPress={() => onPress?.()}>
    <Image source={source} accessible={false} style={styles.picture} />
    <ZText style={styles.caption}>{text}</ZText>
  </Pressable>
);

interface WideActionProps extends ActionProps {
  color: string;
  /** In widths of a `PictureAction`. */
  width?: number;
  disabled?: boolean;
}

/**
 * Beside one `PictureAction`, the default width gives flex 2 against 1, so two thirds of the bar.
 * While disabled, the theme's colour replaces `color` and presses are ignored.
 */
export const WideAction = ({ text, color, width = 2, disabled, onPress }: WideActionProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    style={[
      styles.action,
      { flex: width, backgroundColor: disabled ? Colors.buttonDisabled : color },
    ]}
    onPress={() => onPress?.()}
  >
    <ZText style={styles.wideText}>{text}</ZText>
  </Pressable>
);

/**
 * Includes the hairline on top, since React Native counts borders as part of the height.
 */
export const actionBarHeight = 50;

const styles = StyleSheet.create({
  bar: {
    height: actionBarHeight,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 2 },
  picture: { width: 22, height: 22 },
  caption: { fontSize: 11 },
  wideText: { fontSize: 16, fontWeight: '600', color: Colors.surface },
});
