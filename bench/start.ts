/*
 * Compares the app's first visit with that of an almost empty app: how much script it loads and
 * how long it takes until words show. Both are built by the same tool and served by a sandbox
 * each, then visited in turn in one browser. The result is the ratio between the two, so that the
 * speed of the machine largely cancels out.
 */
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { appFolder, build, buildApp } from '../scripts/build';
import { findChromium } from '../scripts/chromium';
import { runSandbox } from '../scripts/sandbox';
import { budget, median } from '../scripts/statistics';

const emptyPage = `
import { NavigationContainer } from '@react-navigation/native';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const Page = () => <Text>Lumo</Text>;
const Home = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Page" component={Page} />
  </Tabs.Navigator>
);

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Home} />
    </Stack.Navigator>
  </NavigationContainer>
));
`;

/**
 * The empty app has no node_modules of its own. Metro must watch the folder of this project to
 * find the libraries there.
 */
const metroConfig = `
import { getDefaultConfig } from 'expo/metro-config.js';
const config = getDefaultConfig(import.meta.dirname);
config.watchFolders = [${JSON.stringify(join(process.cwd(), 'node_modules'))}];
export default config;
`;

/** An app with the same navigators and nothing in them, built the same way. */
async function buildEmpty(): Promise<string> {
  // mkdtemp makes only the last folder of its path, so 'dist' must exist before.
  await mkdir('dist', { recursive: true });
  const folder = await mkdtemp('dist/empty-');
  const files = {
    'package.json':
      '{ "name": "empty", "version": "1.0.0", "type": "module", "main": "index.tsx" }',
    'app.json': '{ "expo": { "name": "Empty", "slug": "empty", "platforms": ["web"] } }',
    'metro.config.js': metroConfig,
    'index.tsx': emptyPage,
  };
  for (const [name, text] of Object.entries(files)) await writeFile(join(folder, name), text);
  await build(`cd ${folder} && expo export --platform web --output-dir web`);
  return folder;
}

/** Runs in the page before the app. The launch screen has no words, the first screen does. */
function awaitFirstScreen() {
  // The observer sits on the document because #root does not exist yet when this runs.
  new MutationObserver((_, observer) => {
    if (!document.querySelector('#root')?.textContent?.trim()) return;
    Object.assign(globalThis, { firstScreen: performance.now() });
    // Without this, later changes would overwrite the time of the first screen.
    observer.disconnect();
  }).observe(document, { childList: true, subtree: true });
}

/** What a first visit loads and how long it takes until the first screen shows. */
async function visit(browser: Browser, url: string) {
  // A page made by the browser itself gets a context of its own, so nothing is cached from the
  // visit before.
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  // This must come before goto, or the first words could show unobserved.
  await page.addInitScript(awaitFirstScreen);
  await page.goto(url);
  // The function is called again until it returns something truthy, so undefined means to go on
  // waiting.
  const start = await page.waitForFunction(() => {
    const { firstScreen: time } = globalThis as { firstScreen?: number };
    if (!time) return undefined;
    const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    // A script counts if its loading began before the first screen, even if it ended later. Sizes
    // are those after unpacking, whatever compression the server uses.
    const scripts = loaded.filter((file) => file.name.endsWith('.js') && file.startTime < time);
    return { time, size: scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) };
  });
  const measured = await start.jsonValue();
  await page.close();
  return measured as NonNullable<typeof measured>;
}

export default async function measure(): Promise<string[]> {
  await buildApp();
  const folder = await buildEmpty();
  const app = await runSandbox(appFolder);
  const empty = await runSandbox(`${folder}/web`);
  const browser = await chromium.launch({ executablePath: findChromium() });
  const ratios: { time: number; size: number }[] = [];
  for (let round = 0; round < 11; round++) {
    const ours = await visit(browser, app.url);
    const least = await visit(browser, empty.url);
    // Round 0 only warms up the browser and the servers, so eleven rounds give ten ratios. Each
    // one pairs visits that directly follow each other, so that a slow spell of the machine
    // strikes both.
    if (round) ratios.push({ time: ours.time / least.time, size: ours.size / least.size });
  }
  await browser.close();
  app.stop();
  empty.stop();
  await rm(folder, { recursive: true });
  const told = (what: 'time' | 'size') => {
    const ratio = median(ratios.map((each) => each[what]));
    return `${ratio.toFixed(2)} × an empty page with the same navigators ${budget(ratio, 1.5)}`;
  };
  return [
    `script loaded before the first screen: ${told('size')}`,
    `time to the first screen: ${told('time')}`,
  ];
}
