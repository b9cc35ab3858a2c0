import { parseArgs } from 'node:util';
import { seedWorld } from './seed';
import { startSandbox } from './server';
import { reviews } from './world/reviews';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8099' },
    host: { type: 'string', default: '127.0.0.1' },
    /** The folder of the built web app. */
    app: { type: 'string' },
    'app-path': { type: 'string', default: '/' },
    /** Where the app's user stands, as "latitude,longitude". */
    position: { type: 'string' },
    /** Without it the world starts empty. */
    seed: { type: 'boolean', default: false },
  },
});

const { port } = await startSandbox({
  port: Number(values.port),
  host: values.host,
  app: values.app
    ? {
        folder: values.app,
        path: values['app-path'],
        settings: values.position ? { position: values.position } : undefined,
      }
    : undefined,
});
if (values.seed) {
  await seedWorld();
  // Whoever tries the app has no reviewer at hand. What the seeds left waiting stays so.
  reviews.approveAfter(8000);
}
// The world lives in memory: a fault in one handler must not take it from everybody.
process.on('uncaughtException', (error) => console.error(error));
console.log(`sandbox: http://${values.host === '127.0.0.1' ? 'localhost' : values.host}:${port}`);
