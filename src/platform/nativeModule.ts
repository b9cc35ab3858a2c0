import { NativeModules } from 'react-native';

/** What the native project registers under this name takes the place of our own stand-in. */
export const nativeModule = <T extends object>(name: string, standIn: T): T =>
  NativeModules[name] ?? standIn;
