import { createHash } from 'node:crypto';
import { dirname, relative, sep } from 'node:path';

/** What no more features than these need travels with each of them, and not to everybody. */
const fewFeatures = 3;

/** Names a chunk in the loader's table: the end of its checksum, or the whole of a bare module's name. */
const keyOf = (chunk) => chunk.replace(/^.*(\w{8})\.js$/, '$1');

/**
 * Runs in the page: fetches the common code, then the feature's, then the chunk. Code that stood
 * there before what it needs could be run too early, and would stay broken from then on.
 * A late module that others import outright has no chunk, and the build leaves it without an
 * address: it gets a bare one, which leads to its feature's file.
 */
const loader = ({ common, features, bare }) => `
(() => {
  const features = Object.entries(${JSON.stringify(features)});
  const keyOf = ${keyOf};
  const define = __d;
  __d = (factory, id, needs) => {
    if (needs?.paths) needs.paths = { ...${JSON.stringify(bare)}, ...needs.paths };
    define(factory, id, needs);
  };
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set(load) {
      const common = () => load(${JSON.stringify(common)});
      addEventListener('load', () => setTimeout(() => common().catch(() => {}), 1000));
      this.loadChunk = async (chunk) => {
        await common();
        for (const [file, keys] of features) if (keys.includes(keyOf(chunk))) await load(file);
        if (chunk.endsWith('.js')) await load(chunk);
      };
    },
    get() {
      return this.loadChunk;
    },
  });
})();`;

const checksum = (source) => createHash('md5').update(source).digest('hex');

function fail(reason) {
  throw new Error(`sharedCode.js no longer fits the web build: ${reason}`);
}

/** The code of each module of a script, by its id. */
function modulesOf({ source, metadata }) {
  // Its source map, where one is asked for, does not fit the new files.
  const codes = source.replace(/\n\/\/# .*/g, '').split(/\n(?=__d\()/);
  const idOf = (code) => Number(/\},(\d+),(\[[\d,nul]*\]|\{".*\})\);\s*$/.exec(code)?.[1]);
  const modules = new Map(codes.map((code) => [idOf(code), code]));
  if (modules.size !== metadata.modulePaths.length || modules.has(Number.NaN)) {
    fail('the modules of the shared file cannot be told apart');
  }
  return modules;
}

const importsOf = (module, areLate) =>
  [...(module?.dependencies.values() ?? [])]
    .filter(({ absolutePath, data }) => absolutePath && Boolean(data.data.asyncType) === areLate)
    .map(({ absolutePath }) => absolutePath);

/** For each module that is loaded late, all that it imports outright, however indirectly. */
function lateModules({ dependencies }) {
  const late = new Set([...dependencies.values()].flatMap((module) => importsOf(module, true)));
  return [...late].map((path) => {
    const needs = new Set([path]);
    for (const each of needs) {
      for (const next of importsOf(dependencies.get(each), false)) needs.add(next);
    }
    return { path, needs };
  });
}

/** Leaves in the shared file what many features need, and gives each feature a file with its rest. */
function splitByFeature(shared, scripts, graph, { projectRoot, createModuleId }) {
  const modules = modulesOf(shared);
  const users = new Map(shared.metadata.modulePaths.map((path) => [path, new Set()]));
  const codeOf = (paths) =>
    paths
      .map((path) => modules.get(createModuleId(path)) ?? fail(`no code for ${path}`))
      .join('\n');
  const keys = new Map();
  const bare = {};

  for (const { path, needs } of lateModules(graph)) {
    // As `src/view/chat`, whatever folders that has.
    const feature = relative(projectRoot, dirname(path)).split(sep).slice(0, 3).join('-');
    for (const need of needs) users.get(need)?.add(feature);
    const id = createModuleId(path);
    if (users.has(path)) bare[id] = `#${id}`;
    const chunk = scripts.find(
      ({ metadata }) => metadata.isAsync && metadata.modulePaths.includes(path),
    );
    const address = bare[id] ?? chunk?.filename;
    if (address) keys.set(feature, [...(keys.get(feature) ?? []), keyOf(address)]);
  }

  const fileOf = (name, isWanted) => {
    const modulePaths = [...users.keys()].filter((path) => isWanted(users.get(path))).sort();
    const source = codeOf(modulePaths);
    const filename = `${dirname(shared.filename)}/${name}-${checksum(source)}.js`;
    return {
      ...shared,
      filename,
      source,
      metadata: { ...shared.metadata, modulePaths, isAsync: true },
    };
  };
  const common = fileOf('__common', ({ size }) => size > fewFeatures);
  const files = [common];
  const features = {};
  for (const [feature, chunks] of keys) {
    const name = `__${feature.split('-').at(-1)}`;
    const file = fileOf(name, (all) => all.size <= fewFeatures && all.has(feature));
    if (!file.source) continue;
    files.push(file);
    features[`/${file.filename}`] = [...(features[`/${file.filename}`] ?? []), ...chunks];
  }
  return { files, table: { common: `/${common.filename}`, features, bare } };
}

/**
 * The web build puts what any two screens share into one file and loads it before anything is
 * drawn, so that the start would grow with every screen. Here the start does without it, and a
 * screen waits only for what is common and for what its own feature shares.
 */
export function loadSharedCodeLate(config) {
  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (...input) => {
    const output = await serialize(...input);
    const [, , graph, options] = input;
    const { platform, dev, customTransformOptions } = graph.transformOptions;
    // The pages that phones show in web views are web builds too, of one file each.
    if (platform !== 'web' || dev || customTransformOptions?.dom) return output;

    const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
    const named = (name) =>
      scripts.find(({ filename }) => filename.includes(`/${name}-`)) ?? fail(`no file ${name}`);
    const shared = named('__common');
    const runtime = named('__expo-metro-runtime');
    const { files, table } = splitByFeature(shared, scripts, graph, options);

    runtime.source += loader(table);
    const filename = runtime.filename.replace(/-\w+\.js$/, `-${checksum(runtime.source)}.js`);
    output.artifacts = [...output.artifacts.filter((each) => each !== shared), ...files];
    for (const { metadata } of [...scripts, ...files]) {
      metadata.requires = metadata.requires
        .filter((required) => required !== shared.filename)
        .map((required) => (required === runtime.filename ? filename : required));
    }
    runtime.filename = filename;
    return output;
  };
  return config;
}
