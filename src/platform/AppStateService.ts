import { AppState } from 'react-native';

type AppStateCallback = (state: string) => void;

/** Tells whether the app is in front, and those who asked when that changes. */
export const AppStateService = {
  /** Empty until the state first changes. */
  appState: '',
  _appStateChangeCallback: [] as AppStateCallback[],

  addAppStateChangeCallback(callback: AppStateCallback): void {
    const callbacks = AppStateService._appStateChangeCallback;
    if (!callbacks.includes(callback)) callbacks.push(callback);
  },

  removeAppStateChangeCallback(callback: AppStateCallback): void {
    AppStateService._appStateChangeCallback = AppStateService._appStateChangeCallback.filter(
      (other) => other !== callback,
    );
  },

  /** An app that has just started is in front, too. */
  isActive: () => AppStateService.appState !== 'background',
};

AppState.addEventListener('change', (state) => {
  console.log('当前状态为:', state);
  AppStateService.appState = state;
  for (const callback of [...AppStateService._appStateChangeCallback]) callback(state);
});
AppState.addEventListener('memoryWarning', () => console.log('内存报警....'));
