'use dom';

import 'leaflet/dist/leaflet.css';

import type { DOMProps } from 'expo/dom';
import { type DivIcon, divIcon, type Map as Leaflet, map, marker, tileLayer } from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LocationPoint } from '@/navigation/params';

interface MapView extends LocationPoint {
  /** Grows with each time that the map is to move to the point. */
  moves: number;
}

interface LeafletMapProps {
  /** The address of a tile, with `{z}`, `{x}` and `{y}`. */
  tiles: string;
  view: MapView;
  zoom: number;
  point?: LocationPoint;
  own?: LocationPoint;
  onMoved: (centre: LocationPoint) => Promise<void>;
  dom?: DOMProps;
}

/** In seconds. */
const moveTime = 1;

const pin = divIcon({
  className: '',
  iconSize: [32, 40],
  iconAnchor: [16, 39],
  html: `<svg role="img" aria-label="所选位置" width="32" height="40" viewBox="0 0 32 40">
    <ellipse cx="16" cy="38.5" rx="5" ry="1.5" opacity=".25"/>
    <path d="M16 38C10 29 3 22 3 14a13 13 0 0 1 26 0c0 8-7 15-13 24z" fill="#FF5858" stroke="#fff" stroke-width="1.5"/>
    <circle cx="16" cy="14" r="5" fill="#fff"/>
  </svg>`,
});

const ownDot = divIcon({
  className: '',
  iconSize: [40, 40],
  html: `<svg role="img" aria-label="我的位置" width="40" height="40">
    <circle cx="20" cy="20" r="19" fill="#5FB3FF" opacity=".25"/>
    <circle cx="20" cy="20" r="7.5" fill="#2E8EF0" stroke="#fff" stroke-width="3"/>
  </svg>`,
});

/** Keeps one mark on the map. */
function useMark(leaflet: Leaflet | undefined, icon: DivIcon, point: LocationPoint | undefined) {
  const { latitude, longitude } = point ?? {};
  useEffect(() => {
    if (!leaflet || latitude === undefined || longitude === undefined) return;
    const mark = marker([latitude, longitude], { icon, interactive: false, keyboard: false });
    mark.addTo(leaflet);
    return () => void mark.remove();
  }, [leaflet, icon, latitude, longitude]);
}

/** The map itself, which is a page of the web: on phones it runs in a web view. */
export default function LeafletMap(props: LeafletMapProps) {
  const { tiles, view, zoom, point, own } = props;
  const place = useRef<HTMLDivElement>(null);
  const [leaflet, setLeaflet] = useState<Leaflet>();
  const onMoved = useEffectEvent(props.onMoved);

  const open = useEffectEvent((element: HTMLDivElement) =>
    map(element, { zoomControl: false, attributionControl: false }).setView(
      [view.latitude, view.longitude],
      zoom,
    ),
  );
  useEffect(() => {
    const opened = open(place.current as HTMLDivElement);
    tileLayer(tiles, { minZoom: 3, maxZoom: 19, noWrap: true }).addTo(opened);
    opened.on('moveend', () => {
      const { lat, lng } = opened.getCenter();
      void onMoved({ latitude: lat, longitude: lng });
    });
    setLeaflet(opened);
    return () => {
      // Zooming ends by a timer, which would find no map any more.
      Object.assign(opened, { _animatingZoom: false });
      opened.remove();
    };
  }, [tiles]);

  const moveTo = useEffectEvent((opened: Leaflet) => {
    // A page that is not laid out yet has no way to fly.
    const animate = opened.getSize().x > 0;
    opened.flyTo([view.latitude, view.longitude], undefined, { duration: moveTime, animate });
  });
  useEffect(() => {
    if (leaflet && view.moves > 0) moveTo(leaflet);
  }, [leaflet, view.moves]);

  useMark(leaflet, ownDot, own);
  useMark(leaflet, pin, point);

  return <div ref={place} style={{ position: 'absolute', inset: 0, background: '#F5F4F0' }} />;
}
