/*
 * Shows three full screens of placeholder text in a pager with dots, the last of them with a
 * button that leads on into the app.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { Pager } from '@/widget/Pager';
import { PageContainer } from '@/widget/page/PageContainer';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';

const enter = [{ name: '登录', onPress: () => NavigationService.gotoLQHome() }];

/**
 * Index 2 is the third page, so the first two get an empty button list.
 */
const pages = ['第一屏', '第二屏', '第三屏'].map((text, at) => (
  <PlaceholderPage
    key={text}
    text={text}
    buttons={at === 2 ? enter : []}
    style={{ minHeight: 520 }}
  />
));

export default function Welcome() {
  return (
    <PageContainer>
      <Pager pages={pages} hasDots />
    </PageContainer>
  );
}
