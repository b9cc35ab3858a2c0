/*
 * Reports what a seller has earned: totals for the week, the month and all time, and a paged list
 * of this month's sales. Both answers draw on salesOf, which leaves out sales for points and takes
 * a span that includes its start but not its end. The spans begin at local midnight.
 */
import { Format, timePattern } from '@/core/dateFormat';
import { ListLength } from '@/core/Util';
import { ServiceStoreIncome } from '@/service/ServiceStoreIncome';
import { pictureAddress } from '../replies/pictureAddress';
import { serve } from '../serve';
import { listings } from '../world/listings';
import { byNewest } from '../world/paging';

/** What a store has sold for money from one moment up to another, the newest first. */
const salesOf = (sellerId: string, from: number, to = Number.POSITIVE_INFINITY) =>
  listings
    .salesOf(sellerId)
    .filter(({ listing, time }) => !listing.isForPoints && time >= from && time < to)
    .sort(byNewest);

const monthStart = (now = new Date()) => new Date(now.getFullYear(), now.getMonth()).getTime();

/** The start of a day of this week, counted from Monday. */
function weekday(index: number, now = new Date()): number {
  // getDay counts from Sunday as 0, so adding 6 modulo 7 gives the days since Monday: Wednesday 3
  // becomes 2, Sunday 0 becomes 6. On Sunday the 2nd the result is -4, which Date carries back
  // into the previous month.
  const monday = now.getDate() - ((now.getDay() + 6) % 7);
  return new Date(now.getFullYear(), now.getMonth(), monday + index).getTime();
}

export default serve(ServiceStoreIncome, {
  GetIncomeMoneyInfo({ user }) {
    const sum = (from: number, to?: number) =>
      salesOf(user.id, from, to).reduce((total, { amount }) => total + amount, 0);
    // A day ends where the next begins, so a sale at midnight counts once. For Sunday the end is
    // index 7, the Monday after.
    const on = (day: number) => sum(weekday(day), weekday(day + 1));
    return {
      week_income: sum(weekday(0)),
      month_income: sum(monthStart()),
      history_income: sum(0),
      monday_income: on(0),
      tuesday_income: on(1),
      wednesday_income: on(2),
      thursday_income: on(3),
      friday_income: on(4),
      saturday_income: on(5),
      sunday_income: on(6),
    };
  },

  GetThisMonthIncomeMoneyList(call) {
    const {
      user,
      request: { create_time: before },
    } = call;
    // The price of one piece is worked back from the amount paid: 100 for 3 pieces shows as 33.
    // The validity is cut at "至" to show its end, with a fallback when there is none.
    const rows = salesOf(user.id, monthStart())
      .map(({ id, time, count, amount, listing }) => ({
        id,
        goods_image: pictureAddress(call, listing.cover),
        goods_title: listing.heading,
        goods_content: listing.name,
        useful_time: listing.validity.split('至')[1] || '长期有效',
        goods_price: Math.round(amount / count),
        goods_number: count,
        trading_time: Format(new Date(time), timePattern),
        create_time: Format(new Date(time), timePattern),
      }))
      .filter(({ create_time }) => !before || create_time < before);
    // The cursor counts whole seconds, so a page ends only where a second does.
    const last = rows[ListLength - 1]?.create_time ?? '';
    // Rows that share the second of the page's last row are kept, so a page can exceed ListLength.
    // With fewer rows than that, last is empty and every row passes.
    return rows.filter(({ create_time }) => create_time >= last);
  },
});
