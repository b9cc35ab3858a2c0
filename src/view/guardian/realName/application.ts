import { datePart } from '@/core/dateFormat';
import type { Identity } from '@/core/documents';
import { AppEvents, EventNames, ServiceEvents } from '@/core/events';
import type { UserApplyAdminParam } from '@/navigation/params';
import {
  type CertifiedInfo,
  CertifiedInfoType,
  ServiceUserCertifiedInfo,
} from '@/service/ServiceUserCertifiedInfo';
import { submitOnce } from '@/widget/form/submitOnce';

/** Why the form is opened. */
export const Purpose = { apply: 0, correct: 1 } as const;

export const loadRealName = () =>
  new ServiceUserCertifiedInfo().callGetCertifiedInfo({
    certified_info_type: CertifiedInfoType.realName,
  });

export const certifiedImageUrl = (id: string) =>
  new ServiceUserCertifiedInfo().getUrlReadCertifiedImage(id);

export const identityIn = (record: CertifiedInfo): Identity => ({
  name: record.name,
  sex: record.sex,
  nation: record.nationality || '汉族',
  birthday: datePart(record.birthday),
  address: record.address,
  documentNumber: record.identity_number,
});

/** Any other number of pictures does not tell which is which. */
export function sidesIn({ identity_photos: photos }: CertifiedInfo) {
  const [front = '', back = ''] = photos.length === 2 ? photos : [];
  return { front, back };
}

/** Sends the application, over the one that stands if there is one, and closes its form. */
export async function handIn(
  { status, certificateInfo: { _id: id_ } }: UserApplyAdminParam,
  { nation, documentNumber, ...same }: Identity,
  papers: Pick<CertifiedInfo, 'identity_type' | 'identity_photos'>,
): Promise<void> {
  const fields = { ...same, nationality: nation, identity_number: documentNumber, ...papers };
  const service = new ServiceUserCertifiedInfo();
  const reply = await submitOnce(
    () =>
      id_
        ? service.callSaveCertifiedInfo({ id_, ...fields })
        : service.callInsertCertifiedInfo(fields),
    { failure: id_ ? '修改失败' : '上传失败', back: id_ && status !== Purpose.correct ? 2 : 1 },
  );
  if (!reply) return;
  // Only now that the form has closed: a listener opens the next screen.
  AppEvents.emit(
    !id_ && status === Purpose.apply
      ? EventNames.UserAddCertificateInfoSuccess
      : EventNames.UserUpdateCertificateInfoSuccess,
  );
  AppEvents.emit(EventNames.guardianPageRefresh);
  AppEvents.emit(ServiceEvents.eventMineTab);
}
