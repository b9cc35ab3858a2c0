/*
 * Lists the flights of one search by loading the flight site's page in a hidden web view and
 * showing the records that `useFlightPage` reads from its messages. The outer component only
 * counts visits, while the inner one holds what belongs to a single visit. Sort buttons and
 * reaching the end of the list inject scripts into that same page, and an accepted answer replaces
 * the whole list. Tapping a seat carries the flight, its price and `cardbagId` on to the order
 * screen.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { HostAddressParam, WebTicketParam } from '@/navigation/params/flight';
import type { ScreenProps } from '@/navigation/stack';
import { ListLoading } from '@/widget/list/ListLoading';
import { ListNotice, LoadFailure } from '@/widget/list/ListNotice';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { WebPage } from '@/widget/page/WebPage';
import { desktopUserAgent } from '@/widget/page/webAddress';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { type FlightRecord, fenOf, logoOf, type SeatRow } from './FlightRecord';
import { FlightRow } from './FlightRow';
import { FlightScrapeScript } from './FlightScrapeScript';
import { useFlightPage } from './useFlightPage';

/**
 * All fields are optional because a search may arrive with either kind of parameters. `Flights`
 * fills in what is missing.
 */
type Search = Partial<WebTicketParam & HostAddressParam>;

/**
 * Each label is paired with the script that its button injects. The label is also the React key
 * and the mark of the chosen sort, so no two may be equal.
 */
const sorts = [
  ['直飞优先', FlightScrapeScript.directFlight],
  ['起飞时间从早到晚', FlightScrapeScript.startTime],
  ['到达时间', FlightScrapeScript.endTime],
  ['航程时长', FlightScrapeScript.elapsedTime],
  ['价格', FlightScrapeScript.price],
] as const;

/** The flights of one search, read out of the flight site's own page. */
export default function TicketInquirestList({ route }: ScreenProps<Search>) {
  const [visit, setVisit] = useState(0);
  useHeader({ title: '机票' });
  // A changed `key` makes React drop the old `Flights` and mount a new one. Records, chosen sort,
  // time limit and web page all start over, which resetting single states would not ensure.
  return <Flights key={visit} {...route.params} retry={() => setVisit(visit + 1)} />;
}

function Flights(props: Search & { retry: () => void }) {
  // A given `hostAddress` wins, and `Url` is used only where that is undefined.
  const { Url, hostAddress = Url ?? '', startTime = '', cardbagId = '', retry } = props;
  const { page, flights, state, readMore, sortAirplane } = useFlightPage();
  const [sortedBy, setSortedBy] = useState<string>();
  const fontSize = useWindowDimensions().width < 360 ? 12 : 13;

  // A seat for which `fenOf` finds no price ends in a toast, so the order screen is not opened
  // without one. The flight numbers go along twice: joined with 转 for a journey with a change, and
  // as the untouched array.
  function orderFlight(flight: FlightRecord, seat: SeatRow) {
    const ReferencePrice = fenOf(seat.price);
    if (ReferencePrice === undefined) return toast('该舱位暂时无法预定');
    NavigationService.gotoFlightOrder({
      AirlineCompany: flight.airline_name,
      StartTime: startTime,
      FlightNumber: flight.airFlight.join('  转  '),
      FlightNumberArray: flight.airFlight,
      ReferencePrice,
      Image: logoOf(flight),
      cardbagId,
    });
  }

  // One footer for each state of the hook. An empty list that was read before the time ran out
  // ends as `read` and shows the notice, while a visit that never gave a list ends as `failed` and
  // offers the retry.
  const notices = {
    waiting: <ListLoading />,
    read: flights.length === 0 ? <ListNotice>暂无航班</ListNotice> : null,
    failed: <LoadFailure onRetry={retry} />,
  };

  // After a failure the web page is taken off the screen, and the retry brings a new one through
  // the new key. Spaces in the address are escaped, so `a b` is loaded as `a%20b`.
  return (
    <PageContainer isGrey>
      {state === 'failed' ? null : (
        <WebPage
          {...page}
          hidden
          title="航班查询"
          address={hostAddress.replaceAll(' ', '%20')}
          userAgent={desktopUserAgent}
        />
      )}
      <View style={styles.bar}>
        {sorts.map(([label, click]) => (
          <Pressable
            key={label}
            role="button"
            disabled={state !== 'read'}
            style={styles.sort}
            onPress={() => {
              // The label is highlighted at the tap, before the sorted list has arrived.
              setSortedBy(label);
              // The hook counts this tap, so that the next list is accepted even if reading
              // further had already stopped.
              sortAirplane(click);
            }}
          >
            <ZText style={[{ fontSize }, label === sortedBy && styles.chosen]}>{label}</ZText>
          </Pressable>
        ))}
      </View>
      <ZSplitLine />
      <FlatList
        data={flights}
        keyExtractor={(_flight, index) => String(index)}
        renderItem={({ item }) => (
          <FlightRow flight={item} onBook={(seat) => orderFlight(item, seat)} />
        )}
        onEndReached={readMore}
        ListFooterComponent={notices[state]}
        ListFooterComponentStyle={styles.filling}
        contentContainerStyle={styles.filling}
      />
    </PageContainer>
  );
}

/**
 * `filling` lets both the content and the footer grow, so a loading sign or notice under an empty
 * list gets the height that is left.
 */
const styles = StyleSheet.create({
  bar: { height: 50, paddingHorizontal: 6, flexDirection: 'row', backgroundColor: Colors.surface },
  sort: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  chosen: { fontWeight: '600', color: Colors.link },
  filling: { flexGrow: 1 },
});
