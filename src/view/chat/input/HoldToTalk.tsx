import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';

import { edges } from '@/widget/page/edges';
import { Colors, ScreenDimensions } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

export type RecorderAction = (isPressing: boolean, isCancelled: boolean) => void;

/** A finger further above the bottom edge than this takes the message back. */
const cancelDistance = 70 + edges.bottom;

/** Records for as long as it is held. It tells of every move whether letting go would cancel. */
export function HoldToTalk({ recorderAction }: { recorderAction: RecorderAction }) {
  const [isPressed, setPressed] = useState(false);
  const isCancelled = useRef(false);

  const move = ({ nativeEvent }: GestureResponderEvent) => {
    isCancelled.current = nativeEvent.pageY < ScreenDimensions().height - cancelDistance;
    recorderAction(true, isCancelled.current);
  };
  const release = () => {
    setPressed(false);
    recorderAction(false, isCancelled.current);
  };

  return (
    <View
      role="button"
      style={[styles.box, isPressed && styles.pressed]}
      onStartShouldSetResponder={() => true}
      // A long touch opens a browser's own menu, which would take the touch away.
      onResponderTerminationRequest={() => false}
      onResponderGrant={() => {
        isCancelled.current = false;
        setPressed(true);
        recorderAction(true, false);
      }}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={release}
    >
      <ZText style={styles.text}>{isPressed ? '松开结束' : '按住说话'}</ZText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.disabled,
    backgroundColor: Colors.surface,
    userSelect: 'none',
    // Else a browser takes the sliding finger for scrolling.
    ...({ touchAction: 'none' } as ViewStyle),
  },
  pressed: { backgroundColor: Colors.line },
  text: { fontSize: 15, fontWeight: '500' },
});
