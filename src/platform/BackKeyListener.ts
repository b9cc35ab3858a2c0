import { BackHandler } from 'react-native';
import { nativeModule } from './nativeModule';

/** Leaving the root activity moves the app to the background; a browser page simply stays. */
const backKeyListener = nativeModule('BackKeyListener', {
  appGoBackground: () => BackHandler.exitApp(),
});

export const BackKeyListener = { getInterface: () => backKeyListener };
