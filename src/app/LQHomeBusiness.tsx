/*
 * Gives MainTabs three tabs, in the order of the array. Home and StoreManagement are imported
 * outright and so load with this module, while the code of Explore waits until it is needed. The
 * array stands outside the component, so each render hands over the same one.
 */
import { ImageRoots } from '@/core/config';
import StoreManagement from '@/view/business/StoreManagement';
import Home from '@/view/home/Home';
import { late } from '@/widget/late';
import { type MainTab, MainTabs } from '@/widget/page/MainTabs';

const { COMMON_ICON, HOME_ICON } = ImageRoots;

const Explore = late(() => import('@/view/scan/Explore'));

const tabs: MainTab[] = [
  { name: 'Home', label: '首页', picture: { uri: `${COMMON_ICON}homeIcon.png` }, screen: Home },
  {
    name: 'Explore',
    label: '探索',
    picture: { uri: `${COMMON_ICON}explore.png` },
    screen: Explore,
  },
  {
    name: 'StoreManagement',
    label: '店铺',
    picture: { uri: `${HOME_ICON}bigBuy.png` },
    screen: StoreManagement,
  },
];

/** The tabs of the merchant's back office, which stand in the place of the main tabs. */
export default function LQHomeBusiness() {
  return <MainTabs tabs={tabs} />;
}
