// @vitest-environment happy-dom

import { expect, test, vi } from 'vitest';
import { ServiceCarBrand } from '@/service/ServiceCarBrand';
import { FootprintActions } from './FootprintActions';

// An identity of 0 must come back as 0 and not pass for a missing plate.
test('a plate is found among the claims of the user, or not at all', async () => {
  const data = [
    { car_brand: '沪A00001', identity: 1 },
    { car_brand: '沪A00002', identity: 0 },
  ];
  // Set on the prototype, so it reaches the instance that `getCarBrandInfo` makes for itself.
  vi.spyOn(ServiceCarBrand.prototype, 'callGetClaimCarBrandList').mockResolvedValue({
    success: true,
    data,
  } as never);
  expect(await FootprintActions.getCarBrandInfo('沪A00002')).toBe(0);
  expect(await FootprintActions.getCarBrandInfo('沪A00003')).toBeUndefined();
});
