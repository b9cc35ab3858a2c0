/*
 * Shows the user's name and picture with a QR code that others scan to add them. The code and the
 * profile come from two services and are joined into one loaded value, so the card is drawn with
 * both at hand.
 */
import { toastLow } from '@/core/events';
import { ServiceGenQRCode } from '@/service/ServiceGenQRCode';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { useHeader } from '@/widget/page/useHeader';
import { QRCardPage } from '@/widget/people/QRCardPage';
import { allOf } from '@/widget/record/answers';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';

/**
 * Serves both as the page's heading and as the title sent with the request for the code.
 */
const title = '我的二维码名片';

/** The code with which others add the user as a friend. */
export default function MineQRCode() {
  const card = useLoaded(() =>
    allOf({ code: new ServiceGenQRCode().callGenUserQRCode({ title }), profile: loadProfile() }),
  );
  useHeader({ title });

  return (
    <LoadedPage of={card} isGrey scrolls={false}>
      {({ code, profile }) => (
        <QRCardPage
          name={profile.nick_name}
          picture={profile.header_image_id}
          code={code.url}
          hint="扫一扫上面的二维码图片，加我好友"
        />
      )}
    </LoadedPage>
  );
}

/**
 * Tells of a failure itself but still returns the failed reply, so that the joined load learns of
 * it too.
 */
async function loadProfile() {
  const reply = await new ServicePersonalInfo().callGetPersonalInfo();
  if (!reply.success) toastLow('请求失败');
  return reply;
}
