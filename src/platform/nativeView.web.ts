/*
 * No name has a native view here, so callers get `undefined`.
 */
import type * as phone from './nativeView';

export const nativeView: typeof phone.nativeView = () => undefined;
