import { initialWindowMetrics } from 'react-native-safe-area-context';

/**
 * How far the phone's own bars and notch reach into the window, held upright. Layers over the app lie
 * below them. Android may tell it only when it draws the app: what is loaded before reads it on use.
 */
export const edges = { top: 0, bottom: 0, ...initialWindowMetrics?.insets };
