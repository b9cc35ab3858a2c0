/*
 * Draws one flight with its airports, times, airline and flight numbers, and below them its seats,
 * each with a button for booking. The data comes from `readFlights`, which has already replaced
 * missing texts by empty strings and missing lists by empty lists, so nothing here checks for
 * undefined. The rows keep no state: a press only goes up through `onBook`.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/widget/Button';
import { Picture } from '@/widget/picture/Picture';
import { Block } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { type FlightRecord, logoOf, type SeatRow } from './FlightRecord';

interface FlightRowProps {
  flight: FlightRecord;
  /**
   * Gets the very record out of `flight.seat_row` whose button was pressed; the flight itself is
   * not passed, so the caller has to know which row it gave this handler to.
   */
  onBook: (seat: SeatRow) => void;
}

/**
 * The stop is named only when the flight has more than one section. The numbers are parted by a
 * sign before each but the first: "AB12" and "CD34" read "AB12 转 CD34", while the label for screen
 * readers joins them with a space. The keys are positions, which suits rows without state of their
 * own.
 */
export const FlightRow = ({ flight, onBook }: FlightRowProps) => (
  <Block style={styles.block}>
    <View role="group" aria-label={`航班 ${flight.airFlight.join(' ')}`} style={styles.lines}>
      <View style={styles.ends}>
        <ZText style={styles.airport}>{flight.start_flight_detail_airport}</ZText>
        <ZText style={[styles.airport, styles.arrival]}>{flight.end_flight_detail_airport}</ZText>
      </View>
      <View style={styles.ends}>
        <ZText style={styles.time}>{flight.start_flight_detail_time}</ZText>
        {flight.flight_detail_section.length > 1 ? (
          <ZText style={styles.stop}>转({flight.section_stop})</ZText>
        ) : null}
        <ZText style={[styles.time, styles.arrival]}>{flight.end_flight_detail_time}</ZText>
      </View>
      <View style={styles.line}>
        <Picture uri={logoOf(flight)} size={20} />
        <ZText style={TextStyles.detail}>{flight.airline_name}</ZText>
        <View style={styles.divider} />
        <ZText style={TextStyles.detail}>{flight.flight_consume}</ZText>
        <View style={styles.divider} />
        <ZText style={TextStyles.detail}>{flight.abbr}</ZText>
      </View>
      <View style={styles.line}>
        {flight.airFlight.map((number, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the page may name a number twice
          <Fragment key={at}>
            {at > 0 ? <ZText style={TextStyles.note}> 转 </ZText> : null}
            <ZText style={styles.number}>{number}</ZText>
          </Fragment>
        ))}
      </View>
      <View>
        {flight.seat_row.map((seat, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the page gives its seats no ids
          <Seat key={at} seat={seat} onBook={() => onBook(seat)} />
        ))}
      </View>
    </View>
  </Block>
);

/**
 * `seat_special` has to be longer than one character to be shown, so an empty text or a single
 * character gives "商务优选". An empty `seat_only` gives null and not the empty string, which would
 * otherwise become a bare child of the `View`.
 */
const Seat = ({ seat, onBook }: { seat: SeatRow; onBook: () => void }) => (
  <View style={styles.seat}>
    <View style={styles.offer}>
      <ZText>{seat.seat_special.length > 1 ? seat.seat_special : '商务优选'}</ZText>
      <ZText style={TextStyles.note}>{seat.tag_invoice}</ZText>
    </View>
    <ZText style={TextStyles.detail}>{seat.seat_type}</ZText>
    <ZText style={styles.price}>{seat.price}</ZText>
    <View style={styles.booking}>
      <Button size="small" name="预定" onPress={onBook} />
      {seat.seat_only ? <ZText style={styles.only}>{seat.seat_only}</ZText> : null}
    </View>
  </View>
);

/**
 * Both times have `flex: 1` and so share the width evenly, which keeps the stop between them.
 */
const styles = StyleSheet.create({
  block: { paddingBottom: 0 },
  lines: { rowGap: 8 },
  ends: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  airport: { ...TextStyles.detail, flex: 1 },
  time: { flex: 1, fontSize: 24, fontWeight: '600' },
  arrival: { textAlign: 'right' },
  stop: { fontSize: 13, color: Colors.warning },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  divider: { width: 1, height: 12, backgroundColor: Colors.disabled },
  number: {
    ...TextStyles.note,
    paddingHorizontal: 6,
    lineHeight: 18,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.disabled,
  },
  seat: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  offer: { flex: 1, rowGap: 2 },
  price: { ...TextStyles.price, minWidth: 64, textAlign: 'right' },
  booking: { alignItems: 'center', rowGap: 2 },
  only: { fontSize: 11, color: Colors.danger },
});
