import { randomBytes } from 'node:crypto';

export interface StoredFile {
  bytes: Uint8Array;
  type: string;
  name: string;
}

const stored = new Map<string, StoredFile>();

/** What people have uploaded, by the id that the upload answered. */
export const files = {
  add(file: StoredFile): string {
    const id = randomBytes(16).toString('hex');
    stored.set(id, file);
    return id;
  },
  get: (id: string) => stored.get(id),
};
