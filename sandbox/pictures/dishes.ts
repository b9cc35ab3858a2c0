/*
 * Composes pictures of food from small SVG fragments and files them by name. Bits are drawn around
 * the origin, so that `ring`, `heap` and `shingled` can place them with transforms alone. `plate`,
 * `bowl` and `glass` stack such groups, later arguments on top, and `served` moves the result to
 * the middle of its cloth. It all happens once, at load, so a bit has to be declared above the
 * dishes and bits that use it.
 */
import { box, circle, colors, icon, mix, type Picture, path, picture, stroke } from './draw';

const { white, dark, red, green, orange, teal } = colors;

/** Something edible, drawn around the origin. */
type Bit = string;

const edge = (color: string) => mix(color, dark, 0.22);

const chunk = (color: string, width: number, height = width, radius = 3): Bit =>
  box(-width / 2, -height / 2, width, height, { fill: color, radius, stroke: edge(color) });

/**
 * A corner radius of half the size turns the square into a circle that keeps the darker outline of
 * `chunk`.
 */
const round = (color: string, size: number): Bit => chunk(color, size, size, size / 2);

/**
 * The round caps of `stroke` add half the line at both ends: a width of 19 with a line of 3 covers
 * 22.
 */
const stripe = (color: string, width: number, y: number, line = 3) =>
  stroke(`M${-width / 2} ${y}h${width}`, color, line);

/**
 * The rotation comes before the shift, so a bit moves out along its own spoke and turns with it.
 * Five bits stand 72 degrees apart.
 */
const ring = (count: number, radius: number, bit: Bit) =>
  Array.from(
    { length: count },
    (_, at) => `<g transform="rotate(${(at * 360) / count}) translate(${radius})">${bit}</g>`,
  ).join('');

/** Spread evenly over a disc, as the seeds of a sunflower lie. The bits take turns. */
const heap = (count: number, radius: number, ...bits: Bit[]) =>
  Array.from({ length: count }, (_, at) => {
    // The square root gives the bits equal shares of the area; without it they would crowd in the
    // middle. With 8 bits and a radius of 34, the first lies about 7.6 from the centre and the
    // last about 32.7.
    const out = radius * Math.sqrt((at + 0.4) / count);
    // The golden angle keeps neighbours from lining up in spokes. The count turns the whole heap,
    // so that two heaps of different counts on one plate do not start in the same direction.
    const place = `rotate(${at * 137.5 + count * 31}) translate(${out}) rotate(${at * 53})`;
    // Needs at least one bit. With three of them, the fourth place gets the first again. The list
    // is reversed afterwards, so the inner bits are drawn last and lie on top of the outer ones.
    return `<g transform="${place}">${bits[at % bits.length]}</g>`;
  })
    .reverse()
    .join('');

/**
 * Subtracting half of the last index centres the row: 6 bits with a step of 13 run from -32.5 to
 * 32.5. A bit wider than the step overlaps the one before it.
 */
const shingled = (count: number, step: number, bit: Bit) =>
  Array.from(
    { length: count },
    (_, at) => `<g transform="translate(${(at - (count - 1) / 2) * step}) rotate(12)">${bit}</g>`,
  ).join('');

/** On a cloth that is wider than the dish, so that it fits a banner as well as a square. */
const served = (cloth: string, body: string) =>
  picture(
    240,
    150,
    `${box(0, 0, 240, 150, { fill: mix(cloth, white, 0.84) })}<g transform="translate(120 75)">${body}</g>`,
  );

const plate = (...food: string[]) =>
  circle(2, 3, 66, dark, 0.1) +
  circle(0, 0, 66, white) +
  circle(0, 0, 54, '#F4F6F8') +
  food.join('');

const bowl = (inside: string, ...food: string[]) =>
  circle(2, 3, 64, dark, 0.1) +
  circle(0, 0, 64, '#4F7FB5') +
  circle(0, 0, 59, white) +
  circle(0, 0, 52, inside) +
  food.join('');

/**
 * The straw comes first, so the opaque drink hides its lower end. `inside` is moved down into the
 * drink, while `trimming` keeps the coordinates of the whole glass and may sit on the rim.
 */
const glass = (drink: string, inside: string, trimming = '') =>
  stroke('M4 30 14-56l16-8', teal, 5) +
  path('M-34-42h68l-8 104h-52z', white, 'opacity=".75"') +
  path('M-29-26h58l-6.5 84h-45z', drink) +
  `<g transform="translate(0 22)">${inside}</g>` +
  trimming;

/**
 * Half transparent, and meant as the first thing on a plate, since it would tint whatever was
 * drawn before it.
 */
const sauce = (color: string) => circle(0, 0, 46, color, 0.55);
const onion = box(-2, -1.5, 4, 3, { fill: '#3FAE5A', radius: 1 });
const sesame = (color: string) => box(-1.5, -0.8, 3, 1.6, { fill: color, radius: 0.8 });
const ice = box(-7, -7, 14, 14, { fill: white, radius: 3, opacity: 0.35 });
const slice = (color: string) =>
  `<g transform="translate(-32 -40)">${round(color, 34)}${circle(0, 0, 14, white, 0.7)}${ring(6, 8, circle(0, 0, 4, color))}</g>`;

