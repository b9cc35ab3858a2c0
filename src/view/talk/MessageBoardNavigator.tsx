/*
 * Puts the two message boards side by side as tabs, both drawn by the same list component.
 */
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { carOwnerWords, driftBottles } from './board/boards';
import { MessageBoardList } from './board/MessageBoardList';

/**
 * Built once, outside the component, so a new render hands over the same elements.
 */
const tabs = [
  { key: 'MessageBoard', label: '漂流瓶', content: <MessageBoardList board={driftBottles} /> },
  {
    key: 'MessageBoardForCarBrand',
    label: '车主留言',
    content: <MessageBoardList board={carOwnerWords} />,
  },
];

export default function MessageBoardNavigator() {
  useHeader({ title: '留言板' });
  return (
    <PageContainer isGrey>
      <TopTabs tabs={tabs} />
    </PageContainer>
  );
}
