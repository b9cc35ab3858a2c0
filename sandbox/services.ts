import { readdir } from 'node:fs/promises';
import type { Served } from './serve';

/** What the sandbox answers, by the path of each method. */
export type Services = ReadonlyMap<string, Served>;

/** Every file of the folder takes part by being there. */
export async function loadFolder(folder: string): Promise<Record<string, unknown>[]> {
  const root = new URL(`${folder}/`, import.meta.url);
  const names = (await readdir(root)).filter((name) => /^[^.]+\.ts$/.test(name)).sort();
  return Promise.all(names.map((name) => import(new URL(name, root).href)));
}

export function byPath(answered: Served[]): Services {
  const services = new Map<string, Served>();
  for (const served of answered) {
    if (services.has(served.path)) throw new Error(`${served.path} is answered twice`);
    services.set(served.path, served);
  }
  return services;
}

export async function loadServices(): Promise<Services> {
  const modules = await loadFolder('service');
  return byPath(modules.flatMap((module) => (module.default ?? []) as Served[][]).flat());
}
