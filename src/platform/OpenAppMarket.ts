import { readDeviceFacts } from './deviceFacts';
import { nativeModule } from './nativeModule';

const openAppMarket = nativeModule('OpenAppMarket', {
  getVersion: async () => (await readDeviceFacts()).readableVersion,
});

export const OpenAppMarket = {
  getInterface: () => openAppMarket,

  /** The version of the native app, or an empty text. */
  async getAppVersion(): Promise<string> {
    try {
      return await openAppMarket.getVersion();
    } catch (error) {
      console.log('getAppVersion:', error);
      return '';
    }
  },
};
