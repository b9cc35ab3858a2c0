import { initialWindowMetrics } from 'react-native-safe-area-context';

/** How far the phone's own bars and notch reach into the window, held upright. Layers over the app lie below them. */
export const edges = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };
