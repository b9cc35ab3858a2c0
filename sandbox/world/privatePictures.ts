import { Refusal } from '../refusal';
import { files, type StoredFile } from './files';
import type { Person } from './people';

// What the services share that keep documents and health pictures.

export function keepPrivately(pictures: StoredFile[]): string[] {
  if (pictures.length === 0) throw new Refusal('请选择图片');
  return pictures.map((picture) => files.addPrivate(picture));
}

/** A record names only pictures that its owner has uploaded. An empty id stands for none. */
export function checkOwnPictures(owner: Person, ...lists: string[][]): void {
  if (lists.flat().some((id) => id && !files.of(owner.id, id))) throw new Refusal('图片不存在');
}
