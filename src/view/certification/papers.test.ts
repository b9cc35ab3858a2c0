/*
 * Checks that the table of papers, the proofs and the request classes agree on field names, and
 * that a reading fills in what its message lacks.
 */
import { expect, test } from 'vitest';
import { ScanCodeType } from '@/core/enumerations';
import { papers } from './papers';
import { fieldOf, papersOf, proofOf } from './proofs';

const { ScanCode_Type_Address, ScanCode_Type_Car_Brand } = ScanCodeType;

test.each([
  { claimType: ScanCode_Type_Address, addressType: 0 },
  { claimType: ScanCode_Type_Address, addressType: 1 },
  { claimType: ScanCode_Type_Car_Brand },
])('every picture and every read field has its place in the request of %o', (claim) => {
  const proof = proofOf(claim);
  if (!proof) throw new Error('no proof');
  const names = papersOf(proof).flatMap((name) => {
    const { photo, camera } = papers[name];
    // Reading an empty message still yields all the fields of a camera, so their names can be
    // collected without a real document.
    const fields = [photo, ...Object.keys(camera?.read('') ?? {})];
    return fields.map((field) => fieldOf(proof, name, field));
  });
  expect(Object.keys(new proof.Request())).toEqual(expect.arrayContaining(names));
  // Two fields that shared a request name would overwrite each other.
  expect(new Set(names).size).toBe(names.length);
});

test('a reading empties what it does not hold, so that two people never mix', () => {
  expect(papers.idCardFront.camera?.read('本国姓名:林小雨,性别:女,住址:a:b,其他:c')).toEqual({
    name: '林小雨',
    sex: 1,
    national: '',
    birthday: '',
    address: '',
    number: '',
  });
  // 男 gives 0 here and 女 gives 1 above, though different functions read the two papers.
  expect(papers.driveLicense.camera?.read('性别:男')).toMatchObject({ sex: 0, name: '' });
});
