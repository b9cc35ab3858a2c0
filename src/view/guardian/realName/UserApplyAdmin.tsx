/*
 * Collects a real-name application on one page, either new or as a correction of an existing
 * record. The front is read by the recognition screen, which reports back through an app event
 * that fills both the form and the picture; the back is simply picked and uploaded. Each upload
 * replaces the held picture with the server's id, and only when both sides are ids does `handIn`
 * receive the application.
 */
import { useState } from 'react';
import { identityOf, RecogEvents, RecogFrom, RecogType } from '@/core/documents';
import { toastLow, withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { UserApplyAdminParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showImagePicker } from '@/platform/ImagePicker';
import { CertifiedInfo, ServiceUserCertifiedInfo } from '@/service/ServiceUserCertifiedInfo';
import { FormPage } from '@/widget/form/FormPage';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { useAppEvent } from '@/widget/useAppEvent';
import { handIn, identityIn, Purpose, sidesIn } from './application';
import { IdentityRows, isFileId, Side, Sides } from './IdentityRows';

/** By `identity_type`. */
const recogTypes = [
  RecogType.RecogTypeIDCardFront,
  RecogType.RecogTypePassport,
  RecogType.RecogTypeGAPassport,
];

/** The real-name application on a single page, with pictures and fields together. */
export default function UserApplyAdmin({ route }: ScreenProps<Partial<UserApplyAdminParam>>) {
  const { status = Purpose.apply, certificateInfo = new CertifiedInfo() } = route.params;
  useHeader({ title: '用户申请' });
  const form = useForm(identityIn(certificateInfo));
  // Kept apart from the form because it also picks the recognition type and goes to `handIn` among
  // the papers.
  const [identity_type, setType] = useState(certificateInfo.identity_type);
  const [{ front, back }, setSides] = useState(sidesIn(certificateInfo));

  // A failed upload leaves the side as it was. The updater form of `setSides` matters: front and
  // back may be uploading at once, and each must keep what the other has stored.
  const pictureUpload = async (path: string, side: 'front' | 'back') => {
    const { success, data } = await withLoading(() =>
      new ServiceUserCertifiedInfo().callCreateCertifiedImage({}, [path]),
    );
    if (!success) toastLow('上传失败');
    else if (data[0]) setSides((held) => ({ ...held, [side]: data[0] }));
  };

  // The Base64 picture is shown at once and later gives way to the id. Until then, or if the
  // upload fails, it is too long for `isFileId`, so `checkUpload` turns the application away.
  // Without a cropped path only the fields are filled.
  useAppEvent(RecogEvents.CertificateRecogSucc, ({ message, cropImageBase64, cropImagePath }) => {
    form.set(identityOf(message));
    if (!cropImagePath) return;
    setSides((held) => ({ ...held, front: cropImageBase64 }));
    void pictureUpload(cropImagePath, 'front');
  });

  // Recognition depends on the kind of document chosen at that moment; a type outside the table
  // falls back to 0.
  const _checkToRecog = () =>
    NavigationService.gotoUserCertificateRecog({
      recogType: recogTypes[identity_type] ?? 0,
      from: RecogFrom.NavigationGoBack,
    });
  const pickBack = () => showImagePicker(({ path }) => void pictureUpload(path, 'back'));

  const checkUpload = () => {
    // The order is front, then back, and both are required whatever the kind of document.
    const identity_photos = [front, back];
    if (!identity_photos.every(isFileId)) return toastLow('请上传正确的图片');
    return handIn({ status, certificateInfo }, form.values, { identity_type, identity_photos });
  };

  // These three only enable the button; the pictures are checked on pressing it.
  const { name, address, documentNumber } = form.values;
  return (
    <FormPage action="确定" disabled={!name || !address || !documentNumber} onSubmit={checkUpload}>
      <Sides>
        <Side side="Front" picture={front} width={160} onPress={_checkToRecog} />
        <Side side="Back" picture={back} width={160} onPress={pickBack} />
      </Sides>
      <IdentityRows form={form} documentType={{ value: identity_type, onChange: setType }} />
    </FormPage>
  );
}
