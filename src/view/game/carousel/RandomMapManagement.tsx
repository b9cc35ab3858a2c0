/*
 * Manages the pictures of the random purchase carousel, keeping its own copy of the list so that a
 * swipe can remove one.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { carouselKind, type MapManagementParam } from '@/navigation/params/game';
import type { ScreenProps } from '@/navigation/stack';
import { MapManagement } from './MapManagement';

export default function RandomMapManagement({
  route,
}: Partial<ScreenProps<Partial<MapManagementParam>>>) {
  // The route's pictures seed the state on the first render; after that, deletions work on the
  // state.
  const [mapData, setMapData] = useState(route?.params.mapData ?? []);
  const navigation = useNavigation();
  // Nested params: LQHome opens its ExcellentValue screen with the pictures.
  const games = { screen: 'ExcellentValue', params: { mapData } };
  return (
    <MapManagement
      map={carouselKind.randomMap}
      mapData={mapData}
      addText="添加新轮播图"
      onDelete={(picture) => setMapData(mapData.filter((other) => other !== picture))}
      onPreview={() => navigation.dispatch(StackActions.popTo('LQHome', games))}
    />
  );
}
