import { BackHandler } from 'react-native';
import { closeTopLayer, hasLayers } from '@/core/layers';
import { machine } from '@/core/machine';
import { BackKeyListener } from '@/platform/BackKeyListener';
import { stack } from './stack';

/** Closes the top layer, else the top screen; on the first screen the app goes to the background. */
function pressBackKey(): void {
  if (hasLayers()) closeTopLayer();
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

/**
 * A browser goes back only where it has been, so the page keeps steps behind itself: several,
 * because quick presses come faster than the page can take the step back.
 */
function listenToBrowser() {
  const takeStep = () => history.pushState('app', '');
  const onBack = () => {
    takeStep();
    pressBackKey();
  };
  if (history.state !== 'app') for (let step = 0; step < 5; step++) takeStep();
  window.addEventListener('popstate', onBack);
  return { remove: () => window.removeEventListener('popstate', onBack) };
}
