/*
 * Lists thematic activities as campaign cards, with a header button that starts a new one. The
 * state of an item selects its text line and its buttons through `activityStates`, and the
 * `actions` table holds what the buttons do.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { samplePicture } from '../samplePicture';
import { CampaignCard, CampaignList } from './CampaignList';
import {
  activityStates,
  daysUntil,
  participantsLine,
  publish,
  type ThematicActivityItem,
  ThematicOnlineState,
} from './campaigns';

/**
 * The state given here decides which line and buttons the card shows.
 */
const activities: ThematicActivityItem[] = [
  {
    image: samplePicture,
    title: '浪漫海洋馆一日游',
    peopleNumber: 20,
    activeAccount: 30,
    releaseDate: '2018-12-31',
    browseVolume: 2000,
    onLineState: ThematicOnlineState.InRelease,
  },
];

/**
 * The keys are button texts, and the table goes to `ButtonBar` with the buttons of the activity's
 * state. A button text changed in one place must be changed in the other.
 */
const actions = {
  // A computed key, so this text follows the constant in `campaigns`.
  [publish]: () => showAlert('发布'),
  取消发布: () => showAlert('取消发布'),
  查看报名状况: () => NavigationService.gotoCheckRegistrationStatus(),
  删除: () => showAlert('删除'),
};

/**
 * Spreads each item into `Activity`, as the advertisement list does with its own card.
 */
export default function ThematicActivities() {
  useHeader({
    title: '专题活动',
    right: <HeaderButton text="添加" onPress={NavigationService.gotoChooseReleasePlace} />,
  });
  return <CampaignList items={activities} renderItem={(item) => <Activity {...item} />} />;
}

function Activity(item: ThematicActivityItem) {
  // A state without an entry gives no line and an empty list of buttons.
  const { line, buttons = [] } = activityStates[item.onLineState] ?? {};
  const days = daysUntil(item.releaseDate);
  // False when `days` is 0 or negative, so the countdown line vanishes from the card once the date
  // has come. With 3 days left it reads 还有 3 天活动开始.
  const countdown = days > 0 && (
    <ZText style={TextStyles.detail}>
      还有 <ZText style={TextStyles.price}>{days}</ZText> 天活动开始
    </ZText>
  );
  // An empty list is truthy, hence the check on its length: it hands the card false, and the split
  // line goes as well.
  return (
    <CampaignCard
      picture={item.image}
      title={item.title}
      lines={[
        countdown,
        participantsLine(item.peopleNumber, item.activeAccount),
        `发布日期: ${item.releaseDate}`,
        `浏览量: ${item.browseVolume}`,
        line,
      ]}
      buttons={buttons.length > 0 && <ButtonBar isOnCard {...{ buttons, actions }} />}
    />
  );
}
