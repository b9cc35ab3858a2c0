/*
 * Serves the prize wheel: its pictures and rules, the spins, the prizes on offer and the prizes a
 * person has won. Spins and wins live in the shared wheel; rowsOf gives the wins the shape that
 * both the list and the single lookup use.
 */
import { ImageRoots } from '@/core/config';
import { ServiceTenThousand } from '@/service/ServiceTenThousand';
import { wheelPrizes } from '../pictures/lottery';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { pageOf } from '../world/paging';
import { dailySpins, isPrize, wheel } from '../world/wheel';

const text = `1. 每天可以转${dailySpins}次，三个转盘共用。
2. 指针停在哪一格，就获得哪一格的奖品。
3. 卡券直接放入卡券包，积分即时到账。`;

const rowsOf = (personId: string) =>
  wheel
    .winsOf(personId)
    .map(({ id, name, time }) => ({ prize_id: id, prize_name: name, create_time: time }));

export default serve(ServiceTenThousand, {
  GetTenThousand({ origin }) {
    // Joins the origin of the call to the path of the configured picture root, so the pictures are
    // asked from the host that was called.
    const pictures = origin + new URL(ImageRoots.BARGAIN_ICON).pathname;
    return { back: `${pictures}wheel.png`, button: `${pictures}wheelStart.png`, text };
  },

  TenThousandClick: ({ user }) => wheel.spin(user.id),
  TenThousandClickV2: ({ user }) => wheel.spin(user.id),

  // An empty array adds nothing in flatMap, so sectors that are no prize drop out.
  DisplayPrizeList: () =>
    wheelPrizes.flatMap(({ name }) => (isPrize(name) ? { prize_name: name } : [])),

  PrizesList: ({ user, request }) =>
    pageOf(rowsOf(user.id), (row) => row.create_time, request.create_time),

  GetPrizeInfo({ user, request }) {
    // Searches the user's own wins only, so the id of another person's prize is refused as not
    // existing.
    const prize = rowsOf(user.id).find(({ prize_id }) => prize_id === request.prize_id);
    if (!prize) throw new Refusal('奖品不存在');
    return prize;
  },

  PrizeRelevancyAddress() {
    throw new Refusal('转盘的奖品直接到账，无需收货地址');
  },
});
