import type { ViewProps } from 'react-native';

/** The props of a view around something that scrolls. Fingers need no help. */
export const useMouseScroll = (): ViewProps => ({});
