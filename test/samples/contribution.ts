/*
 * Seeds a friend and three scans, of an ISBN, a plate and a goods code, then reuses the plate and
 * the goods code in the returned entries.
 */
import { ScanCodeType, UploadState } from '@/core/enumerations';
import { specimenUrl } from '../steps/camera';
import { newBarCode, newGoods, newIsbn, newPlate } from '../steps/scan';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const friend = await control('person', { nickname: '阿凯' });
  await control('friends', { one: me.id, other: friend.id });
  const [code, plate] = [await newGoods('慢火挂耳咖啡', { price: 5980 }), newPlate()];
  // Each scan is awaited before the next starts, so the goods code is the last one sent.
  for (const scanned of [newIsbn(), plate, code]) {
    await control('scan', { person: me.id, code: scanned });
  }
  const type = ScanCodeType.ScanCode_Type_Goods;
  // Builds one image record, so that AddPicsScreen gets a success and a fail picture of the same
  // shape.
  const picture = (text: string, uploadState: number) => ({
    fileId: '',
    displayUri: specimenUrl('bars', text),
    uploadState,
  });
  return {
    AddCarBrandInfo: { id: plate, carBrandDetail: { car_name: '大众', car_color: '银色' } },
    // A form with content would hold the sweep with its question.
    AddCommonGoodsInfo: { id: newBarCode(), type },
    AddPicsScreen: {
      commonType: type,
      paramImageData: [picture(code, UploadState.success), picture(newIsbn(), UploadState.fail)],
    },
    RelatedCarLicensePlate: { carBrand: plate },
  };
};
export default samples;
