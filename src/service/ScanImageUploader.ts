import { ScanCodeType } from '@/core/enumerations';
import type { ResponseTexts } from '@/core/records';
import { ServiceCommonBooks } from './ServiceCommonBooks';
import { ServiceCommonGoods } from './ServiceCommonGoods';
import { ServiceCommonMedicine } from './ServiceCommonMedicine';
import { ServicePoseQuestion } from './ServicePoseQuestion';

type Upload = (paths: string[]) => Promise<string[]>;

const idsOf = ({ success, data }: ResponseTexts) => (success ? data : []);

const uploadGoodImage: Upload = (paths) =>
  new ServiceCommonGoods().callCommonGoodsImageUpload(paths).then(idsOf);
const uploadBookImage: Upload = (paths) =>
  new ServiceCommonBooks().callBookImageUpload(paths).then(idsOf);
const uploadMedicineImage: Upload = (paths) =>
  new ServiceCommonMedicine().callMedicineImageUpload(paths).then(idsOf);

const uploads: Record<number, Upload | undefined> = {
  [ScanCodeType.ScanCode_Type_Goods]: uploadGoodImage,
  [ScanCodeType.ScanCode_Type_Books]: uploadBookImage,
  [ScanCodeType.ScanCode_Type_Medicine]: uploadMedicineImage,
};

/** Uploads pictures to the service that keeps their kind of thing. No ids stand for a failure. */
export const ScanImageUploader = {
  uploadImage: async (codeType: number, paths: string[]) => uploads[codeType]?.(paths) ?? [],
  uploadGoodImage,
  uploadBookImage,
  uploadMedicineImage,
  uploadQuestionImage: (paths: string[]) =>
    new ServicePoseQuestion().callUploadImage(paths).then(idsOf),
};
