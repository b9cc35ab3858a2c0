/*
 * Creates one car with a move code and one band, then spreads their ids and codes over the claim
 * entries. CaseReportList and LicensePlateList instead get a fresh code that is not tied to that
 * car or band.
 */
import { ScanCodeType } from '@/core/enumerations';
import { newBand } from '../steps/claim';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const claimType = ScanCodeType.ScanCode_Type_Car_Brand;
  const code = await control('newCode', { kind: 'moveCar' });
  const car = { models: '两厢', contact: me.phone, identity: 1 };
  const plate = '沪F00002';
  // The code made above goes into the car here, so WebMoveCar carries a code that this car holds.
  const id = await control('car', { ...car, owner: me.id, plate, color: '白色', codes: [code] });
  const band = await newBand(me.id);
  return {
    CaseBook: { caseId: band.memberId },
    CaseReportList: { code: await control('newCode', { kind: 'band' }) },
    CertifyingPage: { claimType, id, status: 1, carBrand: plate },
    ClaimDetailsPage: { claimType, carInfo: { ...car, id, car_brand: plate, car_color: '白色' } },
    ClaimListChosePage: {
      listType: ScanCodeType.ScanCode_Type_Family,
      alreadySelectedIDs: [band.memberId],
    },
    FamilyDetail: { code: band.code },
    LicensePlateList: { code: await control('newCode', { kind: 'moveCar' }) },
    RightIntroduction: ScanCodeType.ScanCode_Type_Family,
    WebMoveCar: { code },
  };
};
export default samples;
