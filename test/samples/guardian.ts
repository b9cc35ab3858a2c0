/*
 * Seeds plates, a guardian contact, two family members and a real-name record for one owner. The
 * values that realName returns then fill the certificate entries, so name, birthday, address and
 * number agree between them.
 */
import type { CertifiedInfo } from '@/service/ServiceUserCertifiedInfo';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me: { id: owner }, control }) => {
  for (const plate of ['沪B7M362', '沪A8K215']) await control('guard', { owner, plate });
  await control('guardianContact', { owner });
  const members = await Promise.all(
    ['林奶奶', '林爸爸'].map((name) => control<{ id: string }>('familyMember', { owner, name })),
  );
  // Needs the ids made just above: Promise.all waits for both members and keeps them in the order
  // of the names.
  await control('relatedPersons', { owner, ids: members.map(({ id }) => id) });
  const certificateInfo = await control<CertifiedInfo>('realName', { owner, status: 1 });
  const { name, birthday, address, identity_number: cardNumber } = certificateInfo;
  return {
    UserApplyAdmin: { status: 1, certificateInfo },
    UserApplyAdminV2: { status: 1, certificateInfo },
    UserCertificateRecog: { recogType: 2, from: 1 },
    UserCertificateRecogResult: { name, sex: '女', nation: '汉族', birthday, address, cardNumber },
    UserCertificateRecogResultCheck: {
      message: `姓名:${name},民族:汉,出生:${birthday},住址:${address},公民身份号码:${cardNumber}`,
    },
    UserWaitingToCertificate: { status: 1 },
  };
};
export default samples;
