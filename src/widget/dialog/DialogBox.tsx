/*
 * Draws a box with the given content above a row of buttons. It keeps no state and closes nothing:
 * a press only calls the button's `onPress`, so the dialog around it has to pass handlers that
 * dismiss.
 */
import { Fragment, type ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '../theme';
import { ZText } from '../ZText';

interface DialogBoxProps {
  children: ReactNode;
  /**
   * `text` is also the React key, so two buttons of one box need different texts.
   */
  buttons: { text: string; color?: string; size?: number; onPress: () => void }[];
  /**
   * Applied after the box's own style and so wins over it; `ConfirmModalContent` sets its width
   * this way.
   */
  style?: StyleProp<ViewStyle>;
}

/** The white box of the app's dialogs, with its buttons side by side at the bottom. */
export function DialogBox({ children, buttons, style }: DialogBoxProps) {
  // `onPress` is called without the press event, so a handler with an optional parameter does not
  // take the event for it.
  return (
    <View style={[styles.box, style]}>
      <View style={styles.message}>{children}</View>
      <View style={styles.buttons}>
        {buttons.map(({ text, color = Colors.link, size = 16, onPress }, at) => (
          <Fragment key={text}>
            {at > 0 ? <View style={styles.divider} /> : null}
            <Pressable role="button" style={styles.button} onPress={() => onPress()}>
              <ZText style={{ color, fontSize: size }}>{text}</ZText>
            </Pressable>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * The buttons share the width equally: two of them in 307, with a divider of 1, get 153 each. With
 * little content the message area grows to 105, which keeps the buttons at the bottom of the 150.
 */
const styles = StyleSheet.create({
  box: { width: 307, minHeight: 150, borderRadius: 6, backgroundColor: Colors.surface },
  message: { flexGrow: 1, padding: 15, justifyContent: 'center' },
  buttons: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 0.5,
    borderColor: Colors.line,
  },
  button: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  divider: { width: 1, height: 28, backgroundColor: Colors.line },
});
