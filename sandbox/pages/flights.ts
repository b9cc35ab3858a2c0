/*
 * Plays a flight site's result page. The path names the two places and the query the day; from
 * hashes of the place names come eight flights, whose fares are also asked for by day. The items
 * wait in a template until the page's script moves them into the list, at once or late. A control
 * fills the table of troubles by day, which the page reads on each request.
 */
import { md5 } from '@/core/cipher';
import { twoDigits } from '@/core/dateFormat';
import { FlightCityTable, type FlightPlace } from '@/core/FlightCityTable';
import { addControls } from '../control';
import { addPages, bare } from '../pages';
import { airlines } from '../pictures/travel';
import { faresOf } from '../world/flights';
import { escapeHtml, htmlPage } from './shared/html';

/**
 * The page looks these codes up in upper case. Where one occurs in several groups, the later place
 * stays.
 */
const places = new Map(
  Object.values(FlightCityTable)
    .flatMap((groups) => groups.flatMap(({ city }) => city))
    .map((place) => [place.acronym, place]),
);

/** Within a few hours of China. All else is a long haul. */
const nearby = new Set(
  '中国 香港 澳门 台湾 日本 韩国 蒙古 泰国 越南 老挝 柬埔寨 缅甸 菲律宾 马来西亚 新加坡'.split(' '),
);

const hubs = ['香港', '首尔', '迪拜', '新加坡', '曼谷'];
const aircraft = ['大型机', '中型机'];
const offers = [
  ['限时特惠', '提供发票'],
  ['灵活退改', '提供行程单'],
  ['', '提供行程单'],
];

const minutesADay = 24 * 60;

/**
 * Minutes count from midnight of the day of departure: 1510 becomes `01:10 +1`.
 */
function clock(minutes: number): string {
  const days = Math.floor(minutes / minutesADay);
  return `${twoDigits(Math.floor(minutes / 60) % 24)}:${twoDigits(minutes % 60)}${days ? ` +${days}` : ''}`;
}

/** The same two places have the same flights on every day. Every third one is direct. */
function flightItem(
  [from, to]: [FlightPlace, FlightPlace],
  day: string,
  at: number,
  host: string,
): string {
  const ends = [from.name, to.name];
  // Six hex digits of the hash, reduced to 0 up to `count - 1`. The same label gives the same
  // number again, so independent values need labels of their own, and changing a label changes the
  // flights.
  const chance = (what: string, count: number) =>
    Number.parseInt(md5(`${ends} ${what}`).slice(0, 6), 16) % count;
  const airline = airlines[at % airlines.length] as (typeof airlines)[number];
  // Positions 1, 4 and 7 have a single leg; the other five flights have two.
  const legs = at % 3 === 1 ? [0] : [0, 1];
  const numbers = legs.map(
    (leg) => `${airline.code}${at + 1}${twoDigits(chance(`${at} ${leg}`, 100))}`,
  );
  // From 06:00 (360) to 22:35 (360 + 199 * 5 = 1355), in steps of five minutes.
  const start = 360 + chance(`start ${at}`, 200) * 5;
  const shortest = nearby.has(from.city) && nearby.has(to.city) ? 150 : 600;
  // The first draw is shared by the whole route, the second belongs to this flight, and a second
  // leg adds two hours. A direct nearby flight takes 150 to 150 + 95 + 115 = 360 minutes.
  const length =
    shortest + chance('length', 20) * 5 + (legs.length - 1) * 120 + chance(`${at}`, 24) * 5;
  // No flight stops where it begins or ends. At most two of the five hubs drop out, so the
  // remainder by `stops.length` below has something to divide by.
  const stops = hubs.filter((hub) => !ends.includes(hub));
  const fares = faresOf(numbers, day);

  const end = (name: string, time: number, place: string) => `<div class="flight-detail-${name}">
    <span class="flight-detail-time">${clock(time)}</span>
    <span class="flight-detail-airport">${escapeHtml(place)}机场 T${1 + chance(place + at, 2)}</span></div>`;
  const sections = numbers.map(
    (number) => `<div class="flight-detail-section">
      <span class="section-flight-base">${airline.name} ${number}</span></div>`,
  );
  // Offers belong to fares by position, and only the first fare tells how many seats are left.
  const seats = fares.map(
    ({ cabin, price }, row) => `<div class="seat-row">
      <span class="seat-special">${offers[row]?.[0]}</span> <span class="tag-invoice">${offers[row]?.[1]}</span>
      <span class="seat-type">${cabin}</span> <span class="price">￥${(price / 100).toLocaleString('en')}</span>
      <span class="seat-only">${row === 0 ? `仅剩${2 + chance(`left ${at}`, 7)}张` : ''}</span></div>`,
  );
  // A site in trouble also lacks a picture.
  const logo =
    troubles.get(day) && at === 5
      ? ''
      : `<img src="//${escapeHtml(host)}/mobile/airline${airline.code}.png">`;
  // These values must keep the order of the sort buttons on the page, because the script ranks
  // items by the value at the button's own position: the third button, arrival, reads `start +
  // length`.
  const order = [legs.length, start, start + length, length, fares[0]?.price];
  return `<div class="flight-item" data-order="${order}">${logo}
    <div class="airline-name">${airline.name}</div>
    <span class="plane" id="plane-${numbers.join('')}">${numbers.join(' ')}</span>
    <span class="abbr">${aircraft[at % 2]}</span>
    <span class="flight-consume">${Math.floor(length / 60)}小时${twoDigits(length % 60)}分</span>
    ${end('depart', start, from.name)}${end('return', start + length, to.name)}
    ${legs.length > 1 ? `<div class="section-stop">${stops[at % stops.length]}</div>` : ''}
    ${sections.join('')}${seats.join('')}</div>`;
}

