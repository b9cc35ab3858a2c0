/*
 * Wraps a list in a frame and slides a wheel into view from above when the list is pulled down.
 * During a pull the finger sets `progress` directly; once it lifts, the effect takes over and
 * moves the wheel to where `refreshing` says it belongs. The parent owns `refreshing`: a long
 * enough pull merely calls `onRefresh`.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useDrag } from '../gesture/useDrag.web';
import { Colors } from '../theme';

interface PullRefreshProps {
  refreshing: boolean;
  onRefresh?: () => void;
  /** The list puts itself in here, with its own style. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How far a pull must go to refresh the list. */
const pullLength = 60;

/** Browsers have no pull indicator of their own: this one answers finger and mouse. */
export function PullRefresh({ refreshing, onRefresh, style, children }: PullRefreshProps) {
  const [isPulled, setIsPulled] = useState(false);
  // 0: hidden above the list; 1: in view.
  const [progress] = useState(() => new Animated.Value(0));

  const { ref } = useDrag({
    claims: (dx, dy) => {
      // The list must stay the first child of the frame, ahead of the indicator, for its scroll
      // position to be found here.
      const list = (ref.current as unknown as HTMLElement | null)?.firstElementChild;
      // Anywhere but at the top of the list, a downward drag has to remain plain scrolling.
      return !refreshing && dy > Math.abs(dx) && !!list && list.scrollTop <= 0;
    },
    onMove: (_dx, dy) => {
      setIsPulled(true);
      // A pull of 30 gives 0.5; from 90 on it stays at 1.5, so the wheel goes a little beyond its
      // resting place and stops.
      progress.setValue(Math.min(Math.max(dy / pullLength, 0), 1.5));
    },
    onEnd: (_dx, dy) => {
      setIsPulled(false);
      if (dy >= pullLength) onRefresh?.();
    },
  });

  // While the finger pulls, an animation would fight it over `progress`. After a short pull this
  // takes the wheel back to 0.
  useEffect(() => {
    if (isPulled) return;
    const toValue = refreshing ? 1 : 0;
    Animated.timing(progress, { toValue, duration: 150, useNativeDriver: false }).start();
  }, [isPulled, refreshing, progress]);

  // Half way, at 0.5, the wheel stands at -16. At -44 it lies wholly above the frame, which clips
  // it.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-44, 12] });
  return (
    <View ref={ref} style={[style, styles.frame]}>
      {children}
      <Animated.View
        aria-hidden={!refreshing}
        style={[styles.indicator, { transform: [{ translateY }] }]}
      >
        <ActivityIndicator
          size={20}
          color={Colors.brand}
          animating={refreshing}
          hidesWhenStopped={false}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  indicator: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.surface,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
