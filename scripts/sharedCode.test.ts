import { createContext, runInContext } from 'node:vm';
import { expect, test, vi } from 'vitest';
import { loadSharedCodeLate } from './sharedCode';

const script = (name: string, requires: string[] = []) => ({
  type: 'js',
  filename: `js/${name}-0a1b.js`,
  source: '',
  metadata: { requires, isAsync: false },
});

test('a page fetches what screens share before the first of them, and not at its start', async () => {
  const [runtime, shared] = [script('__expo-metro-runtime'), script('__common')];
  const start = script('index', [runtime.filename, shared.filename]);
  const artifacts = [runtime, shared, start];
  const config = { serializer: { customSerializer: async () => ({ artifacts }) } };
  await loadSharedCodeLate(config).serializer.customSerializer();
  expect(start.metadata.requires).toEqual([runtime.filename]);

  let arrive = () => {};
  const load = vi.fn(() => new Promise<void>((done) => (arrive = done)));
  const page = createContext({ load, addEventListener: () => {} });
  runInContext(`${runtime.source} __loadBundleAsync = load; __loadBundleAsync('/Chat.js')`, page);
  expect(load.mock.calls).toEqual([[`/${shared.filename}`]]);
  arrive();
  await vi.waitFor(() => expect(load).toHaveBeenLastCalledWith('/Chat.js'));
});