const style = `
  body { margin: 24px auto; padding: 0 16px; max-width: 560px; color: #333; line-height: 1.6; }
  .flight-item { padding: 12px 0; border-top: 1px solid #ddd; }
  img { float: right; width: 32px; }
`;

/** The site's own selector function. */
const selector = `
  const among = (nodes) => ({
    each: (visit) => nodes.forEach((node) => visit.call(node)),
    find: (query) => among(nodes.flatMap((node) => [...node.querySelectorAll(query)])),
    eq: (at) => among(nodes.slice(at, at + 1)),
    text: () => nodes.map((node) => node.textContent).join(''),
    attr: (name) => nodes[0]?.getAttribute(name) ?? undefined,
    click: () => nodes.forEach((node) => node.click()),
  });
  window.$ = (what) => (typeof what === 'string' ? among([document]).find(what) : among([what]));
`;

/**
 * `list` and `found` are the elements with these ids, which a browser offers as globals. Appending
 * moves the nodes, so sorting again reorders the items without copying them.
 */
const script = (delay: number) => `
  setTimeout(() => list.append(found.content), ${delay});
  document.querySelectorAll('.sort-item').forEach((control, at) => {
    const rank = (item) => item.dataset.order.split(',')[at];
    control.onclick = () => list.append(...[...list.children].sort((a, b) => rank(a) - rank(b)));
  });
`;

/** Its flights come seconds after the page, there are none, it cannot be read, or the site is down. */
type Trouble = 'late' | 'empty' | 'broken' | 'down';

/**
 * A day set without a trouble holds undefined, which reads like a day that was never set.
 */
const troubles = new Map<string, Trouble | undefined>();

addPages({
  /** The flight site's result page, which the app reads out of sight: `…-HGH-PAR?2030-05-01&y_s`. */
  '/flights/international': ({ pathname, search, host }) => {
    // The full match is skipped. Without two codes at the end of the path both places stay
    // undefined, and the page comes with an empty list.
    const [, ...codes] = /-(\w{3})-(\w{3})$/.exec(pathname.toUpperCase()) ?? [];
    const [from, to] = codes.map((code) => places.get(code));
    // The day stands in the query without a name and needs an `&` after it; otherwise it is empty
    // and no flights are made.
    const day = /^\?(\d{4}-\d\d-\d\d)&/.exec(search)?.[1] ?? '';
    const trouble = troubles.get(day);
    if (trouble === 'down') return bare(503);
    if (trouble === 'broken') return htmlPage('机票查询', style, '<h1>网站维护中</h1>');

    const items =
      from && to && day && trouble !== 'empty'
        ? Array.from({ length: 8 }, (_, at) => flightItem([from, to], day, at, host))
        : [];
    const controls = ['直飞优先', '起飞时间', '到达时间', '航程时长', '价格'].map(
      (name) => `<button class="sort-item">${name}</button>`,
    );
    return htmlPage(
      '机票查询',
      style,
      `<h1>国际机票</h1><p>${controls.join(' ')}</p><div id="list"></div>
        <template id="found">${items.join('')}</template>
        <script>${selector}${script(trouble === 'late' ? 2500 : 0)}</script>`,
    );
  },
});

addControls({
  /** What goes wrong with searches for that day: `{ day, trouble? }`. The site knows no people. */
  flightSite: ({ day, trouble }: { day: string; trouble?: Trouble }) =>
    void troubles.set(day, trouble),
});
