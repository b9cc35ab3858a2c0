import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

/**
 * Answers taps one at a time: none while the last one's action still runs, and none when it has
 * another screen on its way.
 */
export function useSingleTap(): (action: () => unknown) => Promise<void> {
  const navigation = useNavigation();
  const isBusy = useRef(false);
  return async (action) => {
    if (isBusy.current || !navigation.isFocused()) return;
    isBusy.current = true;
    try {
      await action();
    } finally {
      isBusy.current = false;
    }
  };
}
