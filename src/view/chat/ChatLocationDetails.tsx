/*
 * Shows the place that a location message carries as a point on a map centred on it, and a plain
 * text page when the route brings no location or one that isOnMap turns down.
 */
import type { LocationDetailsParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { isOnMap } from '@/widget/map/isOnMap';
import { MapPoint } from '@/widget/map/MapPoint';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';
import { useHeader } from '@/widget/page/useHeader';

/** Where a location message points to. */
export default function ChatLocationDetails({ route }: ScreenProps<Partial<LocationDetailsParam>>) {
  useHeader({ title: '位置详情' });
  const location = route.params.data?.location;
  if (!location || !isOnMap(location)) return <PlaceholderPage text="地图上没有这个位置" />;
  return <MapPoint centre={location} point={location} />;
}
