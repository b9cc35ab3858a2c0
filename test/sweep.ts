import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { RouteName, RouteParams } from '@/navigation/params';
import { type Person, sandbox } from './support';

/** A sample gives only the fields that its screen reads. */
type Some<T> = T extends (...given: never[]) => unknown ? T : { [K in keyof T]?: Some<T[K]> };

type Samples = { [Route in RouteName]?: Some<RouteParams[Route]> };

/**
 * The default export of `samples/<feature>.ts`: makes what the feature's screens show to `me`, who
 * signs in afterwards, and answers the parameters to open them with. A callback does nothing.
 */
export type MakeSamples = (world: {
  me: Person;
  control: typeof sandbox.control;
}) => Promise<Samples>;

export async function samplesOf(feature: string, me: Person): Promise<Record<string, unknown>> {
  const file = join(import.meta.dirname, 'samples', `${feature}.ts`);
  if (!existsSync(file)) return {};
  const make: MakeSamples = (await import(pathToFileURL(file).href)).default;
  return make({ me, control: sandbox.control });
}

/** Every journey has been there, and the login would sign out whoever opens it. */
export const openAnyway = ['LQHome', 'Login'];

/** Functions do not travel into the app: this text stands for one on the way. */
export const callback = '[callback]';
export const packed = (params: unknown) =>
  JSON.stringify(params, (_, value) => (typeof value === 'function' ? callback : value));

const paramsFolder = join(import.meta.dirname, '../src/navigation/params');

/** Only the types know which feature a route belongs to, so they are read as text. */
export const features = readdirSync(paramsFolder).map((file) => {
  const code = readFileSync(join(paramsFolder, file), 'utf8');
  const [routes = ''] = /^export interface \w+Routes \{$.*?^\}/ms.exec(code) ?? [];
  return { feature: file.replace('.ts', ''), routes: routes.match(/(?<=^ {2})\w+(?=:)/gm) ?? [] };
});

/** `ROUTES=Bill,Recharge,cardbag` sweeps only these routes and features. */
const chosen: string[] = process.env.ROUTES?.split(',').filter(Boolean) ?? [];

const known = features.flatMap(({ feature, routes }) => [feature, ...routes]);
const unknown = chosen.filter((name) => !known.includes(name));
if (unknown.length) throw new Error(`ROUTES: no route or feature is called ${unknown.join(', ')}`);

const routesPerWindow = 16;

/** The routes to sweep, in portions of one feature each that run side by side. */
export const shards = features.flatMap(({ feature, routes }) => {
  const isWhole = chosen.length === 0 || chosen.includes(feature);
  const wanted = routes.filter((route) => isWhole || chosen.includes(route));
  const count = Math.ceil(wanted.length / routesPerWindow);
  return Array.from({ length: count }, (_, part) => ({
    title: count > 1 ? `${feature}, ${part + 1} of ${count}` : feature,
    feature,
    routes: wanted.filter((_, at) => at % count === part),
  }));
});
