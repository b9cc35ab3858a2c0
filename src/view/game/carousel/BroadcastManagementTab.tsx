/*
 * Puts the two carousel managers side by side as tabs. They get no route here, so both start
 * without pictures.
 */
import { TopTabs } from '@/widget/tabs/TopTabs';
import RandomMapManagement from './RandomMapManagement';
import WishMapManagement from './WishMapManagement';

const tabs = [
  { key: 'RandomMapManagement', label: '随机购轮播管理', content: <RandomMapManagement /> },
  { key: 'WishMapManagement', label: '心愿购轮播管理', content: <WishMapManagement /> },
];

export default function BroadcastManagementTab() {
  return <TopTabs tabs={tabs} tabsSetHeader hasIndicator={false} />;
}
