import { BackHandler } from 'react-native';
import { machine } from '../core/machine';
import { BackKeyListener } from '../platform/BackKeyListener';
import { stack } from './stack';

const layers: (() => void)[] = [];

/** For what lies over the screen: the back key closes the layer that opened last. */
export function onBackKey(close: () => void) {
  layers.push(close);
  return { remove: () => void layers.splice(layers.lastIndexOf(close), 1) };
}

/** Whether something lies over the screen. */
export const hasLayers = () => layers.length > 0;

/** Takes back every question that lies over the screens: the next user is not to answer it. */
export function closeLayers(): void {
  for (const close of [...layers].reverse()) close();
}

/** Closes the top layer, else the top screen; on the first screen the app goes to the background. */
function pressBackKey(): void {
  const close = layers.at(-1);
  if (close) close();
  else if (stack.navigation?.getRootState()?.index) stack.goBack();
  else BackKeyListener.getInterface().appGoBackground();
}

/** The phone's back key and the browser's back button do the same. */
export function listenToBackKey() {
  if (machine.isBrowser) return listenToBrowser();
  return BackHandler.addEventListener('hardwareBackPress', () => {
    pressBackKey();
    return true;
  });
}

/** A browser goes back only where it has been, so the page keeps one step behind itself. */
function listenToBrowser() {
  const takeStep = () => history.pushState('app', '');
  const onBack = () => {
    takeStep();
    pressBackKey();
  };
  if (history.state !== 'app') takeStep();
  window.addEventListener('popstate', onBack);
  return { remove: () => window.removeEventListener('popstate', onBack) };
}
