import { Refusal } from '../refusal';
import { files, type StoredFile } from './files';
import type { Person } from './people';

// The checks around pictures: when they are uploaded, and when a request names them.

function atLeastOne(pictures: StoredFile[]): StoredFile[] {
  if (pictures.length === 0) throw new Refusal('请选择图片');
  return pictures;
}

export const keepPictures = (call: { files: StoredFile[] }) =>
  atLeastOne(call.files).map(files.add);

/** For documents and health pictures. */
export const keepPrivately = (pictures: StoredFile[]) => atLeastOne(pictures).map(files.addPrivate);

const missing = () => new Refusal('图片不存在，请重新上传');

/** Each id is of a picture that everybody may see. */
export function checkOpenPictures(ids: string[]): void {
  if (!ids.every(files.get)) throw missing();
}

/** The ids as they are, when each is of a picture that this person has uploaded. */
export function ownPictures(personId: string, ids: string[]): string[] {
  if (!ids.every((id) => files.of(personId, id))) throw missing();
  return ids;
}

/** The same for records in which an empty id stands for no picture. */
export function checkOwnPictures(owner: Person, ...lists: string[][]): void {
  ownPictures(owner.id, lists.flat().filter(Boolean));
}
