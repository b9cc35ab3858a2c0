import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { ResultButton, ResultPage } from '@/widget/page/ResultPage';
import { useHeader } from '@/widget/page/useHeader';
import { maskedPhone, useStoredPhone } from '@/widget/people/ownPhone';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

export default function BindPhone() {
  useHeader({ title: '绑定手机号' });
  return (
    <ResultPage
      title="您已绑定的手机号码"
      mark={`${ImageRoots.MINE_ICON}loginPhone.png`}
      markSize={48}
    >
      <ZText style={TextStyles.figure}>{maskedPhone(useStoredPhone())}</ZText>
      <ResultButton name="更换手机号" onPress={NavigationService.gotoChangePhone} />
    </ResultPage>
  );
}