const belly = chunk('#A3401E', 27, 25, 5) + stripe('#F0BE8A', 19, -3) + stripe('#D98B54', 19, 5);
const rib = chunk('#F5E8D0', 36, 6) + chunk('#B5481F', 25, 17, 7) + stripe('#D9703A', 12, -3, 2);
const shoot = path('M-7 18 0-20 7 18z', '#D9A441', `stroke="${edge('#D9A441')}"`);
/**
 * The same curve twice: dashes of almost no length grow round caps, which become the pale bands on
 * the body.
 */
const shrimp =
  stroke('M8-4a9 9 0 1 0-6 12', '#FF9F86', 9) +
  stroke('M8-4a9 9 0 1 0-6 12', '#FFE3D8', 8, 'stroke-dasharray="0.1 7" opacity=".6"');
const cucumber = chunk('#2F8F46', 27, 14) + box(-12, -2, 24, 8, { fill: '#CDEBB0', radius: 2 });
const gluten = chunk('#A8703A', 21) + heap(5, 8, circle(0, 0, 1.5, '#70441C'));
const lotus = round('#C9785A', 38) + ring(7, 11, circle(0, 0, 3.5, '#F8E6D0'));
const chicken = chunk('#FBF1E0', 15, 62, 7) + stroke('M-3-25v50', '#F4CB5A', 7);
/**
 * The wider dark line shows by (5 - 3) / 2 = 1 on both sides of the light one, which gives the
 * noodle an outline.
 */
const noodle =
  stroke('M-22 0q11-16 22 0t22 0', '#C98F3C', 5) + stroke('M-22 0q11-16 22 0t22 0', '#F0CB82', 3);
const wonton =
  path('M-14 9q2-20 14-20t14 20q-7-5-14 0-7-5-14 0z', '#FFF9EC') + circle(0, -2, 5, '#F2C2AE');
const bun = round('#D99A45', 43) + circle(0, 0, 18, '#FFF6E3') + heap(9, 12, sesame(dark), onion);

/**
 * The keys and the order of the dishes make up the file names, so a dish inserted in the middle
 * renames those after it. Add new ones at the end of a category.
 */
const menu: Record<string, [cloth: string, dishes: string[]]> = {
  Hot: [
    red,
    [
      plate(sauce('#8A3414'), heap(8, 34, belly), heap(9, 34, onion)),
      plate(
        sauce('#C8551F'),
        heap(36, 44, chunk('#DD8A3C', 14), round('#F2CF94', 9), chunk('#D6281E', 14, 5)),
        heap(7, 36, chunk('#8CCB6A', 8)),
      ),
      plate(sauce('#8F5A1E'), heap(15, 32, shoot), heap(7, 30, onion)),
      plate(sauce('#9C2F12'), heap(9, 34, rib), heap(26, 38, sesame(white))),
      plate(heap(11, 38, shrimp), heap(14, 44, round('#6CC24A', 7))),
    ],
  ],
  Cold: [
    green,
    [
      plate(heap(15, 38, cucumber), heap(14, 36, chunk('#FFF8DC', 4), chunk(red, 4))),
      plate(
        sauce('#7A4A1E'),
        heap(14, 38, gluten, gluten, chunk('#3B2A26', 18, 12, 6)),
        heap(6, 36, round('#E8B98A', 8)),
      ),
      plate(sauce('#E0A040'), ring(5, 27, lotus), heap(22, 42, circle(0, 0, 1.5, colors.yellow))),
      plate(round('#3E8E48', 76), heap(70, 36, chunk('#6DBB5E', 5), chunk('#F0DDB4', 5), onion)),
      plate(shingled(6, 13, chicken), heap(8, 20, onion)),
    ],
  ],
  Staple: [
    orange,
    [
      bowl('#B87A30', heap(34, 34, noodle), heap(9, 14, chunk('#2F6B34', 18, 3))),
      bowl(
        '#FFF8E6',
        heap(30, 46, chunk('#5DB85A', 10, 6), chunk('#E0847A', 7), sesame('#DDCDA6')),
      ),
      bowl('#E9C98A', heap(8, 38, wonton), heap(12, 42, chunk('#3E3A4A', 9, 4), onion)),
      plate(ring(4, 30, bun)),
      plate(heap(15, 38, chunk('#FFF9E8', 30, 16, 8)), heap(34, 42, onion)),
    ],
  ],
  Drink: [
    teal,
    [
      glass(
        '#6B2230',
        heap(3, 22, ice),
        `<g transform="translate(44 52)">${round('#4A2438', 20)}</g>`,
      ),
      glass(
        '#FBEFCF',
        '',
        `<g transform="translate(48 50)">${heap(5, 12, round('#EBC75A', 9))}</g>`,
      ),
      glass(
        '#B5CF7E',
        heap(16, 22, chunk('#6E9B3C', 7, 5)),
        icon('leaf-fill', green, 30, -40, -58),
      ),
      glass('#C9722A', heap(3, 22, ice), slice('#F7D93E')),
      glass('#FFA62B', '', slice('#FF8A1E')),
    ],
  ],
};

/** The dishes of the sample menu, by category and place: `dishHot1.png`. */
export const dishes: Record<string, Picture> = Object.fromEntries(
  Object.entries(menu).flatMap(([category, [cloth, drawn]]) =>
    drawn.map((dish, at) => [`dish${category}${at + 1}.png`, served(cloth, dish)]),
  ),
);
