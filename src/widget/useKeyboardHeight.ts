import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const isIos = Platform.OS === 'ios';

/** How much of the phone's window the keyboard covers. A browser makes room by itself. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    // iOS counts the edge below the app's window as part of the keyboard.
    const edge = isIos ? (initialWindowMetrics?.insets.bottom ?? 0) : 0;
    const shown = Keyboard.addListener(
      isIos ? 'keyboardWillShow' : 'keyboardDidShow',
      ({ endCoordinates }) => setHeight(endCoordinates.height - edge),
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
