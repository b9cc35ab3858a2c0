import { appFolder, buildApp } from '../scripts/build';
import { runSandbox } from '../scripts/sandbox';

/** One sandbox for the whole run, which also serves the built app. `SANDBOX` names a running one. */
export default async function startWorld() {
  if (process.env.SANDBOX) return;
  if (!process.env.APP) await buildApp();
  const { url, stop } = await runSandbox(appFolder);
  process.env.SANDBOX = url;
  return stop;
}
