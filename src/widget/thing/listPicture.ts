/*
 * Chooses by two questions: whether the kind has a library, and whether the row names a picture. A
 * library's own addresses need an id, so a row without one gets the default image.
 */
import { ImageRoots } from '@/core/config';
import { ScanCodeType } from '@/core/enumerations';
import { objectKinds } from './objectKinds';

const standIns: Record<number, string | undefined> = {
  [ScanCodeType.ScanCode_Type_Car_Brand]: 'defaultCar.png',
  [ScanCodeType.ScanCode_Type_Shared_Bicycles]: 'defaultBike.png',
  [ScanCodeType.ScanCode_Type_Train]: 'defaultTrain.png',
  [ScanCodeType.ScanCode_Type_OrderFood]: 'defaultOrderFood.png',
  [ScanCodeType.ScanCode_Type_Shared__AD]: 'defaultADs.png',
  [ScanCodeType.ScanCode_Type_Website]: 'defaultADs.png',
  [ScanCodeType.ScanCode_Type_Unknown]: 'defaultADs.png',
};

/** The address of a scanned thing's picture in a list: its own, or that of its `ScanCodeType`. */
export function listPicture(kind: number, row: { image_id: string; is_self: boolean }) {
  const library = objectKinds[kind]?.library;
  if (!library) return standIns[kind] && ImageRoots.MINE_ICON + standIns[kind];
  if (!row.image_id) return library.defaultImage;
  return (row.is_self ? library.userImage : library.commonImage)(row.image_id);
}
