// Makes what the screens show, and prints for whom, and what to open each of them with.
import { type Person, sandbox } from '../support';
import { openAnyway, packed, samplesOf, shards } from '../sweep';

const me = await sandbox.control<Person>('person');
const samples: Record<string, unknown> = {};
for (const feature of new Set(shards.map(({ feature }) => feature)))
  Object.assign(samples, await samplesOf(feature, me));

const routes = shards.flatMap(({ routes }) => routes).filter((name) => !openAnyway.includes(name));
const screens = routes.map((name) => [name, samples[name] ?? null]);
console.log(packed({ me, screens }));
