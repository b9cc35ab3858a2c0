import { type ReactElement, useEffect, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, type ViewStyle } from 'react-native';

import { edges } from './edges';
import { ModalLayer } from './ModalLayer';
import { useCoverTap } from './useCoverTap';

interface PopDialogProps {
  showModal: boolean;
  renderItem: ReactElement;
  /** A tap beside the content's own controls, or the back key. */
  pressDarkArea: () => void;
  /** Where the content comes to rest. */
  contentStyle?: ViewStyle;
}

/** A sheet that rises from the bottom edge. Its owner opens and closes it. */
export function BottomPopDialog({
  showModal,
  renderItem,
  pressDarkArea,
  contentStyle = styles.atBottom,
}: PopDialogProps) {
  const [offset] = useState(() => new Animated.Value(500));
  const pressCover = useCoverTap(showModal, pressDarkArea);

  useEffect(() => {
    if (!showModal) return;
    offset.setValue(500);
    Animated.spring(offset, { toValue: 0, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [showModal, offset]);

  // Without the clamp a gap would open under the sheet while the spring swings.
  const translateY = offset.interpolate({
    inputRange: [0, 500],
    outputRange: [0, 500],
    extrapolate: 'clamp',
  });
  if (!showModal) return null;
  return (
    <ModalLayer onRequestClose={pressDarkArea}>
      <Pressable accessible={false} style={styles.darkArea} onPress={pressCover}>
        <Animated.View style={[contentStyle, { transform: [{ translateY }] }]}>
          {renderItem}
        </Animated.View>
      </Pressable>
    </ModalLayer>
  );
}

/** The same with a box that comes to rest in the middle of the screen. */
export const CenterPopDialog = (props: Omit<PopDialogProps, 'contentStyle'>) => (
  <BottomPopDialog {...props} contentStyle={styles.atCenter} />
);

const styles = StyleSheet.create({
  darkArea: { flex: 1, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  atBottom: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    borderBottomWidth: edges.bottom,
    borderBottomColor: '#fff',
  },
  atCenter: { marginVertical: 'auto' },
});
