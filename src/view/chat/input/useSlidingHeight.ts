import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** A height that slides to each new value. */
export function useSlidingHeight(toValue: number): Animated.Value {
  const [height] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    Animated.timing(height, { toValue, duration: 300, useNativeDriver: false }).start();
  }, [height, toValue]);
  return height;
}
