import { addNetworkStateListener, NetworkStateType } from 'expo-network';
import { machine } from '@/core/machine';

/** Only `NONE` is certain: behind a VPN a phone that is online may look as if it were not. */
export const followNetwork = () =>
  addNetworkStateListener(({ type }) => {
    machine.isOffline = type === NetworkStateType.NONE;
  });
