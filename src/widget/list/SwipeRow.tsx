import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { isMeantSwipe } from '../gesture/drag';
import { useDrag } from '../gesture/useDrag';
import { useLatest } from '../useLatest';

interface SwipeRowProps {
  /** What the row uncovers at its right end. */
  renderActions: () => ReactNode;
  /** How wide the row opens. */
  maxSwipeDistance: number;
  /** True: a closed row does not even give a little when it is swiped to the right. */
  preventSwipeRight?: boolean;
  preventSwipeLeft?: boolean;
  /** Hints at the actions by opening a little, once. */
  bounces?: boolean;
  /** Hands over what closes the row again. */
  onOpen: (close: () => void) => void;
  onClose: () => void;
  children: ReactNode;
}

const give = 30;
const useNativeDriver = Platform.OS !== 'web';

/** A row that is swiped to the left to uncover its actions. */
export function SwipeRow(props: SwipeRowProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const isOpen = useRef(false);
  // Covered actions are not drawn: nobody should read or press what cannot be seen.
  const [actions, setActions] = useState<'covered' | 'shown' | 'leaving'>('covered');
  const latest = useLatest(props);

  const settle = (opens: boolean) => {
    const { maxSwipeDistance, onOpen, onClose } = latest.current;
    const toValue = opens ? -maxSwipeDistance : 0;
    // The next row may open meanwhile: only its actions are read out then.
    setActions((now) => (opens ? 'shown' : now === 'shown' ? 'leaving' : now));
    Animated.timing(offset, { toValue, duration: 200, useNativeDriver }).start(
      ({ finished }) => finished && !opens && setActions('covered'),
    );
    if (opens === isOpen.current) return;
    isOpen.current = opens;
    if (opens) onOpen(() => settle(false));
    else onClose();
  };

  const drag = useDrag({
    claims: (dx, dy) => {
      const isAllowed =
        dx < 0 ? !props.preventSwipeLeft : isOpen.current || !props.preventSwipeRight;
      return isAllowed && Math.abs(dx) > Math.abs(dy);
    },
    onMove: (dx) => {
      const { maxSwipeDistance, preventSwipeRight } = props;
      setActions('shown');
      const place = dx - (isOpen.current ? maxSwipeDistance : 0);
      offset.setValue(Math.min(Math.max(place, -maxSwipeDistance), preventSwipeRight ? 0 : give));
    },
    onEnd: (dx, _dy, speedX) => {
      const isMeant = isMeantSwipe(dx, speedX, props.maxSwipeDistance / 3);
      settle(isMeant ? dx < 0 : isOpen.current);
    },
  });

  useEffect(() => {
    if (!latest.current.bounces) return;
    setActions('shown');
    const move = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: 250, useNativeDriver });
    Animated.sequence([move(-give), move(0)]).start(
      ({ finished }) => finished && setActions('covered'),
    );
  }, [latest, offset]);

  // A row that is taken away while it is open has closed, too.
  useEffect(() => () => void (isOpen.current && latest.current.onClose()), [latest]);

  return (
    <View {...drag} style={styles.row}>
      {actions === 'covered' ? null : (
        <View aria-hidden={actions === 'leaving'} style={StyleSheet.absoluteFill}>
          {props.renderActions()}
        </View>
      )}
      <Animated.View style={{ transform: [{ translateX: offset }] }}>
        {props.children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { overflow: 'hidden' } });
