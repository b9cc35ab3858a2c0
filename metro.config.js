import { getDefaultConfig } from 'expo/metro-config.js';
import { loadSharedCodeLate } from './scripts/sharedCode.js';

const config = getDefaultConfig(import.meta.dirname);

// What runs in Node only never reaches the app, and a changed journey reloads no page.
config.resolver.blockList = [config.resolver.blockList ?? []]
  .flat()
  .concat(/^(?!.*node_modules).*\/(sandbox|test|scripts|bench|dist)\/.*/);

// The browser's decoder of codes is shipped with the app.
config.resolver.assetExts.push('wasm');

// Some of what is cached names its files with their folders: another clone must not find it.
config.cacheVersion = import.meta.dirname;

// A Chinese character takes three bytes as it is, and six as an escape.
config.transformer.minifierConfig.output.ascii_only = false;

export default loadSharedCodeLate(config);
