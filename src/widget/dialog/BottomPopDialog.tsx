import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { edges } from '../page/edges';
import { Colors } from '../theme';
import { ModalLayer } from './ModalLayer';
import { useCoverTap } from './useCoverTap';

interface PopDialogProps {
  showModal: boolean;
  renderItem: ReactElement;
  /** A tap beside the content's own controls, or the back key. */
  pressDarkArea: () => void;
  /** Where the content comes to rest. */
  contentStyle?: StyleProp<ViewStyle>;
}

/** A sheet that rises from the bottom edge. Its owner opens and closes it. */
export function BottomPopDialog({
  showModal,
  renderItem,
  pressDarkArea,
  contentStyle = [styles.atBottom, { borderBottomWidth: edges.bottom }],
}: PopDialogProps) {
  const pressCover = useCoverTap(showModal, pressDarkArea);
  if (!showModal) return null;
  return (
    <ModalLayer onRequestClose={pressDarkArea}>
      <Pressable accessible={false} style={styles.darkArea} onPress={pressCover}>
        <Rising style={contentStyle}>{renderItem}</Rising>
      </Pressable>
    </ModalLayer>
  );
}

function Rising({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  const [offset] = useState(() => new Animated.Value(500));
  useEffect(() => {
    // Until the spring has ended, phones look for a press where the sheet has come from.
    const useNativeDriver = Platform.OS !== 'web';
    Animated.spring(offset, { toValue: 0, overshootClamping: true, useNativeDriver }).start();
  }, [offset]);

  // Without the clamp a gap would open under the sheet while the spring swings.
  const translateY = offset.interpolate({
    inputRange: [0, 500],
    outputRange: [0, 500],
    extrapolate: 'clamp',
  });
  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}

/** The same with a box that comes to rest in the middle of the screen. */
export const CenterPopDialog = (props: Omit<PopDialogProps, 'contentStyle'>) => (
  <BottomPopDialog {...props} contentStyle={styles.atCenter} />
);

const styles = StyleSheet.create({
  darkArea: { flex: 1, alignItems: 'center', backgroundColor: Colors.veil },
  atBottom: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    borderBottomColor: Colors.surface,
  },
  atCenter: { marginVertical: 'auto' },
});
