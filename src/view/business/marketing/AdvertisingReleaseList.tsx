/*
 * Lists advertisements as campaign cards and offers a header button for a new one.
 * `advertisingStates` turns the state of an item into a text line and an optional button, and
 * `CampaignCard` leaves out the lines that do not apply.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { samplePicture } from '../samplePicture';
import { CampaignCard, CampaignList } from './CampaignList';
import {
  AD,
  type AdvertisingItem,
  AdvertisingState,
  advertisingStates,
  placesLine,
  sampleAdvertisingTitle,
} from './campaigns';

/**
 * With the state `none`, this item shows no price line although it has a `releasePrice`.
 */
const advertisements: AdvertisingItem[] = [
  {
    title: sampleAdvertisingTitle,
    advImage: samplePicture,
    advState: AdvertisingState.none,
    place: [AD.startupPage, AD.randomShopping],
    startTime: '2017-07-07 12:00:00',
    endTime: '2017-08-07 12:00:00',
    releasePrice: 20000,
  },
];

/**
 * Spreads each item into `Advertisement`, so the fields of the item are its props.
 */
export default function AdvertisingReleaseList() {
  useHeader({
    title: '广告发布',
    right: <HeaderButton text="发布" onPress={NavigationService.gotoAddAdvertising} />,
  });
  return <CampaignList items={advertisements} renderItem={(item) => <Advertisement {...item} />} />;
}

/**
 * The price line is false unless the state is `Offline`, and `CampaignCard` filters false out.
 */
function Advertisement(item: AdvertisingItem) {
  // The empty object covers a state that has no entry. Both names are then undefined, so the card
  // shows neither a state line nor a button.
  const { line, button } = advertisingStates[item.advState] ?? {};
  return (
    <CampaignCard
      picture={item.advImage}
      title={item.title}
      lines={[
        line,
        placesLine(item.place),
        `开始时间：${item.startTime}`,
        `结束时间：${item.endTime}`,
        item.advState === AdvertisingState.Offline && `金额(￥)：${item.releasePrice}`,
      ]}
      onPress={NavigationService.gotoAdvertisingReleaseItemDetail}
      buttons={button && <ButtonBar isOnCard buttons={[button]} />}
    />
  );
}
