/*
 * Turns each alert event into a dialog, waits for the button that was pressed and then runs that
 * button's handler. It draws nothing in its own place: `openDialog` passes the dialog to
 * `DialogHost`, which must be mounted too.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { type ShownAlert, showAlertEvent } from '@/platform/alert';
import { useAppEvent } from '../useAppEvent';
import { ZText } from '../ZText';
import { DialogBox } from './DialogBox';
import { openDialog } from './DialogHost';
import { ModalBase } from './ModalBase';

/** Draws what `showAlert` tells where the system has no alerts. */
export function AlertLayer() {
  // Each event waits for its own answer, so a second alert can open over the first.
  useAppEvent(showAlertEvent, async ({ title, message, buttons }: ShownAlert) => {
    // The cover takes no taps, which leaves the buttons and the back key. Both must call `answer`,
    // or the dialog would stay in the host and this would wait on.
    const pressed = await openDialog<ShownAlert['buttons'][number] | undefined>((answer) => (
      <ModalBase
        startsOpen
        coverClickable={false}
        onPressBack={() => answer(undefined)}
        renderContent={({ dismiss }) => (
          <DialogBox
            buttons={buttons.map((button) => ({
              text: button.text,
              // Answering removes the dialog from the host, so it waits for `dismiss` to finish
              // the closing animation.
              onPress: () => dismiss(() => answer(button)),
            }))}
          >
            <View style={styles.texts}>
              {title ? <ZText style={styles.title}>{title}</ZText> : null}
              {message ? (
                <ScrollView style={styles.room}>
                  <ZText style={styles.message}>{message}</ZText>
                </ScrollView>
              ) : null}
            </View>
          </DialogBox>
        )}
      />
    ));
    // Runs after the dialog has gone, so a handler can open the next one. The back key answers
    // `undefined` and runs no handler.
    pressed?.onPress?.();
  });
  return null;
}

const styles = StyleSheet.create({
  texts: { rowGap: 8 },
  title: { fontSize: 16, fontWeight: '500', textAlign: 'center' },
  // A long message must not push the buttons off the screen.
  room: { maxHeight: 360 },
  message: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
