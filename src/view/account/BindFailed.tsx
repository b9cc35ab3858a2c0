import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { ResultButton, ResultPage } from '@/widget/page/ResultPage';
import { useHeader } from '@/widget/page/useHeader';

export default function BindFailed() {
  useHeader({});
  return (
    <ResultPage
      title="很遗憾,手机号更换失败!"
      tip="请检查该手机号是否已经绑定过其他Orvane账号"
      mark={`${ImageRoots.MINE_ICON}bindFailed.png`}
      markSize={80}
    >
      <ResultButton name="更换其他手机号" onPress={NavigationService.gotoChangePhone} />
      <Button kind="link" name="算了,不更改了" onPress={NavigationService.gotoSetting} />
    </ResultPage>
  );
}
