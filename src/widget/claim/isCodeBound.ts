import { ServiceCarBrand } from '@/service/ServiceCarBrand';

/** Whether a move-car code leads to a claimed plate; nothing when that cannot be told. */
export async function isCodeBound(scene: string, car_brand_id: string) {
  const service = new ServiceCarBrand();
  const { success, data } = await service.callGetCardBrandBindSmallProgram({ car_brand_id });
  return success ? data.some((code) => code.scene === scene) : undefined;
}
