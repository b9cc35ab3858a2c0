/*
 * Manages the pictures of the wish carousel. It has no state and reads them from the route at each
 * render, falling back to an empty list when it is shown as a tab.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { carouselKind, type MapManagementParam } from '@/navigation/params/game';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { MapManagement } from './MapManagement';

export default function WishMapManagement({
  route,
}: Partial<ScreenProps<Partial<MapManagementParam>>>) {
  const mapData = route?.params.mapData ?? [];
  return (
    <MapManagement
      map={carouselKind.wishMap}
      mapData={mapData}
      addText="添加新心愿轮播图"
      onDelete={() => showAlert('删除')}
      onPreview={NavigationService.gotoWishBuyV1}
    />
  );
}
