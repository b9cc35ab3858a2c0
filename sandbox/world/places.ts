import { ShopLogoNames } from '@/core/shopLogos';
import { ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import { addressAt } from './geography';

/** In degrees: some two kilometres. Every square of this size has a branch of each shop. */
const square = 0.02;

export const shops = [...new Set(ShopLogoNames.map((file) => file.split('.', 1)[0] as string))];
/** What stands in any quarter, named after its street. */
const sights = [
  ...['地铁站', '公园', '小学', '中学', '医院', '社区', '菜市场', '停车场', '图书馆', '体育馆'],
  ...['大厦', '酒店', '银行', '派出所', '邮局', '加油站', '药店', '幼儿园', '电影院', '广场'],
];

export interface Spot {
  latitude: number;
  longitude: number;
}

/** Always the same number between 0 and 1 for the same seed. */
function scatter(seed: number): number {
  const value = Math.sin(seed * 12.9898) * 43_758.5453;
  return value - Math.floor(value);
}

function placeAt(row: number, column: number, at: number): ResponseRadiusPOIData {
  const seed = row * 31 + column * 17 + at;
  const lat = (row + scatter(seed)) * square;
  const lng = (column + scatter(seed + 0.5)) * square;
  const { address, province, city, district, street } = addressAt(lat, lng);
  const shop = shops[at];
  const sight = `${street}${sights[at - shops.length]}`;
  return Object.assign(new ResponseRadiusPOIData(), {
    name: shop ? `${shop}(${street}店)` : sight,
    simple_name: shop ?? sight,
    location: { lat, lng },
    address,
    province,
    city,
    area: district,
    uid: `${row}_${column}_${at}`,
  });
}

const known = new Map<string, ResponseRadiusPOIData[]>();

function placesIn(row: number, column: number): ResponseRadiusPOIData[] {
  const name = `${row}_${column}`;
  const places =
    known.get(name) ??
    Array.from({ length: shops.length + sights.length }, (_, at) => placeAt(row, column, at));
  known.set(name, places);
  return places;
}

const metresPerDegree = 111_320;

export function distance(
  from: Spot,
  { location }: Pick<ResponseRadiusPOIData, 'location'>,
): number {
  const north = location.lat - from.latitude;
  const east = (location.lng - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * metresPerDegree;
}

/** The shops and sights of the world: wherever one asks, there are some, always the same. */
export const places = {
  /** Those around a spot whose name holds the text, the nearest first. */
  near(spot: Spot, text = ''): ResponseRadiusPOIData[] {
    const row = Math.floor(spot.latitude / square);
    const column = Math.floor(spot.longitude / square);
    return [-1, 0, 1]
      .flatMap((north) => [-1, 0, 1].flatMap((east) => placesIn(row + north, column + east)))
      .filter(({ name }) => name.includes(text))
      .sort((one, other) => distance(spot, one) - distance(spot, other));
  },

  find(uid: string): ResponseRadiusPOIData | undefined {
    const [, row, column, at] = /^(-?\d{1,4})_(-?\d{1,4})_(\d+)$/.exec(uid) ?? [];
    return at ? placesIn(Number(row), Number(column))[Number(at)] : undefined;
  },

  /** The nearest branch of a shop. */
  branchNear: (spot: Spot, shop: string) =>
    places.near(spot, shop).find(({ simple_name }) => simple_name === shop),
};
