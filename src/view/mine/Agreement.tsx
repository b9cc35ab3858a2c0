/*
 * Shows the user agreement as a web page, loaded from a path under the configured host, below a
 * white header with a back button.
 */
import { LQUrl } from '@/core/config';
import { BackButton } from '@/widget/page/BackButton';
import { WhiteNavigationOptions } from '@/widget/page/navigationOptions';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { WebPage } from '@/widget/page/WebPage';

export default function Agreement() {
  // The title and buttons come after the spread, so they win over the shared options.
  useHeader({ ...WhiteNavigationOptions, title: '用户协议', left: <BackButton />, right: null });
  return (
    <PageContainer>
      <WebPage address={`${LQUrl.urlHost}/agreement`} title="用户协议" />
    </PageContainer>
  );
}
