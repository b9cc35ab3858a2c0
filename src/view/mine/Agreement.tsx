import { LQUrl } from '../../core/config';
import { BackButton } from '../../widget/BackButton';
import { WhiteNavigationOptions } from '../../widget/navigationOptions';
import { PageContainer } from '../../widget/PageContainer';
import { useHeader } from '../../widget/useHeader';
import { WebPage } from '../../widget/WebPage';

export default function Agreement() {
  useHeader({ ...WhiteNavigationOptions, title: '用户协议', left: <BackButton />, right: null });
  return (
    <PageContainer>
      <WebPage address={`${LQUrl.urlHost}/agreement`} title="用户协议" />
    </PageContainer>
  );
}
