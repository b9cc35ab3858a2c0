/*
 * Waits for an event that carries a callback and answers it with the picture source the user
 * picks. The callback held in state is also what keeps the sheet open: storing one opens it,
 * clearing it closes it. Cancelling clears it without a call, so the asker hears nothing.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { FeedbackEvents } from '../core/events';
import type { PictureSource } from '../platform/ImagePicker';
import { BottomPopDialog } from './BottomPopDialog';
import { useAppEvent } from './useAppEvent';
import { ZText } from './ZText';

type Choose = (source: PictureSource) => void;

/** Phones open no camera over a sheet that is still closing. */
const closingTime = 100;

/** Asks where a picture shall come from. Mounted once, over every screen. */
export function PickerSheet() {
  const [choose, setChoose] = useState<Choose>();
  // The setter would run a bare function as an updater, so `next` is wrapped to be stored
  // uncalled. A second request replaces the first.
  useAppEvent(FeedbackEvents.showPickerSheet, (next: Choose) => setChoose(() => next));

  const close = () => setChoose(undefined);
  const row = (label: string, source?: PictureSource) => (
    <Pressable
      role="button"
      style={[styles.row, source ? styles.choice : styles.cancel]}
      onPress={() => {
        close();
        // `choose` still holds the callback after `close`, as it belongs to the render that was
        // pressed.
        if (source) setTimeout(() => choose?.(source), closingTime);
      }}
    >
      <ZText style={styles.label}>{label}</ZText>
    </Pressable>
  );

  return (
    <BottomPopDialog
      showModal={choose !== undefined}
      pressDarkArea={close}
      renderItem={
        <View style={styles.sheet}>
          {row('拍照', 'camera')}
          {row('从手机相册选择', 'album')}
          {row('取消')}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#f2f2f2',
    overflow: 'hidden',
  },
  row: { height: 54, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  choice: { marginBottom: StyleSheet.hairlineWidth },
  cancel: { marginTop: 8 },
  label: { fontSize: 17 },
});
