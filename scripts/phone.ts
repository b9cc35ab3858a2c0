import { launchSandbox, position } from './launch';
import { freePort, start } from './run';

// The app on a phone looks for the sandbox on this port of the machine that its code came from.
const port = 8099;
if ((await freePort(port)) !== port) {
  console.error(`Port ${port}, where phones look for the sandbox, is taken, most likely by another
"npm start", "npm run dev" or "npm run phone". End it with Ctrl + C, and begin again.`);
  process.exit(1);
}
console.log(`Lumo starts for the phones in this network. Everybody in it can reach the sandbox until you
press Ctrl + C: its people's passwords are in the README, and nothing real belongs in there.
`);

await launchSandbox(port, '--host 0.0.0.0');
const bundler = start(
  'exec expo start --host lan',
  { EXPO_PUBLIC_POSITION: position },
  // It shows the code to scan, and takes its keys.
  { stdio: 'inherit' },
);
bundler.once('exit', (code) => process.exit(code ?? 1));
