import { addressAt } from '../world/geography';
import { places } from '../world/places';
import { box, circle, type Picture, path, picture, stroke, text } from './draw';

/** A place on the flat map, in degrees: longitude to the right, latitude stretched and downwards. */
export type Spot = [x: number, y: number];

export const spotOf = (latitude: number, longitude: number): Spot => [
  longitude,
  (-Math.asinh(Math.tan((latitude * Math.PI) / 180)) * 180) / Math.PI,
];

const latitudeOf = (y: number) => (Math.atan(Math.sinh((-y * Math.PI) / 180)) * 180) / Math.PI;

/** The pixels of a degree. */
export const pixelsAt = (zoom: number) => (256 * 2 ** zoom) / 360;

interface Grid {
  spacing: number;
  road: string;
  edge: string;
  /** The share of streets that end before the next corner. */
  gaps: number;
  /** Whether some of its blocks are parks and lakes. */
  open: boolean;
}

/** Streets of every size, from lanes to motorways. Towns are made of all these grids. */
const lanes: Grid = { spacing: 0.00125, road: '#fff', edge: '#E6E4DE', gaps: 0.3, open: false };
const streets: Grid = { spacing: 0.005, road: '#fff', edge: '#DBD8D0', gaps: 0, open: true };
const avenues: Grid = { spacing: 0.02, road: '#FFE9AE', edge: '#F0CF82', gaps: 0, open: true };
const motorways = [0.08, 0.32, 1.28].map(
  (spacing): Grid => ({ spacing, road: '#FFD68C', edge: '#EDB65C', gaps: 0, open: spacing < 0.1 }),
);
const grids = [lanes, streets, avenues, ...motorways];

