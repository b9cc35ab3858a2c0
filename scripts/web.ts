/*
 * Only builds the app; a failure is printed and gives exit code 1.
 */
import { buildApp } from './build';

await buildApp(console.log).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
