/*
 * Turns gestures and wheel turns into a scale and an offset for its children. Each input works out
 * a wanted sight from the current one; `place` passes it through `within` and stores the result,
 * then `look` shows it at once or `glide` animates to it. The sight lives in a ref and the
 * animated values change directly, so zooming needs no new render.
 */
import { type ReactNode, useRef, useState, type WheelEvent } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { type Sight, within, zoomAt } from './zoom';

interface ZoomViewProps {
  /** The size of the picture inside, which must fit in whole. */
  picture: { width: number; height: number };
  onLongPress: () => void;
  children: ReactNode;
}

const closer = 2.5;
/**
 * The native animation driver does not exist in browsers.
 */
const useNativeDriver = Platform.OS !== 'web';

/** A picture in it can be looked at closely: with two fingers, a double tap or the wheel. */
export default function ZoomView({ picture, onLongPress, children }: ZoomViewProps) {
  const frame = useRef({ width: 0, height: 0 });
  const sight = useRef<Sight>({ scale: 1, x: 0, y: 0 });
  const [scale] = useState(() => new Animated.Value(1));
  const [offset] = useState(() => new Animated.ValueXY());

  const place = (wanted: Sight) => {
    // What `within` returns is stored, not the wish, so the next gesture starts from what is
    // shown.
    sight.current = within(wanted, frame.current, picture);
    return sight.current;
  };
  const look = (wanted: Sight) => {
    const { x, y, ...next } = place(wanted);
    scale.setValue(next.scale);
    offset.setValue({ x, y });
  };
  /** Points of a gesture count from the upper left corner. */
  const zoom = (factor: number, x: number, y: number) => {
    const { width, height } = frame.current;
    // Moves the origin to the middle: in a frame 400 wide, x = 300 becomes 100.
    return zoomAt(sight.current, factor, { x: x - width / 2, y: y - height / 2 });
  };
  const glide = (wanted: Sight) => {
    // The stored sight is already the final one while the animation still runs.
    const { x, y, ...next } = place(wanted);
    const to = { duration: 200, useNativeDriver };
    Animated.parallel([
      Animated.timing(scale, { ...to, toValue: next.scale }),
      Animated.timing(offset, { ...to, toValue: { x, y } }),
    ]).start();
  };

  const gestures = Gesture.Simultaneous(
    Gesture.Pinch()
      .runOnJS(true)
      .onChange(({ scaleChange, focalX, focalY }) => look(zoom(scaleChange, focalX, focalY))),
    Gesture.Pan()
      .runOnJS(true)
      .onChange(({ changeX, changeY }) => {
        const { scale, x, y } = sight.current;
        look({ scale, x: x + changeX, y: y + changeY });
      }),
    Gesture.Tap()
      .runOnJS(true)
      .numberOfTaps(2)
      .onEnd(({ x, y }) => glide(zoom(sight.current.scale > 1 ? 0 : closer, x, y))),
    Gesture.LongPress().runOnJS(true).onStart(onLongPress),
  );

  /** Heard in browsers only. */
  const wheel: object = {
    onWheel: ({ deltaY, clientX, clientY, currentTarget }: WheelEvent<HTMLElement>) => {
      const { left, top } = currentTarget.getBoundingClientRect();
      // The exponential keeps the factor positive and makes opposite turns cancel out: a `deltaY`
      // of -300 gives about 2.72, and 300 gives about 0.37.
      look(zoom(Math.exp(-deltaY / 300), clientX - left, clientY - top));
    },
  };

  return (
    <GestureDetector gesture={gestures}>
      <View
        {...wheel}
        collapsable={false}
        onLayout={({ nativeEvent }) => {
          frame.current = nativeEvent.layout;
        }}
        style={styles.frame}
      >
        <Animated.View
          style={[styles.content, { transform: [...offset.getTranslateTransform(), { scale }] }]}
        >
          {children}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  content: { flex: 1, pointerEvents: 'none' },
});
