import { createServer } from 'node:http';
import { freePort, start } from './run';

const port = await freePort(Number(process.env.PORT ?? 8080));
const appPort = await freePort(port + 1);
const sandboxPort = await freePort(8099);

console.log('Lumo starts; its address comes last. The first build takes a minute …');

// The sandbox tells who can log in and shows the text messages that it sends.
const sandbox = start(
  `exec node --import tsx sandbox/main.ts --seed --port ${sandboxPort}`,
  {},
  { stdio: ['ignore', 'inherit', 'inherit'] },
);
const app = start(`exec expo start --host localhost --port ${appPort}`, {
  EXPO_PUBLIC_HOST: `http://localhost:${sandboxPort}`,
});

// A page's own log is in its browser; here it matters only why the server did not start.
let startLog = '';
for (const stream of [app.stdout, app.stderr]) {
  stream?.setEncoding('utf8').on('data', (text: string) => {
    startLog = (startLog + text).slice(-4000);
  });
}

sandbox.once('exit', () => {
  console.error('The sandbox ended.');
  process.exit(1);
});
app.once('exit', () => {
  console.error(startLog);
  process.exit(1);
});

/** The app as it is on a phone-sized window, and in a frame of that size on a wider one. */
const page = `<!doctype html>
<html lang="zh-CN">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>Lumo</title>
  <style>
    body { display: grid; place-items: center; height: 100vh; margin: 0; background: #e9eef3 }
    iframe { width: 390px; height: min(844px, 96vh); border: 0; border-radius: 28px; background: #fff;
      box-shadow: 0 0 0 10px #1d2430, 0 24px 60px #1d243066 }
  </style>
  <script>
    const app = location.protocol + '//' + location.hostname + ':${appPort}/';
    if (innerWidth < 600) location.replace(app);
    else addEventListener('DOMContentLoaded', () => { document.querySelector('iframe').src = app });
  </script>
  <iframe title="Lumo" allow="camera; clipboard-read; clipboard-write; geolocation; microphone"></iframe>
</html>`;

createServer((_, response) => {
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(page);
}).listen(port, '127.0.0.1');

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
console.log(`Lumo: http://localhost:${port}`);