/** Always the same number between 0 and 1 for the same place. */
function chance(column: number, row: number, salt: number): number {
  let mixed = Math.imul(column, 374761393) ^ Math.imul(row, 668265263) ^ Math.imul(salt, 69069);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

/** Where the street of that number runs: a little off its grid. */
const place = ({ spacing }: Grid, number: number, salt: number) =>
  (number + (chance(number, Math.round(spacing * 1e5), salt) - 0.5) * 0.44) * spacing;
const across = (grid: Grid, column: number) => place(grid, column, 1);
const down = (grid: Grid, row: number) => place(grid, row, 2);

/** No street is quite straight. */
const bend = ([x, y]: Spot): Spot => [
  x + 0.0011 * Math.sin(y * 130) + 0.0004 * Math.sin(y * 610 + x * 90),
  y + 0.0011 * Math.sin(x * 110 + 1) + 0.0004 * Math.sin(x * 570 - y * 80),
];
const mostBent = 0.0015;

/** From here on houses and places show. */
const closeZoom = 17;
/** Letters that stand out from whatever lies below them. */
const outlined = 'stroke="#fff" stroke-width="3" paint-order="stroke"';

function range(from: number, to: number, step: number): number[] {
  const first = Math.floor(from / step);
  return Array.from({ length: Math.ceil(to / step) - first + 1 }, (_, at) => first + at);
}

/** Points along the sides of a block, close enough to follow its streets. */
function bentEdges(corners: number[]): Spot[] {
  const points: Spot[] = [];
  for (let at = 0; at + 3 < corners.length; at += 2) {
    const [x, y, nextX, nextY] = corners.slice(at, at + 4) as [number, number, number, number];
    for (let step = 0; step < 8; step++) {
      points.push([x + ((nextX - x) * step) / 8, y + ((nextY - y) * step) / 8]);
    }
  }
  return points;
}

const around = (left: number, top: number, right: number, bottom: number) =>
  bentEdges([left, top, right, top, right, bottom, left, bottom, left, top]);

/** The outlines of the houses in a block: three in each of two rows, where none is missing. */
function houses(column: number, row: number, [left, top]: Spot, [right, bottom]: Spot): Spot[][] {
  const [wide, high] = [(right - left) / 3, (bottom - top) / 2];
  return [0, 1, 2, 3, 4, 5].flatMap((at) => {
    const size = chance(column * 6 + at, row, 6);
    const x = left + ((at % 3) + 0.2) * wide;
    const y = top + (Math.floor(at / 3) + 0.22) * high;
    const house = around(x, y, x + wide * (0.3 + size * 0.3), y + high * (0.75 - size * 0.25));
    return size < 0.2 ? [] : [house];
  });
}

/** Draws the part of the world whose upper left corner is `west`, `north`. */
export function drawMap([west, north]: Spot, zoom: number, width: number, height: number): Picture {
  const scale = pixelsAt(zoom);
  const [east, south] = [west + width / scale, north + height / scale];
  const pixel = (spot: Spot) => {
    const [x, y] = bend(spot);
    return [(x - west) * scale, (y - north) * scale] as const;
  };

  /** A bent line, as far as it can be seen. */
  const line = (from: Spot, to: Spot): string => {
    const steps = Math.max(
      Math.ceil((Math.hypot(to[0] - from[0], to[1] - from[1]) * scale) / 24),
      1,
    );
    const seen = mostBent + 48 / scale;
    let drawn = '';
    let pen = 'M';
    for (let step = 0; step <= steps; step++) {
      const x = from[0] + ((to[0] - from[0]) * step) / steps;
      const y = from[1] + ((to[1] - from[1]) * step) / steps;
      if (x < west - seen || x > east + seen || y < north - seen || y > south + seen) {
        pen = 'M';
        continue;
      }
      const [left, top] = pixel([x, y]);
      drawn += `${pen}${left.toFixed(1)} ${top.toFixed(1)}`;
      pen = 'L';
    }
    return drawn;
  };

  const ground = (edge: Spot[]) =>
    `M${edge.map((spot) => pixel(spot).map(Math.round).join(' ')).join('L')}z`;

  const layers = [box(0, 0, width, height, { fill: '#F5F4F0' })];
  for (const grid of grids) {
    const size = grid.spacing * scale;
    if (size < 22) continue;
    const reach = mostBent + grid.spacing / 2;
    const open = { '#D6ECCB': '', '#C3E0F6': '' };
    let roads = '';
    let built = '';
    for (const column of range(west - reach, east + reach, grid.spacing)) {
      for (const row of range(north - reach, south + reach, grid.spacing)) {
        const [left, right] = [across(grid, column), across(grid, column + 1)];
        const [top, bottom] = [down(grid, row), down(grid, row + 1)];
        const kind = grid.open ? chance(column, row, 3) : 1;
        if (kind < 0.1) {
          open[kind < 0.075 ? '#D6ECCB' : '#C3E0F6'] += ground(around(left, top, right, bottom));
        }
        if (grid === lanes && zoom >= closeZoom) {
          built += houses(column, row, [left, top], [right, bottom]).map(ground).join('');
        }
        if (chance(column, row, 4) >= grid.gaps) roads += line([left, top], [right, top]);
        if (chance(column, row, 5) >= grid.gaps) roads += line([left, top], [left, bottom]);
      }
    }
    if (built) layers.push(path(built, '#E9E6DE'));
    for (const [color, grounds] of Object.entries(open))
      if (grounds) layers.push(path(grounds, color));
    const widest = (3 + grids.indexOf(grid)) * Math.max(zoom - 6, 1) * 0.22;
    const wide = Math.min(Math.max(size * 0.055, 1.4), widest);
    layers.push(stroke(roads, grid.edge, wide + 1.4), stroke(roads, grid.road, wide));
  }

  if (zoom >= 15) {
    const [wide, high] = [26 / scale + mostBent, 8 / scale + mostBent];
    for (const column of range(west - wide, east + wide, streets.spacing)) {
      for (const row of range(north - high, south + high, streets.spacing)) {
        if ((column + row) % 2) continue;
        const x = (column + 0.5) * streets.spacing;
        const [left, top] = pixel([x, down(streets, row)]);
        if (left < -26 || left > width + 26 || top < -8 || top > height + 8) continue;
        layers.push(streetName([x, down(streets, row)], left, top, pixel));
      }
    }
  }
  if (zoom >= closeZoom) layers.push(...placeNames([west, north], scale, width, height));
  return picture(width, height, layers.join(''));
}

/** The name that an address found there has, along the street. */
function streetName(
  [x, y]: Spot,
  left: number,
  top: number,
  pixel: (spot: Spot) => readonly [number, number],
): string {
  const { street } = addressAt(latitudeOf(y), x);
  const [further, lower] = pixel([x + 0.0003, y]);
  const turned = (Math.atan2(lower - top, further - left) * 180) / Math.PI;
  return text(street, left, top + 4, {
    size: 11,
    color: '#7B766B',
    more: `transform="rotate(${turned.toFixed(1)} ${left} ${top})" ${outlined}`,
  });
}

/** The shops and sights of that part of the world. */
function placeNames([west, north]: Spot, scale: number, width: number, height: number): string[] {
  const latitude = latitudeOf(north + height / scale / 2);
  const longitude = west + width / scale / 2;
  return places.near({ latitude, longitude }).flatMap(({ simple_name, location }) => {
    const [x, y] = spotOf(location.lat, location.lng);
    const [left, top] = [(x - west) * scale, (y - north) * scale];
    if (left < -60 || left > width + 60 || top < -24 || top > height + 8) return [];
    return [
      circle(left, top, 5.5, '#fff'),
      circle(left, top, 4, '#F2945A'),
      text(simple_name, left, top + 17, { size: 11, color: '#8A5A3C', more: outlined }),
    ];
  });
}
