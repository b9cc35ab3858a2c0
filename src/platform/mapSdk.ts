import { nativeModule } from './nativeModule';

/** Our own maps need no key and nothing to start with. */
export const mapSdk = nativeModule('MapSdk', {
  async init(_key?: string): Promise<void> {},
});
