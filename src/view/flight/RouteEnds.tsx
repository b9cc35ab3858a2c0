/*
 * Keeps the departure and arrival of a flight form as one pair and draws them as two tappable
 * names with a swap button between. The hook owns the pair and the component only reads it and
 * calls back, so a form calls the hook once and gives the same result to the component and to its
 * own submit. Submitting turns the pair into a web address and passes it, with the booking data,
 * to the list of flights.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import type { FlightPlace } from '@/core/FlightCityTable';
import { NavigationService } from '@/navigation/NavigationService';
import type { WebTicketParam } from '@/navigation/params/flight';
import { ImageButton } from '@/widget/ImageButton';
import { ZText } from '@/widget/ZText';

/** Departure and arrival. */
type Ends = [FlightPlace, FlightPlace];

/**
 * In these records `city` holds the country and `name` the city shown on the form. The check for
 * international flights therefore compares `city`.
 */
const defaultEnds: Ends = [
  { id: 1, city: '中国', name: '杭州', mark: 'hangzhou', acronym: 'hgh' },
  { id: 7, city: '法国', name: '巴黎', mark: 'paris', acronym: 'par' },
];

/** The two ends of a form, and the search between them. */
export function useRouteEnds() {
  const [ends, setEnds] = useState(defaultEnds);
  const [start, end] = ends;
  return {
    ends,
    // The picker is told the country of the opposite end: with the default pair, choosing position
    // 0 passes 法国.
    goSelectCity: (position: 0 | 1) =>
      NavigationService.gotoCityList({
        position,
        country: (position === 0 ? end : start).city,
        // The updater form reads the pair as it stands when the place comes back, so the other end
        // keeps its current value and not the one from the render that opened the picker.
        callback: (place) =>
          setEnds(([from, to]) => (position === 0 ? [place, to] : [from, place])),
      }),
    transformCity: () => setEnds(([from, to]) => [to, from]),
    // Two ends in one country give a toast and no navigation. Otherwise both marks come before
    // both acronyms, so the default pair gives `hangzhou-paris-hgh-par`, and `day` follows the
    // question mark unchanged.
    goTicketInquirestList(day: string, booking: Omit<WebTicketParam, 'Url'>) {
      if (start.city === end.city) return toast('仅支持国际航班');
      const route = [start.mark, end.mark, start.acronym, end.acronym].join('-');
      const Url = `${ImageRoots.AIRPLANE}${route}?${day}&y_s`;
      NavigationService.gotoTicketInquirestList({ Url, ...booking });
    },
  };
}

export function RouteEnds({ of }: { of: ReturnType<typeof useRouteEnds> }) {
  // `position` is also the index into `ends`, so 0 must stay the departure and 1 the arrival, here
  // as well as in `goSelectCity`.
  const place = (position: 0 | 1) => (
    <Pressable
      role="button"
      accessibilityLabel={`${position === 0 ? '出发地' : '目的地'} ${of.ends[position].name}`}
      style={styles.end}
      onPress={() => of.goSelectCity(position)}
    >
      <ZText numberOfLines={2} style={[styles.name, position === 1 && styles.arrival]}>
        {of.ends[position].name}
      </ZText>
    </Pressable>
  );
  return (
    <View style={styles.row}>
      {place(0)}
      <ImageButton
        label="交换出发地和目的地"
        source={{ uri: `${ImageRoots.EXPLORE_ICON}transform.png` }}
        style={styles.swap}
        onPress={of.transformCity}
      />
      {place(1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  end: { flex: 1, height: 76, justifyContent: 'center' },
  name: { fontSize: 22, fontWeight: '600' },
  arrival: { textAlign: 'right' },
  swap: { width: 36, height: 36 },
});
