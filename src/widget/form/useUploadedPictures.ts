import { useRef } from 'react';

import { toast } from '@/core/events';
import { CallFailure } from '@/core/HttpClient';
import { calledOff } from '@/core/records';
import type { PickedPicture } from '@/platform/ImagePicker';
import type { Photo, PhotoPickerGridHandle } from './PhotoPickerGrid';
import type { Outcome } from './submitOnce';

interface Tile {
  photo: Photo;
  ids: string[];
  /** Whether the server has the picture, once that is known. */
  upload: Promise<boolean> | boolean;
}

/** Sends one picture to the server, which answers with its id. */
export type Upload = (picture: PickedPicture) => Promise<(Outcome & { data: Ids }) | Ids>;

type Ids = string | string[];

/** No ids when the upload has failed. The older clients answer with the ids alone, and throw. */
export async function uploadedIds(upload: Upload, picture: PickedPicture) {
  const answer = await upload(picture).catch(() => '');
  const isBare = typeof answer === 'string' || Array.isArray(answer);
  const reply = isBare ? { success: true, data: answer, code_message: '' } : answer;
  return {
    ids: reply?.success ? [reply.data].flat().filter(Boolean) : [],
    message: reply?.code_message,
  };
}

export const tellFailure = (message?: string) => toast(message || '图片上传失败');

/** Calls a submission off: the user has been told of its picture, and nothing covers that. */
export const uploadFailure = () => new CallFailure({ success: false, code: calledOff, time: '' });

/** Pictures that the server has. */
interface Stored {
  ids: string[];
  addressOf: (id: string) => string;
}

const tilesOf = ({ ids, addressOf }: Stored) =>
  ids.map((id): Tile => ({ photo: addressOf(id), ids: [id], upload: true }));

/**
 * Uploads the pictures of a `PhotoPickerGrid` as they are picked, and knows their ids:
 *
 *     const pictures = useUploadedPictures(({ path }) => new ServiceX().callUploadImage([path]));
 *     <PhotoPickerGrid {...pictures.grid} maxImageNum={6} />
 *     const save = () => submitOnce(async () => send({ image_ids: await pictures.ids() }));
 */
export function useUploadedPictures(upload: Upload, start?: Stored) {
  const grid = useRef<PhotoPickerGridHandle>(null);
  const tiles = useRef(start ? tilesOf(start) : []);

  const deleteImage = (index: number) => void tiles.current.splice(index, 1);

  async function send(tile: Tile, picture: PickedPicture): Promise<boolean> {
    const { ids, message } = await uploadedIds(upload, picture);
    tile.ids = ids;
    if (tile.ids.length > 0) return true;
    const index = tiles.current.indexOf(tile);
    if (index < 0) return true;
    tellFailure(message);
    if (grid.current) grid.current._deleteImage(index);
    else deleteImage(index);
    return false;
  }

  return {
    grid: {
      ref: grid,
      imageUrl: tiles.current.map(({ photo }) => photo),
      deleteImage,
      callBack: (picture: PickedPicture) => {
        const tile: Tile = { photo: picture, ids: [], upload: true };
        tiles.current.push(tile);
        tile.upload = send(tile, picture);
      },
    },

    /** Replaces the pictures by some that the server has. */
    defaultPhoto(ids: string[], addressOf: (id: string) => string) {
      tiles.current = tilesOf({ ids, addressOf });
      grid.current?.defaultPhoto(tiles.current.map(({ photo }) => photo));
    },

    /** How many pictures there are now, uploaded or not: for a form's rule. */
    count: () => tiles.current.length,

    /** The ids in the order of the pictures, after the last upload. Rejects when one fails. */
    async ids(): Promise<string[]> {
      const uploads = await Promise.all(tiles.current.map((tile) => tile.upload));
      if (uploads.includes(false)) throw uploadFailure();
      return tiles.current.flatMap(({ ids }) => ids);
    },
  };
}
