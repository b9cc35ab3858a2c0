/**
 * Makes the sound of a bursting crystal ball: a crack, then splinters that ring out.
 *
 *   npx tsx scripts/sounds.ts
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const rate = 22_050;
const seconds = 0.9;

/** The same at every run, so that the file does not change. */
let seed = 1;
function random(): number {
  seed = (seed * 48_271) % 2_147_483_647;
  return seed / 2_147_483_647;
}

const splinters = Array.from({ length: 28 }, () => ({
  start: random() ** 2 * 0.5,
  pitch: 2200 + random() * 5500,
}));

function sampleAt(time: number): number {
  let level = (random() - 0.5) * Math.exp(-time * 28);
  for (const { start, pitch } of splinters) {
    const age = time - start;
    if (age > 0)
      level += 0.14 * Math.sin(2 * Math.PI * pitch * age) * Math.exp(-age * 18 - start * 3);
  }
  return Math.tanh(level);
}

const count = rate * seconds;
const file = Buffer.alloc(44 + count * 2);
file.write('RIFF', 0);
file.writeUInt32LE(file.length - 8, 4);
file.write('WAVEfmt ', 8);
// The format's length; plain samples on one channel; samples and bytes a second; 2 bytes, 16 bits.
for (const [at, value] of [16, 0x1_0001, rate, rate * 2, 0x10_0002].entries()) {
  file.writeUInt32LE(value, 16 + at * 4);
}
file.write('data', 36);
file.writeUInt32LE(count * 2, 40);
for (let at = 0; at < count; at++) {
  file.writeInt16LE(Math.round(sampleAt(at / rate) * 32_767), 44 + at * 2);
}

const folder = join(import.meta.dirname, '../assets/commonSound');
await mkdir(folder, { recursive: true });
await writeFile(join(folder, 'break.wav'), file);
