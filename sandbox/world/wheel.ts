import { randomInt, randomUUID } from 'node:crypto';
import { formatDay } from '@/core/dateFormat';
import { CardBagType } from '@/core/enumerations';
import { addControls } from '../control';
import { wheelPrizes } from '../pictures/lottery';
import { issueCard } from './cards';
import { accounts, transfer } from './ledger';
import { nextTime } from './paging';
import { people } from './people';

export const dailySpins = 3;
const wonPoints = 10;

/** The shops whose coupons stand on the wheel, and what each is worth in fen. */
const coupons: Record<string, [shop: string, discount: number] | undefined> = {
  咖啡券: ['慢火咖啡', 1000],
  茶饮券: ['叶底茶饮', 500],
  电影票: ['星河影城', 3500],
  蛋糕券: ['麦浪烘焙', 1500],
  图书券: ['灯下书店', 1000],
  神秘礼物: ['青禾超市', 2000],
};

export const isPrize = (name: string) => name === '积分' || name in coupons;

/** The app congratulates on every result, so every spin wins. */
const winning = wheelPrizes.flatMap(({ name }, at) => (isPrize(name) ? [at] : []));

interface Spin {
  id: string;
  personId: string;
  time: number;
  name: string;
}

const spins: Spin[] = [];
const fixedSectors = new Map<string, number>();

function handOut(personId: string, name: string): void {
  const [shop, discount] = coupons[name] ?? [];
  if (shop) {
    const card_type = CardBagType.CardBagType_Ticket;
    issueCard({ owner: personId, shop, discount, card_type, card_name: `${shop}${name}` });
  } else if (isPrize(name)) {
    transfer(accounts.pointsPool, accounts.points(personId), wonPoints, { title: '转盘奖励' });
  }
}

/** The rotations that bring a sector under the pointer, well clear of its edges. */
function cornersOf(sector: number) {
  const middle = 360 - (sector * 360) / wheelPrizes.length;
  return { bingo_corner_start: middle - 15, bingo_corner_end: middle + 15 };
}

/** The one wheel behind the three turntables. */
export const wheel = {
  winsOf: (personId: string) =>
    spins.filter((spin) => spin.personId === personId && isPrize(spin.name)),

  /** Who has no spin left stops on a sector without a prize. */
  spin(personId: string) {
    const ofToday = spins.filter(
      (spin) => spin.personId === personId && formatDay(spin.time) === formatDay(),
    );
    if (ofToday.length >= dailySpins) {
      const blank = wheelPrizes.findIndex(({ name }) => !isPrize(name));
      return { ...cornersOf(blank), have_over: true, prize_name: '今天的机会已用完' };
    }
    const sector = fixedSectors.get(personId) ?? (winning[randomInt(winning.length)] as number);
    const spin = {
      id: randomUUID(),
      personId,
      time: nextTime(),
      name: wheelPrizes[sector]?.name ?? '',
    };
    spins.push(spin);
    handOut(personId, spin.name);
    // With this one: to the app, none left means that there was nothing to win.
    const residue_degree = dailySpins - ofToday.length;
    return { ...cornersOf(sector), prize_id: spin.id, prize_name: spin.name, residue_degree };
  },
};

addControls({
  /** The sector, clockwise from the pointer, that a person's spins win; `spun` are made at once. */
  wheel({ person, sector, spun = 0 }: { person: string; sector: number; spun?: number }) {
    const { id } = people.named(person);
    fixedSectors.set(id, sector);
    for (let made = 0; made < spun; made++) wheel.spin(id);
  },
});
