import { createContext, use, useEffect, useState } from 'react';
import { Keyboard, type KeyboardMetrics, Platform } from 'react-native';
import { edges } from './page/edges';

const isIos = Platform.OS === 'ios';

/** iOS counts the phone's own controls below the keyboard as part of it. */
const heightOf = (keyboard: KeyboardMetrics | undefined) =>
  keyboard ? keyboard.height - (isIos ? edges.bottom : 0) : 0;

/** How far the keyboard reaches above the phone's own lower bar. A browser makes room by itself. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(() => heightOf(Keyboard.metrics?.()));
  useEffect(() => {
    const shown = Keyboard.addListener(
      isIos ? 'keyboardWillShow' : 'keyboardDidShow',
      ({ endCoordinates }) => setHeight(heightOf(endCoordinates)),
    );
    const hidden = Keyboard.addListener(isIos ? 'keyboardWillHide' : 'keyboardDidHide', () =>
      setHeight(0),
    );
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height;
}

/** Whether a view around this one has made room for the keyboard. */
export const AboveKeyboard = createContext(false);

/** How much of the keyboard is left for this view to make room for. */
export function useKeyboardCover(): number {
  const height = useKeyboardHeight();
  return use(AboveKeyboard) ? 0 : height;
}
