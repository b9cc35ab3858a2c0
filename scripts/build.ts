import { run } from './run';

export const appFolder = 'dist/web';

export async function build(command: string): Promise<void> {
  const { ok, output } = await run(command);
  if (!ok) throw new Error(output);
}

let building: Promise<void> | undefined;

/** Builds the web app into its folder: once, however many ask for it. */
export function buildApp(): Promise<void> {
  building ??= build('npm run --silent web');
  return building;
}
