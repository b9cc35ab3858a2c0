import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppStateService } from '@/platform/AppStateService';

function subscribe(onChange: () => void) {
  AppStateService.addAppStateChangeCallback(onChange);
  return () => AppStateService.removeAppStateChangeCallback(onChange);
}

/** Whether the user sees this screen: no other covers it, and the app is in the foreground. */
export function useIsInFront(): boolean {
  const isActive = useSyncExternalStore(subscribe, AppStateService.isActive);
  return useIsFocused() && isActive;
}
