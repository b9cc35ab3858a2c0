import { isAmount, toFen } from '@/core/money';
import { isObject } from '@/core/records';

const flightTexts = [
  'airline_name',
  'airline_logo',
  'flight_consume',
  'abbr',
  'section_stop',
  'start_flight_detail_time',
  'start_flight_detail_airport',
  'end_flight_detail_time',
  'end_flight_detail_airport',
] as const;
const seatTexts = ['seat_type', 'price', 'tag_invoice', 'seat_special', 'seat_only'] as const;

export type SeatRow = Record<(typeof seatTexts)[number], string>;

/** A flight in the words of the flight site's page. */
export interface FlightRecord extends Record<(typeof flightTexts)[number], string> {
  flight_detail_section: Record<'section-flight-base', string>[];
  seat_row: SeatRow[];
  airFlight: string[];
}

const isText = (value: unknown) => typeof value === 'string';
const entriesOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const recordsOf = (value: unknown) => entriesOf(value).filter(isObject);

const textsOf = <Key extends string>(record: Record<string, unknown>, keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key) => [key, isText(record[key]) ? record[key] : ''])) as Record<
    Key,
    string
  >;

/** The flights in a message of the page, which may hold anything. Nothing when it is no list. */
export function readFlights(message: string): FlightRecord[] | undefined {
  let sent: unknown;
  try {
    sent = JSON.parse(message);
  } catch {
    return undefined;
  }
  if (!Array.isArray(sent)) return undefined;
  return recordsOf(sent)
    .map((flight) => ({
      ...textsOf(flight, flightTexts),
      flight_detail_section: recordsOf(flight.flight_detail_section).map((section) =>
        textsOf(section, ['section-flight-base']),
      ),
      seat_row: recordsOf(flight.seat_row).map((seat) => textsOf(seat, seatTexts)),
      airFlight: entriesOf(flight.airFlight).filter(isText),
    }))
    .filter(({ airFlight }) => airFlight.length > 0);
}

/** The page names its pictures without a scheme. */
export const logoOf = ({ airline_logo }: FlightRecord) =>
  airline_logo && `http://${airline_logo.replace(/^\/\//, '')}`;

/** A price such as "￥1,280" in fen. Nothing for "售罄" and the like. */
export function fenOf(price: string): number | undefined {
  const digits = /^\D\s*(\d+(?:\.\d+)?)$/.exec(price.trim().replaceAll(',', ''))?.[1];
  const fen = toFen(digits ?? Number.NaN);
  return isAmount(fen) ? fen : undefined;
}
