/*
 * Builds the app, then launches the sandbox on the first free port from 8099 upwards; a failed
 * build ends the process before that.
 */
import { appFolder, buildApp } from './build';
import { announce, launchSandbox, position } from './launch';
import { freePort } from './run';

const appPath = '/app';

console.log('Lumo starts; its address comes last.');
await buildApp(console.log).catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
const port = await freePort(8099);
await launchSandbox(port, `--app ${appFolder} --app-path ${appPath} --position ${position}`);
await announce(port, appPath);
