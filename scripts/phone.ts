import { launchSandbox, position } from './launch';
import { start } from './run';

console.log(`Lumo starts for the phones in this network. Everybody in it can reach the sandbox until you
press Ctrl + C: its people's passwords are in the README, and nothing real belongs in there.
`);

// The app on a phone looks for the sandbox on this port of the machine that its code came from.
await launchSandbox(8099, '--host 0.0.0.0');
const bundler = start(
  'exec expo start --host lan',
  { EXPO_PUBLIC_POSITION: position },
  // It shows the code to scan, and takes its keys.
  { stdio: 'inherit' },
);
bundler.once('exit', (code) => process.exit(code ?? 1));
