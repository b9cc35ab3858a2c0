import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Endpoints } from '@/core/config';
import type { LocationPoint } from '@/navigation/params';
import { locationEngine } from '@/platform/location';
import { StateService } from '@/platform/StateService';
import { late } from '../late';

const LeafletMap = late(() => import('./LeafletMap'));

export interface MapPointHandle {
  /** Brings a place to the middle of the map. */
  moveTo(place: LocationPoint): void;
}

interface MapPointProps {
  /** What the map opens on: where the user is, when left out. */
  centre?: LocationPoint;
  zoom?: number;
  /** Where the marker stands. */
  point?: LocationPoint;
  /** Told the new centre whenever the map has moved or zoomed, by hand or by itself. */
  onMoved?: (centre: LocationPoint) => void;
  ref?: Ref<MapPointHandle>;
}

/** The middle of the capital, for as long as no better place is known. */
const anywhere: LocationPoint = { latitude: 39.915, longitude: 116.404 };

/** Where the user is, as far as the phone may tell without asking. */
function useOwnPosition(): LocationPoint | undefined {
  const [own, setOwn] = useState<LocationPoint | undefined>(StateService.lastFix);
  useEffect(() => {
    const listener = locationEngine.addLocationListener(setOwn);
    void StateService.checkLocationRight();
    return () => listener.remove();
  }, []);
  return own;
}

/** A map with one marker and the user's own position. */
export function MapPoint({
  centre = StateService.lastFix() ?? anywhere,
  zoom = 18,
  point,
  onMoved,
  ref,
}: MapPointProps) {
  const [view, setView] = useState({ ...centre, moves: 0 });
  useImperativeHandle(
    ref,
    () => ({
      moveTo: ({ latitude, longitude }) =>
        setView(({ moves }) => ({ latitude, longitude, moves: moves + 1 })),
    }),
    [],
  );

  return (
    <View style={styles.map}>
      <LeafletMap
        tiles={`${Endpoints.mapApi}/tiles/{z}/{x}/{y}.png`}
        view={view}
        zoom={zoom}
        point={point}
        own={useOwnPosition()}
        onMoved={async (moved) => onMoved?.(moved)}
        dom={{ scrollEnabled: false }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The map's own layers stay below whatever the app shows over it.
  map: { flex: 1, zIndex: 0, overflow: 'hidden', backgroundColor: '#F5F4F0' },
});
