import { once } from 'node:events';
import { createServer } from 'node:http';
import { createInterface } from 'node:readline';
import { freePort, start } from './run';

/** Starts the sandbox with life in it. It tells who can log in and shows the text messages that it sends. */
export async function launchSandbox(port: number, options = ''): Promise<void> {
  const command = `exec node --import tsx sandbox/main.ts --seed --port ${port} ${options}`;
  const sandbox = start(command, {}, { stdio: ['ignore', 'pipe', 'inherit'] });
  sandbox.once('exit', () => {
    console.error('The sandbox ended.');
    process.exit(1);
  });
  await new Promise<void>((resolve) => {
    if (!sandbox.stdout) return;
    createInterface({ input: sandbox.stdout }).on('line', (line) => {
      console.log(line);
      if (line.startsWith('sandbox: ')) resolve();
    });
  });
}

/** Where the sandbox's people and shops are; `EXPO_PUBLIC_POSITION=device` takes the device's own. */
export const position = process.env.EXPO_PUBLIC_POSITION ?? '31.2304,121.4737';

export const wantedPort = Number(process.env.PORT ?? 8080);

/** The app as it is on a phone-sized window, and in a frame of that size on a wider one. */
const framePage = (appPort: number, appPath: string) => `<!doctype html>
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
    const app = location.protocol + '//' + location.hostname + ':${appPort}${appPath}';
    if (innerWidth < 600) location.replace(app);
    else addEventListener('DOMContentLoaded', () => { document.querySelector('iframe').src = app });
  </script>
  <iframe title="Lumo" allow="camera; clipboard-read; clipboard-write; geolocation; microphone"></iframe>
</html>`;

/** Opens the address that people are given, and prints it. */
export async function announce(appPort: number, appPath: string): Promise<void> {
  const port = await freePort(wantedPort);
  const server = createServer((_, response) => {
    response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
    response.end(framePage(appPort, appPath));
  });
  await once(server.listen(port, '127.0.0.1'), 'listening');
  console.log(`Lumo: http://localhost:${port}`);
}
