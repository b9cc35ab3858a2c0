import { randomBytes } from 'node:crypto';

export interface StoredFile {
  bytes: Uint8Array;
  type: string;
  name: string;
  /** Who uploaded it, and to which service. The files of a call come with both. */
  ownerId?: string;
  service?: string;
  /** Of a private one: who sees it at any picture address. */
  viewerIds?: string[];
}

const pictureTypes: [RegExp, string][] = [
  [/^ffd8ff/, 'image/jpeg'],
  [/^89504e47/, 'image/png'],
  [/^47494638/, 'image/gif'],
  [/^52494646.{8}57454250/, 'image/webp'],
];

/** The kind of picture that these bytes begin as. What an uploader calls them counts for nothing. */
export function pictureType(bytes: Uint8Array): string | undefined {
  const start = Buffer.from(bytes.subarray(0, 12)).toString('hex');
  return pictureTypes.find(([begin]) => begin.test(start))?.[1];
}

const open = new Map<string, StoredFile>();
const closed = new Map<string, StoredFile>();

function keep(shelf: Map<string, StoredFile>, file: StoredFile): string {
  // The identity forms take a text of 25 characters or more for the picture itself.
  const id = randomBytes(12).toString('hex');
  shelf.set(id, { ...file, type: pictureType(file.bytes) ?? 'image/jpeg' });
  return id;
}

/** The pictures that people have uploaded, by the id that the upload answered. */
export const files = {
  /** For everybody who is logged in and knows the id. */
  add: (file: StoredFile) => keep(open, file),
  /** A document or a health picture: for its owner, at the service that it was uploaded to. */
  addPrivate: (file: StoredFile) => keep(closed, file),
  /** Never a private one, so no picture address gives one away by mistake. */
  get: (id: string) => open.get(id),
  /** A private one that names this viewer, as evidence names the two sides of its order. */
  shownTo: (viewerId: string, id: string) =>
    [closed.get(id)].find((file) => file?.viewerIds?.includes(viewerId)),
  isPrivate: (id: string) => closed.has(id),

  /** A file of that person, also a private one: for a service that decides itself who may look. */
  of(ownerId: string, id: string): StoredFile | undefined {
    const file = closed.get(id) ?? open.get(id);
    return file?.ownerId === ownerId ? file : undefined;
  },
};
