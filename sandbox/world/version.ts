import { CheckAppVersionInfo } from '../../src/service/ServiceUser';
import { addControls } from '../control';

/** What the version checks answer. */
export const newestVersion = new CheckAppVersionInfo();

addControls({
  version: (info: Partial<CheckAppVersionInfo>) => Object.assign(newestVersion, info),
});
