import { initialWindowMetrics } from 'react-native-safe-area-context';

/**
 * How far the phone's own bars and notch reach into the window, held upright. Layers over the app lie
 * below them. Android may know it only when it first draws the app: what is loaded by then reads it late.
 */
export const edges = { top: 0, bottom: 0, ...initialWindowMetrics?.insets };
