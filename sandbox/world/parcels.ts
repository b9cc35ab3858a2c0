import { hour } from '@/core/durations';
import { addControls } from '../control';

interface Parcel {
  postedAt: number;
  from: string;
  to: string;
}

/** So many hours after it was handed in, a parcel is here. */
const stations: [hours: number, tell: (parcel: Parcel) => string][] = [
  [0.01, ({ from }) => `【${from}】快递员已上门揽件`],
  [3, ({ from }) => `【${from}】快件已到达转运中心`],
  [7, ({ from, to }) => `【${from}】快件已发出，下一站${to}分拨中心`],
  [26, ({ to }) => `【${to}】快件已到达分拨中心`],
  [33, ({ to }) => `【${to}】快递员正在派送，请保持电话畅通`],
  [37, ({ to }) => `【${to}】快件已签收，感谢使用`],
];

const byNumber = new Map<string, Parcel>();

/** What the carrier knows, which is none of the backend's business. */
export const parcels = {
  post(number: string, from?: string, to?: string): void {
    byNumber.set(number, { postedAt: Date.now(), from: from || '上海市', to: to || '上海市' });
  },

  /** As if it had been handed in so many hours earlier. */
  advance(number: string, hours: number): void {
    const parcel = byNumber.get(number);
    if (!parcel) throw new Error(`no parcel has the number ${number}`);
    parcel.postedAt -= hours * hour;
  },

  /** Where it has been, the latest first. */
  trace(number: string): { time: number; text: string }[] {
    const parcel = byNumber.get(number);
    if (!parcel) return [];
    return stations
      .map(([hours, tell]) => ({ time: parcel.postedAt + hours * hour, text: tell(parcel) }))
      .filter(({ time }) => time <= Date.now())
      .reverse();
  },
};

addControls({
  /** A parcel travels on: `{ number, hours }`. */
  parcel: ({ number, hours }: { number: string; hours: number }) => parcels.advance(number, hours),
});
