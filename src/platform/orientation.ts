/*
 * Locks or frees the screen's orientation without making callers wait; a rejected request is
 * logged and doesn't reach them.
 */
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

const report = (error: unknown) => console.log('orientation:', error);

export const orientation = {
  lockToPortrait: () => void lockAsync(OrientationLock.PORTRAIT_UP).catch(report),
  lockToLandscape: () => void lockAsync(OrientationLock.LANDSCAPE).catch(report),
  unlockAllOrientations: () => void unlockAsync().catch(report),
};
