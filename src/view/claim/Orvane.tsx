/*
 * Puts four otherwise independent screens side by side as tabs under one header. It passes nothing
 * to them and keeps no state.
 */
import Health from '@/view/health/Health';
import CardShare from '@/view/market/CardShare';
import { MarketList } from '@/view/market/EnquityMarket';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TopTabs } from '@/widget/tabs/TopTabs';
import Territory from './Territory';

/**
 * Made once when the module loads, so a new render of the page hands React the same elements. They
 * cannot depend on props or state.
 */
const tabs = [
  { key: 'EnquityMarket', label: '市场', content: <MarketList /> },
  { key: 'CardShare', label: '共享', content: <CardShare /> },
  { key: 'Territory', label: '领地', content: <Territory /> },
  { key: 'Health', label: '健康', content: <Health /> },
];

/** The main tab of the user's rights: the market, shared cards, claims and health. */
export default function Orvane() {
  useHeader({ title: 'Orvane', left: null });
  return (
    <PageContainer>
      <TopTabs tabs={tabs} fontSize={16} activeColor="#6cf" inactiveColor="#666" />
    </PageContainer>
  );
}
