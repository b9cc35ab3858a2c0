/*
 * Sets up the main tabs and hands them to `MainTabs`. The home screen is imported outright, while
 * the other screens come through `late` with imports of their own, so that their code can stay out
 * of the start. Once mounted, it also fetches a few header pictures ahead of the screens that show
 * them.
 */
import { useEffect } from 'react';
import { Image } from 'react-native';
import { ImageRoots } from '@/core/config';
import { machine } from '@/core/machine';
import { NotificationFlags } from '@/service/im/NotificationFlags';
import { TIMNative } from '@/service/im/TIMNative';
import Home from '@/view/home/Home';
import { late } from '@/widget/late';
import { type MainTab, MainTabs } from '@/widget/page/MainTabs';
import { TabIcon, type TabIconProps } from '@/widget/page/TabIcon';
import { UnreadTabIcon } from '@/widget/page/UnreadTabIcon';

/** While the conversations are in view, a new message need not sound every time. */
function HomeIcon(props: TabIconProps) {
  const { focused } = props;
  // Runs at mount as well as at each change of focus, so the alert mode is set from the beginning.
  useEffect(() => {
    const { FLAG_ONLY_ALERT_ONCE, DEFAULT_ALL } = NotificationFlags;
    void TIMNative.setForegroundNotificationCompat(focused ? FLAG_ONLY_ALERT_ONCE : DEFAULT_ALL);
  }, [focused]);
  return <TabIcon {...props} />;
}

/**
 * The name is appended as it is, so the root has to bring its own separator.
 */
const picture = (name: string) => ({ uri: ImageRoots.COMMON_ICON + name });
const market = machine.os === 'ios' ? '心愿空间' : '超值购';

/**
 * Made once, outside any component: a new one at each drawing would be another type to React and
 * lose the screen's state.
 */
const ExcellentValue = late(() => import('@/view/game/ExcellentValue'));
const Explore = late(() => import('@/view/scan/Explore'));
const Orvane = late(() => import('@/view/claim/Orvane'));
const Mine = late(() => import('@/view/mine/Mine'));

const tabs: MainTab[] = [
  { name: 'Home', label: 'Lumo', picture: picture('homeIcon.png'), Icon: HomeIcon, screen: Home },
  { name: 'ExcellentValue', label: market, picture: picture('shop.png'), screen: ExcellentValue },
  { name: 'Explore', label: '探索', picture: picture('explore.png'), screen: Explore },
  { name: 'Orvane', label: 'Orvane', picture: picture('orvane.png'), screen: Orvane },
  { name: 'Mine', label: '我的', picture: picture('mine.png'), Icon: UnreadTabIcon, screen: Mine },
];

const { BARGAIN_ICON, CHAT_ICON, HOME_ICON, MINE_ICON } = ImageRoots;

/** Controls in the headers of the next screens. On a slow line they would long be unseen. */
const neededSoon = [
  `${MINE_ICON}setting.png`,
  `${MINE_ICON}message.png`,
  `${HOME_ICON}add.png`,
  `${CHAT_ICON}mine.png`,
  `${BARGAIN_ICON}more.png`,
];

/** The main tabs of the app. */
export default function LQHome() {
  useEffect(() => {
    // `allSettled` does not reject, so a picture that fails to load neither stops the others nor
    // leaves an unhandled rejection.
    void Promise.allSettled(neededSoon.map((uri) => Image.prefetch(uri)));
  }, []);
  return <MainTabs tabs={tabs} />;
}
