/*
 * Lets the user pick a point by moving the map, tapping a row or searching, and sends it with its
 * address to the chat. `marker` is what will be sent, `places` the list below the map. Moving the
 * map runs `follow`, which looks up the address first and then sets the marker; a tap runs `mark`,
 * which sets it at once and moves the map. Waits can overlap, so the list, the marker and the
 * sending each have their own check of whether a result is still wanted.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { LocationPoint } from '@/navigation/params';
import { geocoder } from '@/platform/location';
import { StateService } from '@/platform/StateService';
import { SendLocationObject } from '@/service/im/chatRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { ResponseRadiusPOIData, ServiceBaiduPOI } from '@/service/ServiceBaiduPOI';
import { ListLoading } from '@/widget/list/ListLoading';
import { ListNotice } from '@/widget/list/ListNotice';
import { MapPoint, type MapPointHandle } from '@/widget/map/MapPoint';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { useNewest } from '@/widget/useNewest';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** In degrees: a map that moves by less has not moved. */
const noMove = 0.000001;
/** The map cannot move while another screen still covers it. */
const uncoverTime = 100;

/**
 * Places carry `lat` and `lng`, while the map and the marker use `latitude` and `longitude`.
 */
const pointOf = ({ location: { lat, lng } }: Pick<ResponseRadiusPOIData, 'location'>) => ({
  latitude: lat,
  longitude: lng,
});

/**
 * Both coordinates must be close: 0.0000005 off in each is the same place, 0.000002 off in one is
 * another. Without an earlier centre the answer is false.
 */
const isSamePlace = (one: LocationPoint | undefined, other: LocationPoint) =>
  one !== undefined &&
  Math.abs(one.latitude - other.latitude) < noMove &&
  Math.abs(one.longitude - other.longitude) < noMove;

/**
 * A failed lookup becomes undefined, so callers test for a missing address and need no catch.
 */
async function addressOf({ latitude, longitude }: LocationPoint): Promise<string | undefined> {
  try {
    return (await geocoder.reverse(latitude, longitude)).address;
  } catch (error) {
    console.log('Geocode.reverse error:', error);
    return undefined;
  }
}

/** Picks a place on the map and sends it to the chat below. */
export default function ChatLocation() {
  const [chat] = useState(() => ServiceIM.chatObject);
  const [places, setPlaces] = useState<ResponseRadiusPOIData[]>([]);
  const [marker, setMarker] = useState<LocationPoint>();
  const [own, setOwn] = useState<LocationPoint | null>(null);
  const [isOpening, setIsOpening] = useState(true);
  const map = useRef<MapPointHandle>(null);
  // A ref, because `follow` must see the latest centre at once and nothing is drawn from it.
  const lastCentre = useRef<LocationPoint>(undefined);
  const hasSend = useRef(false);
  const beginList = useNewest();
  const beginFollow = useNewest();
  const beginSend = useNewest();

  /** The marker does not wait for the map, so that a quick "发送" sends what was picked. */
  const mark = (point: LocationPoint) => {
    // A lookup still under way for an earlier centre loses its claim here, or it would put the
    // marker back there.
    beginFollow();
    setMarker(point);
    map.current?.moveTo(point);
  };

  const open = useEffectEvent(async () => {
    const isWanted = beginList();
    const { hasInit, location } = await StateService.getLocationData();
    if (!hasInit) return;
    const { latitude, longitude } = location;
    // Comes before the check, because the search uses the user's own position even when this list
    // is no longer wanted.
    setOwn({ latitude, longitude });
    // Whoever has found a place meanwhile stays there.
    if (!isWanted()) return;
    if (!lastCentre.current) {
      // Must come before `follow`: `mark` begins a new turn and would void a lookup already
      // started.
      mark({ latitude, longitude });
      // A map that has opened here already does not move.
      void follow({ latitude, longitude });
    }
    const request = { latitude, longitude, distance: '1000', query: '路' };
    const { success, data } = await new ServiceBaiduPOI().callGetPOISurrounding(request);
    // Adds at the end, since `follow` may have put an address on top meanwhile. The check is
    // repeated because a search may have replaced the list during the request.
    if (success && isWanted()) setPlaces((rows) => [...rows, ...data]);
  });
  // `finally` also covers the early returns, so the loading sign gives way to the notice when no
  // location is found.
  useEffect(() => void open().finally(() => setIsOpening(false)), []);

  /** The marker follows the map, and the address under it joins the list. */
  const follow = async (centre: LocationPoint) => {
    if (isSamePlace(lastCentre.current, centre)) return;
    // Noted before the wait, so a second report of the same centre starts no second lookup.
    lastCentre.current = centre;
    const isNewest = beginFollow();
    const name = await addressOf(centre);
    if (!name || !isNewest()) return;
    const location = { lat: centre.latitude, lng: centre.longitude };
    setMarker(centre);
    // An address already listed by name is not added again; a new one goes on top.
    setPlaces((rows) =>
      rows.some((row) => row.name === name)
        ? rows
        : [Object.assign(new ResponseRadiusPOIData(), { name, location }), ...rows],
    );
  };

  const search = () =>
    NavigationService.gotoSearchLocation({
      location: own,
      callback: (location, found) => {
        // Ends the claim of `open`, whose late answer would otherwise be added to the places
        // found.
        beginList();
        setPlaces(found);
        setTimeout(() => mark(pointOf({ location })), uncoverTime);
      },
    });

  const canSend = chat && marker && places.length > 0;
  const send = async () => {
    // The ref changes at once, so a second tap during the lookup sends nothing.
    if (!canSend || hasSend.current) return;
    hasSend.current = true;
    const isOpen = beginSend();
    // Looked up from the marker's coordinates; the name of a tapped row is not what gets sent.
    const address = await addressOf(marker);
    if (!isOpen()) return;
    if (!address) {
      // Released so that the user can try again.
      hasSend.current = false;
      return toast('获取地址失败，请稍后重试');
    }
    const item = new SendLocationObject(marker.latitude, marker.longitude, address);
    // Not awaited: the screen closes at once, and a failure is told by a toast.
    ServiceIM.sendMessages([item], chat).catch((error: unknown) => {
      console.log('sendMessages:', error);
      toast('发送失败，请稍后重试');
    });
    NavigationService.goBack();
  };

  useHeader({
    title: '位置',
    right: (
      <View style={styles.buttons}>
        <HeaderPicture
          source={{ uri: `${ImageRoots.CHAT_ICON}search.png` }}
          label="搜索地点"
          tintColor={Colors.surface}
          onPress={search}
        />
        <HeaderButton text="发送" disabled={!canSend} onPress={send} />
      </View>
    ),
  });

  return (
    <PageContainer>
      <View style={styles.map}>
        <MapPoint ref={map} point={marker} onMoved={follow} />
      </View>
      <FlatList
        data={places}
        keyExtractor={({ name }, at) => `${name} ${at}`}
        ItemSeparatorComponent={ZSplitLine}
        ListEmptyComponent={
          isOpening ? <ListLoading /> : <ListNotice>移动地图，选择要发送的位置</ListNotice>
        }
        renderItem={({ item }) => (
          <PressRow fades style={styles.row} onPress={() => mark(pointOf(item))}>
            <ZText style={styles.name} numberOfLines={1}>
              {item.name}
            </ZText>
          </PressRow>
        )}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center' },
  map: { height: 400 },
  row: { height: 50, paddingHorizontal: 15 },
  name: { flex: 1, fontSize: 16 },
});
