import { announce, launchSandbox, position, wantedPort } from './launch';
import { freePort, start } from './run';

console.log('Lumo starts; its address comes last. The first build takes a minute …');

const sandboxPort = await freePort(8099);
await launchSandbox(sandboxPort);

const appPort = await freePort(wantedPort + 1);
const app = start(`exec expo start --host localhost --port ${appPort}`, {
  EXPO_PUBLIC_HOST: `http://localhost:${sandboxPort}`,
  EXPO_PUBLIC_POSITION: position,
});

// A page's own log is in its browser; here it matters only why the server did not start.
let startLog = '';
for (const stream of [app.stdout, app.stderr]) {
  stream?.setEncoding('utf8').on('data', (text: string) => {
    startLog = (startLog + text).slice(-4000);
  });
}

app.once('exit', () => {
  console.error(startLog);
  process.exit(1);
});

// The first answer takes the longest: asked for here, it is ready when the browser asks.
const home = `http://localhost:${appPort}/`;
while (
  !(await fetch(home).then(
    (reply) => reply.ok,
    () => false,
  ))
) {
  await new Promise((resolve) => setTimeout(resolve, 200));
}
const script = /src="([^"]+\.bundle[^"]*)"/.exec(await (await fetch(home)).text())?.[1];
if (script) await (await fetch(new URL(script.replaceAll('&amp;', '&'), home))).arrayBuffer();
await announce(appPort, '/');
