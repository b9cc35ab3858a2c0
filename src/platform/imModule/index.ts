import { NativeEventEmitter, NativeModules } from 'react-native';
import type { IMEvents, IMModule } from './IMModule';
import { startStandIn } from './standIn';

/** The phone's own chat module where one is registered, else the one that speaks to the sandbox. */
export function imModule(): { host: IMModule; events: IMEvents } {
  const native = NativeModules.TIMHost;
  if (native) return { host: native, events: new NativeEventEmitter(native) };
  const standIn = startStandIn();
  return { host: standIn, events: standIn };
}
