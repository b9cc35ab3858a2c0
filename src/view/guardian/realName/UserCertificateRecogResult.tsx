/*
 * Lists the identity fields that came as route params and, once they are confirmed, goes back and
 * emits them as the same event that the camera screen sends. Nothing is edited or stored here, so
 * a listener gets the params as they arrived.
 */
import { DocumentRead, RecogEvents, type ShownIdentity } from '@/core/documents';
import { AppEvents } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/stack';
import { FormPage } from '@/widget/form/FormPage';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { Block, Section } from '@/widget/row/Section';
import { Side } from './IdentityRows';

/** A read identity card, only to be confirmed. */
export default function UserCertificateRecogResult({ route }: ScreenProps<Partial<ShownIdentity>>) {
  // The default serves the picture alone: the event below is built from `route.params` itself.
  const { cardImageBase64 = '', name, sex, nation, birthday, address, cardNumber } = route.params;
  useHeader({ title: '识别结果' });

  // Later keys win in the object that is emitted: first the blank fields, then type 0, then the
  // params, which may replace both.
  const confirm = () =>
    NavigationService.tapBack(() => {
      NavigationService.goBackUserApplyAdmin(2);
      // Those who listen expect the camera's fields, if only empty ones.
      const read = { ...new DocumentRead(), certficateType: 0, ...route.params };
      AppEvents.emit(RecogEvents.CertificateRecogSucc, read);
    });

  return (
    <FormPage action="确定" onSubmit={confirm}>
      <Block>
        <Side side="Front" picture={cardImageBase64} />
      </Block>
      <Section note="请核对证件信息，确认无误">
        <InfoRows
          hasLines
          labelWidth={108}
          rows={[
            ['姓名：', name],
            ['性别：', sex],
            ['民族：', nation],
            ['出生：', birthday],
            ['住址：', address],
            ['公民身份号码：', cardNumber],
          ]}
        />
      </Section>
    </FormPage>
  );
}
