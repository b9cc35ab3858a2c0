import { createRequire } from 'node:module';

/** Something to draw, in points; phones show three pixels a point. */
export interface Picture {
  width: number;
  height: number;
  /** SVG elements within `width` by `height`. */
  body: string;
}

export const colors = {
  white: '#fff',
  blue: '#5FB3FF',
  deepBlue: '#3F8EF5',
  teal: '#2CC5C0',
  green: '#43C982',
  yellow: '#FFC23D',
  orange: '#FF9A4D',
  red: '#FF6069',
  pink: '#FF84AC',
  purple: '#8F7DF5',
  dark: '#39424E',
  grey: '#8B95A3',
  light: '#C5CCD6',
  pale: '#EEF2F7',
};

interface IconSet {
  icons: Record<string, { body: string }>;
}
let iconSet: IconSet | undefined;

/** One icon of the set, tinted, in a square of the given size. */
export function icon(name: string, color: string, size = 32, x = 0, y = 0): string {
  iconSet ??= createRequire(import.meta.url)('@iconify-json/ph/icons.json') as IconSet;
  const found = iconSet.icons[name];
  if (!found) throw new Error(`the icon set has no ${name}`);
  return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 256 256" color="${color}">${found.body}</svg>`;
}

export const picture = (width: number, height: number, body: string): Picture => ({
  width,
  height,
  body,
});

/** A control or a small mark: one colour on nothing. */
export const glyph = (name: string, color = colors.grey, size = 32) =>
  picture(size, size, icon(name, color, size));

const fonts = "'Noto Sans CJK SC','PingFang SC','Microsoft YaHei',sans-serif";

interface TextLook {
  size: number;
  color?: string;
  weight?: number;
  anchor?: 'start' | 'middle' | 'end';
  /** Extra attributes, as a rotation. */
  more?: string;
}

export function text(
  content: string,
  x: number,
  y: number,
  { size, color = colors.white, weight = 400, anchor = 'middle', more = '' }: TextLook,
): string {
  return `<text x="${x}" y="${y}" font-family="${fonts}" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="${anchor}" ${more}>${content}</text>`;
}

interface BoxLook {
  fill: string;
  radius?: number;
  stroke?: string;
  line?: number;
  opacity?: number;
}

export function box(
  x: number,
  y: number,
  width: number,
  height: number,
  { fill, radius = 0, stroke = 'none', line = 1, opacity = 1 }: BoxLook,
): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" stroke="${stroke}" stroke-width="${line}" opacity="${opacity}"/>`;
}

export const circle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;

export const path = (d: string, fill: string, more = '') =>
  `<path d="${d}" fill="${fill}" ${more}/>`;

export const stroke = (d: string, color: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** A gradient from the top left to the bottom right; use it as `url(#id)`. */
export function gradient(
  id: string,
  from: string,
  to: string,
  direction = 'x2="1" y2="1"',
): string {
  return `<linearGradient id="${id}" x1="0" y1="0" ${direction}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
}

export const downwards = 'x2="0" y2="1"';

/** Mixes a colour with another, so that one named colour gives its shades. */
export function mix(color: string, other: string, share: number): string {
  const parts = (hex: string) => {
    const full = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex;
    return [1, 3, 5].map((at) => Number.parseInt(full.slice(at, at + 2), 16));
  };
  const [from, to] = [parts(color), parts(other)];
  const mixed = from.map((value, at) => Math.round(value + ((to[at] ?? 0) - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

const shaded = (color: string) =>
  gradient('shade', mix(color, colors.white, 0.18), mix(color, colors.dark, 0.06));

/** The mark of a feature: a white icon on a coloured rounded tile. */
export const tile = (name: string, color: string, size = 48) =>
  picture(
    size,
    size,
    shaded(color) +
      box(0, 0, size, size, { fill: 'url(#shade)', radius: size * 0.24 }) +
      icon(name, colors.white, size * 0.6, size * 0.2, size * 0.2),
  );

/** The same on a circle. */
export const disc = (name: string, color: string, size = 48, share = 0.58) =>
  picture(
    size,
    size,
    shaded(color) +
      circle(size / 2, size / 2, size / 2, 'url(#shade)') +
      icon(name, colors.white, size * share, (size * (1 - share)) / 2, (size * (1 - share)) / 2),
  );

/** Stands for a picture that is still missing: a soft icon on a pale ground. */
export function missing(
  name: string,
  color = colors.light,
  size = 80,
  ground = colors.pale,
): Picture {
  return picture(
    size,
    size,
    box(0, 0, size, size, { fill: ground }) +
      icon(name, color, size * 0.5, size * 0.25, size * 0.25),
  );
}

/** A dashed box that invites to add something. */
export function addBox(name: string, caption = '', size = 80): Picture {
  const frame = `<rect x="1.5" y="1.5" width="${size - 3}" height="${size - 3}" rx="6" fill="#FAFBFC" stroke="${colors.light}" stroke-width="1.5" stroke-dasharray="5 4"/>`;
  const iconSize = size * 0.42;
  const top = caption ? size * 0.17 : (size - iconSize) / 2;
  const words = caption
    ? text(caption, size / 2, size * 0.8, { size: size * 0.14, color: colors.grey })
    : '';
  return picture(
    size,
    size,
    frame + icon(name, colors.grey, iconSize, (size - iconSize) / 2, top) + words,
  );
}

/** Several drawings on top of each other; the first one sets the size. */
export const over = (first: Picture, ...bodies: string[]) =>
  picture(first.width, first.height, first.body + bodies.join(''));
