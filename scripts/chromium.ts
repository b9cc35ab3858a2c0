/*
 * Finds a browser for the tests and installs what is missing. `installChromium` asks
 * `findChromium` first, then uses apt as root on a Debian system and Playwright's own installer
 * elsewhere. It answers undefined on success, otherwise the output of the command that failed.
 */
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import { run } from './run';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser to test with: the one named in `CHROMIUM`, one on the PATH, or Playwright's own. */
export function findChromium(): string | undefined {
  // Taken as it stands, without the check that the candidates below go through.
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  // The name outranks the folder: `chromium` in the last folder of the PATH comes before
  // `google-chrome` in the first.
  const candidates = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...candidates, chromium.executablePath()].find(isProgram);
}

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** Installs what the journeys need and this machine lacks: a browser, and letters for its texts. */
export async function installChromium(): Promise<string | undefined> {
  // `getuid` does not exist on Windows, hence the optional call.
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  const hasBrowser = findChromium() !== undefined;
  if (!isDebianRoot) {
    if (hasBrowser) return;
    const { ok, output } = await run('playwright install chromium');
    return ok ? undefined : output;
  }
  // A failing `fc-list` counts as no font, so the fonts are then installed.
  const fonts = await run('fc-list :lang=zh-cn family');
  const hasFont = fonts.ok && fonts.output.trim() !== '';
  const missing = [
    ...(hasBrowser ? [] : ['chromium']),
    ...(hasFont ? [] : ['fonts-noto-cjk', 'fonts-noto-color-emoji']),
  ];
  if (!missing.length) return;
  const install = `apt-get install -y --no-install-recommends ${missing.join(' ')}`;
  const { ok, output } = await run(`apt-get update && ${install}`, {
    DEBIAN_FRONTEND: 'noninteractive',
  });
  return ok ? undefined : output;
}
