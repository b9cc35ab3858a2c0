import { useRef } from 'react';

import { toast } from '@/core/events';
import type { BaseResponse } from '@/core/records';
import type { PickedPicture } from '@/platform/ImagePicker';
import type { Photo, PhotoPickerGridHandle } from './PhotoPickerGrid';

interface Tile {
  photo: Photo;
  ids: string[];
  /** Whether the server has the picture, once that is known. */
  upload: Promise<boolean> | boolean;
}

/** Sends one picture to the server, which answers with its id. */
type Upload = (picture: PickedPicture) => Promise<BaseResponse & { data: string | string[] }>;

/**
 * Uploads the pictures of a `PhotoPickerGrid` as they are picked, and knows their ids:
 *
 *     const pictures = useUploadedPictures(({ path }) => new ServiceX().callUploadImage([path]));
 *     <PhotoPickerGrid {...pictures.grid} maxImageNum={6} />
 *     const save = () => submitOnce(async () => send({ image_ids: await pictures.ids() }));
 */
export function useUploadedPictures(upload: Upload) {
  const grid = useRef<PhotoPickerGridHandle>(null);
  const tiles = useRef<Tile[]>([]);

  const deleteImage = (index: number) => void tiles.current.splice(index, 1);

  async function send(tile: Tile, picture: PickedPicture): Promise<boolean> {
    const reply = await upload(picture).catch(() => undefined);
    if (reply?.success) tile.ids = [reply.data].flat().filter(Boolean);
    if (tile.ids.length > 0) return true;
    const index = tiles.current.indexOf(tile);
    if (index < 0) return true;
    toast(reply?.code_message || '图片上传失败');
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
      tiles.current = ids.map((id) => ({ photo: addressOf(id), ids: [id], upload: true }));
      grid.current?.defaultPhoto(tiles.current.map(({ photo }) => photo));
    },

    /** The ids in the order of the pictures, after the last upload. Rejects when one fails. */
    async ids(): Promise<string[]> {
      const uploads = await Promise.all(tiles.current.map((tile) => tile.upload));
      if (uploads.includes(false)) throw new Error('a picture could not be uploaded');
      return tiles.current.flatMap(({ ids }) => ids);
    },
  };
}
