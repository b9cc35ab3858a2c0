import { createHash } from 'node:crypto';

/**
 * Runs in the page: fetches the shared code before the first chunk, or once the start is over. A
 * chunk that stood there before it could be run too early, and would stay broken from then on.
 */
const loader = (url) => `
Object.defineProperty(globalThis, '__loadBundleAsync', {
  set(load) {
    const shared = () => load(${JSON.stringify(url)});
    addEventListener('load', () => setTimeout(() => shared().catch(() => {}), 1000));
    this.loadChunk = (chunk) => shared().then(() => load(chunk));
  },
  get() {
    return this.loadChunk;
  },
});`;

/**
 * The web build puts what several screens share into one file and loads it before anything is
 * drawn, so that the start would grow with every screen. Here the start does without it.
 */
export function loadSharedCodeLate(config) {
  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (...input) => {
    const output = await serialize(...input);
    const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
    const named = (name) => scripts.find(({ filename }) => filename.includes(`/${name}-`));
    const shared = named('__common');
    const runtime = named('__expo-metro-runtime');
    if (!shared || !runtime) return output;

    runtime.source += loader(`/${shared.filename}`);
    const hash = createHash('md5').update(runtime.source).digest('hex');
    const filename = runtime.filename.replace(/-\w+\.js$/, `-${hash}.js`);
    for (const { metadata } of scripts) {
      metadata.requires = metadata.requires
        .filter((required) => required !== shared.filename)
        .map((required) => (required === runtime.filename ? filename : required));
    }
    runtime.filename = filename;
    shared.metadata.isAsync = true;
    return output;
  };
  return config;
}
