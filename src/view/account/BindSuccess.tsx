import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { ResultButton, ResultPage } from '@/widget/page/ResultPage';
import { useHeader } from '@/widget/page/useHeader';
import { useStoredPhone } from '@/widget/people/ownPhone';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

export default function BindSuccess() {
  useHeader({});
  return (
    <ResultPage
      title="手机号已更换成功!"
      tip="您新的Orvane登录账号"
      mark={`${ImageRoots.MINE_ICON}bindSuccess.png`}
      markSize={80}
    >
      <ZText style={TextStyles.figure}>{useStoredPhone()}</ZText>
      <ResultButton name="完成" onPress={NavigationService.gotoLQHome} />
    </ResultPage>
  );
}
