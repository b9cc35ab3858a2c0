import { useEffect, useState } from 'react';
import { toastLow } from '@/core/events';
import { ServiceGenQRCode } from '@/service/ServiceGenQRCode';
import { ResponsePersonalInfoData, ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { QRCardPage } from '@/widget/page/QRCardPage';
import { useHeader } from '@/widget/page/useHeader';

const title = '我的二维码名片';

/** The code with which others add the user as a friend. */
export default function MineQRCode() {
  const [url, setUrl] = useState('');
  const [profile, setProfile] = useState(new ResponsePersonalInfoData());
  useHeader({ title });

  useEffect(() => {
    void new ServiceGenQRCode().callGenUserQRCode({ title }).then(({ success, data }) => {
      if (success) setUrl(data.url);
    });
    void new ServicePersonalInfo().callGetPersonalInfo().then(({ success, data }) => {
      if (success) setProfile(data);
      else toastLow('请求失败');
    });
  }, []);

  return (
    <QRCardPage
      name={profile.nick_name}
      picture={profile.header_image_id}
      code={url}
      hint="扫一扫上面的二维码图片，加我好友"
    />
  );
}
