/*
 * Offers the real-name application as a card scan first, with typed rows as the alternative. Both
 * views work on the same form: `useCardScan` writes what it reads through `form.set`, and
 * `IdentityRows` lets the user correct it. On submit the fields are checked before everything goes
 * to `handIn`.
 */
import { useState } from 'react';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import type { UserApplyAdminParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { CertifiedInfo, ServiceUserCertifiedInfo } from '@/service/ServiceUserCertifiedInfo';
import { Button } from '@/widget/Button';
import { CardScan, useCardScan } from '@/widget/form/CardScan';
import { FormPage } from '@/widget/form/FormPage';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { certifiedImageUrl, handIn, identityIn, Purpose, sidesIn } from './application';
import { IdentityRows } from './IdentityRows';

/** The user applies with their real name, read from the identity card or typed, or corrects it. */
export default function UserApplyAdminV2({ route }: ScreenProps<Partial<UserApplyAdminParam>>) {
  const { status = Purpose.apply, certificateInfo = new CertifiedInfo() } = route.params;
  useHeader({ title: '认证申请' });
  // Form and card state live above this switch, so changing the view loses neither.
  const [isScanning, setIsScanning] = useState(true);
  const start = identityIn(certificateInfo);
  // `||` replaces an empty birthday as well as a missing one; a date already on record stays.
  const form = useForm({ ...start, birthday: start.birthday || '1990-06-15' });
  // Starts from the pictures on record, so a correction need not scan again.
  const card = useCardScan({
    ...sidesIn(certificateInfo),
    upload: (path) =>
      new ServiceUserCertifiedInfo().callCreateCertifiedImage(
        { certified_info_id: certificateInfo._id },
        [path],
      ),
    addressOf: certifiedImageUrl,
    onRead: form.set,
  });

  // Completeness is checked before the format, so an empty number gets the message about missing
  // entries. The type is fixed at 0, since the rows are used here without `documentType` and never
  // ask for it.
  const submit = () => {
    const { name, address, documentNumber } = form.values;
    if (!name || !address || !documentNumber) return toast('请完善信息填写！');
    if (!Util.isCorretCardNum(documentNumber)) return toast('请输入正确的身份证号');
    const papers = { identity_type: 0, identity_photos: [card.front, card.back] };
    return handIn({ status, certificateInfo }, form.values, papers);
  };

  return (
    <FormPage action="确定" onSubmit={submit}>
      {isScanning ? (
        <CardScan card={card} onType={() => setIsScanning(false)} />
      ) : (
        <>
          <IdentityRows form={form} />
          <Button kind="link" name="证件扫描" onPress={() => setIsScanning(true)} />
        </>
      )}
    </FormPage>
  );
}
