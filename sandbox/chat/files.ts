/*
 * Holds the files of messages in memory, takes uploads and serves them, whole or shrunk, to their
 * readers. An upload gets a random id and has its uploader as first reader; sharing it adds the
 * readers of a message that carries it. Both pages find the person through the key in the address,
 * so a revoked signature closes the files as well.
 */
import { randomBytes } from 'node:crypto';
import { Resvg, renderAsync } from '@resvg/resvg-js';
import jpeg from 'jpeg-js';
import { longestSides } from '@/platform/imModule/kinds';
import type { UploadedFile } from '@/platform/imModule/protocol';
import { addPages, addPosts, bare } from '../pages';
import { pictureType, type StoredFile } from '../world/files';
import { signatures } from './signatures';

interface ChatFile extends StoredFile, UploadedFile {
  readers: Set<string>;
  /** Smaller pictures made from this one. */
  sizes: Map<number, Promise<StoredFile>>;
}

const stored = new Map<string, ChatFile>();
const largestFile = 20 * 1024 * 1024;
const quality = 85;

/** Only pictures and sounds keep a type; a browser would run others as pages. */
const typeOf = ({ bytes, type }: StoredFile): string =>
  pictureType(bytes) ?? /^(audio|video)\/[\w.-]+/.exec(type)?.[0] ?? 'application/octet-stream';

const asSvg = ({ bytes, type }: StoredFile, width: number, height: number, size = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><image ${size} href="data:${type};base64,${Buffer.from(bytes).toString('base64')}"/></svg>`;

const font = { loadSystemFonts: false };

/**
 * A 4000 by 3000 picture with a longest side of 1000 has scale 0.25 and becomes 1000 by 750.
 * Pictures that are small enough come back unchanged, as do files measured as 0 by 0, whose scale
 * is Infinity.
 */
async function shrink(file: ChatFile, longest: number): Promise<StoredFile> {
  const scale = longest / Math.max(file.width, file.height);
  if (!(scale < 1)) return file;
  const width = Math.round(file.width * scale);
  const height = Math.round(file.height * scale);
  const size = `width="${width}" height="${height}"`;
  // JPEG has no transparency, so clear areas need a background.
  const image = await renderAsync(asSvg(file, width, height, size), { font, background: 'white' });
  const { data } = jpeg.encode({ width, height, data: image.pixels }, quality);
  return { bytes: data, type: 'image/jpeg', name: file.name };
}

/**
 * Without a size of its own in the SVG, the image takes its natural one, which the bounding box
 * then tells. Sounds and unknown types count as 0 by 0.
 */
function measure(file: StoredFile): { width: number; height: number } {
  if (!file.type.startsWith('image/')) return { width: 0, height: 0 };
  const { width, height } = new Resvg(asSvg(file, 1, 1), { font }).getBBox() ?? {};
  return { width: width ?? 0, height: height ?? 0 };
}

/** The files of messages. */
export const chatFiles = {
  add(given: StoredFile, owner: string): UploadedFile {
    const id = randomBytes(16).toString('hex');
    // The type is settled before measuring, which goes by it: a claimed image type does not count
    // unless the bytes bear it out.
    const typed = { ...given, type: typeOf(given) };
    const facts = { file: id, size: given.bytes.length, ...measure(typed) };
    stored.set(id, { ...typed, ...facts, readers: new Set([owner]), sizes: new Map() });
    return facts;
  },

  /** The facts of a file that the person may read. */
  find(id: string, reader: string): UploadedFile | undefined {
    const file = stored.get(id);
    if (!file?.readers.has(reader)) return undefined;
    const { size, width, height } = file;
    return { file: id, size, width, height };
  },

  share(id: string, readers: Iterable<string>): void {
    for (const reader of readers) stored.get(id)?.readers.add(reader);
  },
};

const readerOf = (url: URL) => signatures.ownerOf(url.searchParams.get('key') ?? '');

addPosts({
  '/im': (url, { files: [file] }) => {
    const owner = readerOf(url);
    if (!owner) return bare(403);
    // A missing or empty file gets the same answer as one that is too large; exactly 20 MiB still
    // passes.
    if (!file?.bytes.length || file.bytes.length > largestFile) return bare(413);
    return { type: 'application/json', body: JSON.stringify(chatFiles.add(file, owner)) };
  },
});

addPages({
  '/im/file': async (url) => {
    const file = stored.get(url.pathname.split('/')[3] ?? '');
    const reader = readerOf(url);
    // An unknown file and a forbidden one get the same answer, so it does not tell whether an id
    // exists.
    if (!file || !reader || !file.readers.has(reader)) return bare(403);
    const size = Number(url.searchParams.get('size'));
    const longest = longestSides[size];
    // The promise is stored before it is done, so requests that come meanwhile share one
    // rendering. A size that longestSides lacks falls through to the original.
    if (longest && !file.sizes.has(size)) file.sizes.set(size, shrink(file, longest));
    const { type, bytes } = (await file.sizes.get(size)) ?? file;
    return { type, body: bytes, keep: 3600 };
  },
});
