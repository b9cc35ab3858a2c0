import { addNetworkStateListener } from 'expo-network';
import { NativeEventEmitter, NativeModules } from 'react-native';
import { AppStateService } from '../AppStateService';
import { saveToGallery } from '../gallery';
import type { IMEvents, IMModule } from './IMModule';
import { startStandIn } from './standIn';

function onWake(callback: () => void): void {
  addNetworkStateListener(({ isConnected }) => isConnected && callback());
  AppStateService.addAppStateChangeCallback((state) => state === 'active' && callback());
}

/** The phone's own chat module where one is registered, else the one that speaks to the sandbox. */
export function imModule(): { host: IMModule; events: IMEvents } {
  const native = NativeModules.TIMHost;
  if (native) return { host: native, events: new NativeEventEmitter(native) };
  const standIn = startStandIn({ savePicture: saveToGallery, onWake });
  return { host: standIn, events: standIn };
}
