import { nativeModule } from './nativeModule';

/** The toolkit removes its own splash screen with the first drawing. */
const splashScreen = nativeModule('SplashScreenNative', { hide() {} });

export const SplashScreen = { getInterface: () => splashScreen };
