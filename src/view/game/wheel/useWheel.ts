/*
 * Turns an animated value into a wheel that spins until a promise names its angle, then slows down
 * to rest there. Short linear turns repeat while the answer is open; one long eased turn follows.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import { animationInterval, easingOf, slowdownTo } from './slowdown';

/**
 * The web has no native animation driver.
 */
const useNativeDriver = Platform.OS !== 'web';

/** A wheel that turns fast until it is told where to stop. */
export function useWheel() {
  const [rotation] = useState(() => new Animated.Value(0));
  // Where the wheel came to rest last, and where the next run begins.
  const startDeg = useRef(0);
  useEffect(() => () => rotation.stopAnimation(), [rotation]);

  // Resolves with false when the animation is cut short, as by `stopAnimation` on unmounting.
  function turn(from: number, toValue: number, duration: number, easing = Easing.linear) {
    rotation.setValue(from);
    return new Promise<boolean>((resolve) =>
      Animated.timing(rotation, { toValue, duration, easing, useNativeDriver }).start(
        ({ finished }) => resolve(finished),
      ),
    );
  }

  return {
    rotate: rotation.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] }),

    /** Answers whether the wheel has come to rest; it does not when its screen closes. */
    async runTo(stop: Promise<number>): Promise<boolean> {
      let angle: number | undefined;
      void stop.then((known) => {
        angle = known;
      });
      // At least one turn runs even if the answer is already there. The loop ends only when `stop`
      // resolves, so `stop` must not reject.
      do {
        if (!(await turn(startDeg.current, 360, animationInterval))) return false;
      } while (angle === undefined);

      // For 45 degrees the slowdown starts at 45 - 39.81 = 5.19 and ends near 4005. Its 200 steps
      // of 25 ms take 5 seconds.
      const rotations = slowdownTo(angle);
      startDeg.current = rotations.at(-1) ?? 0;
      const duration = (rotations.length - 1) * animationInterval;
      return turn(rotations[0] ?? 0, startDeg.current, duration, easingOf(rotations));
    },
  };
}
