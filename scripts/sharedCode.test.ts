/*
 * Runs `loadSharedCodeLate` on a small made-up build and plays the outcome in a `node:vm` context
 * that acts as the page. One table of imports feeds both the dependency graph and the scripts, so
 * the two agree on paths and ids. The serializer changes the runtime and start scripts in place,
 * which is why they are read again after the build. The page notes each module as it is defined,
 * and the tests compare that order.
 */
import { createContext, runInContext } from 'node:vm';
import { expect, test } from 'vitest';
import { loadSharedCodeLate } from './sharedCode';

/** Each module with what it imports; `~` marks what is imported late. */
const imports: Record<string, string[]> = {
  index: ['~chat/Chat', '~chat/Emoji', '~chat/Card', '~pay/Pay', '~shop/Shop', '~mine/Mine'],
  'chat/Chat': ['Row', 'chat/Bubble', 'chat/Card'],
  'chat/Emoji': ['chat/Bubble'],
  'chat/Card': ['Row'],
  'chat/Bubble': [],
  'pay/Pay': ['Row', 'Price'],
  'shop/Shop': ['Row', 'Price'],
  'mine/Mine': ['Row'],
  Row: [],
  Price: [],
};
const names = Object.keys(imports);
const pathOf = (name: string) => `/app/src/view/${name.replace('~', '')}`;
/**
 * An id is the place in `imports`: `index` is 0, `chat/Card` 3, `Row` 8. Reordering the table
 * changes ids and file names, but both sides follow.
 */
const createModuleId = (path: string) => names.map(pathOf).indexOf(path);
const idOf = (name: string) => createModuleId(pathOf(name));

const graph = {
  transformOptions: { platform: 'web', dev: false },
  dependencies: new Map(
    Object.entries(imports).map(([name, needs]) => [
      pathOf(name),
      {
        dependencies: needs.map((need) => ({
          absolutePath: pathOf(need),
          data: { data: { asyncType: need.startsWith('~') ? 'async' : null } },
        })),
      },
    ]),
  ),
};

/**
 * The digits stand in for a checksum and differ by first module: `chat/Chat` has id 1, so its key
 * is `00000002`. Each module needs its own line, because the shared file is split before every
 * `__d(`.
 */
const script = (name: string, modules: string[], isAsync = false, requires: string[] = []) => ({
  type: 'js',
  filename: `js/${name}-${String(idOf(modules[0] ?? '') + 1).padStart(32, '0')}.js`,
  source: modules.map((each) => `__d(function(){},${idOf(each)},{"paths":{}});`).join('\n'),
  metadata: { requires, isAsync, modulePaths: modules.map(pathOf) },
});
type Script = ReturnType<typeof script>;

async function build(artifacts: Script[]): Promise<Script[]> {
  const config = { serializer: { customSerializer: async () => ({ artifacts }) } };
  const { customSerializer } = loadSharedCodeLate(config).serializer;
  return (await customSerializer('', [], graph, { projectRoot: '/app', createModuleId })).artifacts;
}

/** Starts a page, imports a module late, and answers the modules in the order of their arrival. */
async function open(name: string): Promise<string[]> {
  const runtime = script('__expo-metro-runtime', []);
  const shared = script('__common', ['Row', 'Price', 'chat/Bubble', 'chat/Card']);
  const start = script('index', ['index'], false, [runtime.filename, shared.filename]);
  const chunks = ['chat/Chat', 'chat/Emoji', 'pay/Pay', 'shop/Shop', 'mine/Mine'];
  const files = await build([
    runtime,
    shared,
    start,
    ...chunks.map((it) => script(it, [it], true)),
  ]);
  // The start no longer requires the shared file, and follows the runtime to its new name.
  expect(start.metadata.requires).toEqual([runtime.filename]);

  const arrived: string[] = [];
  let addresses: Record<number, string> = {};
  // The `load` listener is ignored, so the common code arrives only because an import asks for it.
  const page = createContext({
    addEventListener() {},
    __d(_: unknown, id: number, { paths }: { paths: typeof addresses }) {
      arrived.push(names[id] ?? '');
      addresses = paths;
    },
    // The delay would reveal a loader that does not wait: the feature's file would overtake the
    // common one.
    async load(address: string) {
      // The common file is the slowest.
      await new Promise((done) => setTimeout(done, address.includes('__common') ? 10 : 0));
      const file = files.find(({ filename }) => `/${filename}` === address);
      runInContext(file?.source ?? 'throw new Error("not found")', page);
    },
  });
  // The loader must come first: it wraps `__d` and catches the assignment of `__loadBundleAsync`.
  runInContext(`${runtime.source} __loadBundleAsync = load; ${start.source}`, page);
  // `chat/Card` is in the shared file and gets the bare address `#3`; the others go by their
  // chunk's name.
  const address = addresses[idOf(name)] ?? `/${script(name, [name]).filename}`;
  await runInContext(`__loadBundleAsync('${address}')`, page);
  return arrived;
}

// `Row` serves four features, more than the limit of three, and is common. `Price` serves two, so
// pay and shop each carry a copy. Asking for `chat/Card` brings `chat/Bubble` too, as a feature's
// file comes whole.
test.each([
  ['mine/Mine', ['Row', 'mine/Mine']],
  ['pay/Pay', ['Row', 'Price', 'pay/Pay']],
  ['shop/Shop', ['Row', 'Price', 'shop/Shop']],
  ['chat/Chat', ['Row', 'chat/Bubble', 'chat/Card', 'chat/Chat']],
  // Imported both late and outright, it has no file of its own.
  ['chat/Card', ['Row', 'chat/Bubble', 'chat/Card']],
])('%s comes after the common code and that of its own feature alone', async (name, modules) => {
  expect(await open(name)).toEqual(['index', ...modules]);
});

test('a build that looks otherwise than expected fails', async () => {
  const runtime = script('__expo-metro-runtime', []);
  await expect(build([runtime])).rejects.toThrow('no file __common');
  // Without any `__d(` the source stays one piece with no id, against two module paths.
  const shared = { ...script('__common', ['Row', 'Price']), source: 'define(1); define(2);' };
  await expect(build([runtime, shared])).rejects.toThrow('cannot be told apart');
});
