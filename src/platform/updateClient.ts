import { nativeModule } from './nativeModule';

/** Replaces the app's code while it is installed. Without such a service no package ever comes. */
export const updateClient = nativeModule('HotUpdate', {
  /** This is the first run of a freshly applied package. */
  isFirstTime: false,
  isRolledBack: false,
  /** Keeps the running package; the client goes back to the old one otherwise. */
  markSuccess() {},
});
