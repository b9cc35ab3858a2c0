/*
 * Fills an identity form from the message the camera has read, lets the user correct it and emits
 * the result together with the cropped picture. The number is checked when its field is left, and
 * the outcome is held in `hasNumber`. That flag, a name and an address together open the button.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { identityOf, RecogEvents } from '@/core/documents';
import { AppEvents, toastLow } from '@/core/events';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { UserCertificateRecogResultCheckParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { CertifiedInfo } from '@/service/ServiceUserCertifiedInfo';
import { FormPage } from '@/widget/form/FormPage';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { identityIn } from './application';
import { IdentityRows, Side, Sides } from './IdentityRows';

/** What the camera has read on an identity card, to be corrected before it goes to the form. */
export default function UserCertificateRecogResultCheck({
  route,
}: ScreenProps<Partial<UserCertificateRecogResultCheckParam>>) {
  const { message = '', cropImageBase64 = '', cropImagePath = '' } = route.params;
  const navigation = useNavigation();
  useHeader({ title: '信息核对' });
  // The blank record supplies a value for each field, and what `identityOf` returns then replaces
  // it, since later keys win.
  const form = useForm({ ...identityIn(new CertifiedInfo()), ...identityOf(message) });
  const { name, address, documentNumber } = form.values;
  const [documentType, setDocumentType] = useState(0);
  // A number that was read counts at first; from then on only `isCardNo` moves this flag.
  const [hasNumber, setHasNumber] = useState(documentNumber !== '');

  const isCardNo = () => {
    const passes = Util.isCorretCardNum(documentNumber);
    setHasNumber(passes);
    if (!passes) toastLow('请输入正确的身份证号');
  };

  const checkUpload = () => {
    // A second tap would close the form as well.
    if (!navigation.isFocused()) return;
    // Closing comes first, then the event. It carries the values as corrected here, but the
    // picture as it came with the route.
    NavigationService.goBackAddHealthPerMsg();
    AppEvents.emit(RecogEvents.CheckResult, { ...form.values, cropImageBase64, cropImagePath });
  };

  return (
    <FormPage
      action="确定，下一步"
      disabled={!name || !address || !hasNumber}
      onSubmit={checkUpload}
    >
      <Sides>
        <Side side="Front" picture={cropImageBase64} />
      </Sides>
      <IdentityRows
        form={form}
        documentType={{ value: documentType, onChange: setDocumentType }}
        onNumberLeft={isCardNo}
      />
    </FormPage>
  );
}
