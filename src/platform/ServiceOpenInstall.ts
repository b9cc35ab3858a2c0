import { Linking } from 'react-native';
import { machine } from '@/core/machine';
import { nativeModule } from './nativeModule';

interface Install {
  shareCode: string;
}

/** Takes the share code from the link that opened the app. Nobody counts installs here. */
const installAttribution = nativeModule('InstallAttribution', {
  async getInstall(): Promise<Install | string | null> {
    const link = await Linking.getInitialURL();
    const shareCode = /[?&]shareCode=([^&#]*)/.exec(link ?? '')?.[1];
    if (!shareCode) return '';
    const install = { shareCode: decodeURIComponent(shareCode) };
    return machine.os === 'ios' ? install : JSON.stringify(install);
  },
  async reportRegister(): Promise<void> {},
  async reportEffectPoint(_point: string, _value: number): Promise<void> {},
});

/**
 * Tells which shared link led to this install: as a record on iOS, as its JSON text elsewhere.
 * Without one the answer is `null` or empty.
 */
export const ServiceOpenInstall = {
  getInstall: () => installAttribution.getInstall(),
  reportRegister: () => installAttribution.reportRegister(),
  reportEffectPoint: (point: string, value: number) =>
    installAttribution.reportEffectPoint(point, value),
};
