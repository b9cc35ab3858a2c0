/*
 * Builds a dozen cartoon faces from a shared stock of SVG path pieces and stores one of them on
 * request as an uploaded PNG. A face is described by its colours and its chosen hair, beard and
 * extras; portrait() stacks these in paint order on a 100 by 100 square. The whole list is built
 * once when the module loads, and addPortrait() only picks from it, has it turned into pixels and
 * hands the bytes to the file store.
 */
import { files } from '../world/files';
import { box, circle, mix, type Picture, path, picture, stroke } from './draw';
import { encode } from './render';

/**
 * Hair paths use the coordinates of the finished square, so a style fits each face without being
 * moved.
 */
interface Look {
  ground: string;
  skin: string;
  hair: string;
  clothes: string;
  /** Drawn behind the head, and over its upper part. */
  behind?: string;
  front: string;
  beard?: boolean;
  /**
   * Finished markup with its own colours, unlike the hair paths, which are filled with the hair
   * colour. It is painted last, so a cap covers the front hair.
   */
  extra?: string;
}

const ink = '#33302E';

/** Hair that falls behind the head. */
const long = 'M20 48c0-24 12-34 30-34s30 10 30 34v34H20z';
const bob = 'M22 46c0-22 11-32 28-32s28 10 28 32v18q-6 6-12 4H34q-8 2-12-4z';
/**
 * A circle of radius 11 around (50, 13). It reaches down to y 24 while the head starts at y 20, so
 * the head hides the join.
 */
const bun = 'M50 2a11 11 0 1 1 0 22 11 11 0 0 1 0-22z';
const curls =
  'M50 10a13 13 0 0 1 18 5 12 12 0 0 1 12 14 12 12 0 0 1 0 20 11 11 0 0 1-10 14H30a11 11 0 0 1-10-14 12 12 0 0 1 0-20 12 12 0 0 1 12-14 13 13 0 0 1 18-5z';

/** Hair over the forehead. */
const fringe = 'M28 45c-3-22 7-29 22-29s25 7 22 29c-3-6-5-9-7-11-10 3-22 3-30 0-3 2-5 5-7 11z';
const parted = 'M28 46c-3-23 8-30 22-30s25 7 22 30c-3-8-8-14-18-19-7 8-16 11-22 12-2 2-3 4-4 7z';
const short = 'M28 43c-2-19 8-27 23-27 14 0 23 8 21 27-2-5-4-8-6-10H36c-4 2-6 5-8 10z';
const swept = 'M28 44c-4-20 6-30 24-30 14 0 23 9 20 30-2-6-4-9-6-11-9 0-18-2-25-7-3 6-9 10-13 18z';
const spiky =
  'M28 43l-3-16 7 2 3-12 8 6 7-10 7 10 8-6 3 12 7-2-3 16c-3-6-4-8-6-10H34c-2 2-4 4-6 10z';
/**
 * Two separate patches at the temples, which leave the forehead bare.
 */
const thin = 'M28 44c-1-8 1-14 5-18 2 6 0 12-5 18zM72 44c1-8-1-14-5-18-2 6 0 12 5 18z';

const glasses =
  `<g fill="#fff" fill-opacity=".15" stroke="${ink}" stroke-width="1.8"><circle cx="41" cy="47" r="6.5"/><circle cx="59" cy="47" r="6.5"/></g>` +
  stroke('M47.5 46q2.5-1.5 5 0', ink, 1.8);
/**
 * Starts at y 49, just below the centres of the eyes, and is painted before the smile so that the
 * mouth stays visible.
 */
const chin = 'M29 49c0 18 9 26 21 26s21-8 21-26c-3 6-7 8-12 7.5-5-.8-13-.8-18 0-5 .5-9-1.5-12-7.5z';
const cap = (color: string) =>
  path('M27 36c0-16 10-23 23-23s23 7 23 23z', color) +
  path('M25 34h50q8 1 10 6-30-3-60 0z', mix(color, '#000', 0.18));
const earrings = circle(28, 57, 2.2, '#FFC23D') + circle(72, 57, 2.2, '#FFC23D');

function portrait({
  ground,
  skin,
  hair,
  clothes,
  behind,
  front,
  beard,
  extra = '',
}: Look): Picture {
  const shade = mix(skin, '#8A4B2F', 0.18);
  // The face comes last here because it covers the inner part of both ears and the top of the
  // neck.
  const head =
    path('M42 62h16v14a8 8 0 0 1-16 0z', shade) +
    circle(28.5, 49, 4.5, skin) +
    circle(71.5, 49, 4.5, skin) +
    path('M29 42c0-15 9-22 21-22s21 7 21 22v8c0 14-10 22-21 22s-21-8-21-22z', skin);
  const face =
    circle(41, 47, 2.3, ink) +
    circle(59, 47, 2.3, ink) +
    circle(36, 55, 3.4, '#FF8F8F', 0.35) +
    circle(64, 55, 3.4, '#FF8F8F', 0.35) +
    stroke('M50 49l-1.5 5h2.5', shade, 1.6);
  // A beard puts hair colour behind the mouth, so the mouth turns lighter to stand out.
  const smile = stroke('M44 60q6 5 12 0', beard ? '#F4A69B' : '#B5483F', 2);
  return picture(
    100,
    100,
    box(0, 0, 100, 100, { fill: ground }) +
      (behind ? path(behind, hair) : '') +
      path('M12 100c1-18 13-25 30-27q8 6 16 0c17 2 29 9 30 27z', clothes) +
      head +
      face +
      (beard ? path(chin, hair) : '') +
      smile +
      path(front, hair) +
      extra,
  );
}

export const portraits = [
  portrait({
    ground: '#CFE8FF',
    skin: '#FFD9BF',
    hair: '#3B2E2A',
    clothes: '#FF8A65',
    behind: long,
    front: fringe,
  }),
  portrait({
    ground: '#FFE3C9',
    skin: '#F6C7A3',
    hair: '#2D2A2E',
    clothes: '#4A90E2',
    front: short,
  }),
  portrait({
    ground: '#E4DCFF',
    skin: '#FFDCC6',
    hair: '#7A4A2B',
    clothes: '#6C63D9',
    behind: bob,
    front: parted,
    extra: earrings,
  }),
  portrait({
    ground: '#D3F2E0',
    skin: '#EBB78F',
    hair: '#28262B',
    clothes: '#2FA874',
    front: swept,
    extra: glasses,
  }),
  portrait({
    ground: '#FFDCE5',
    skin: '#FFE0CC',
    hair: '#4A2F27',
    clothes: '#F06A8B',
    behind: bun,
    front: parted,
  }),
  portrait({
    ground: '#FFF0BF',
    skin: '#F3C19C',
    hair: '#3A3533',
    clothes: '#F2A93B',
    front: spiky,
  }),
  portrait({
    ground: '#D6EDF2',
    skin: '#F2C6A5',
    hair: '#B9BDC4',
    clothes: '#5B7C99',
    front: thin,
    extra: glasses,
  }),
  portrait({
    ground: '#FCE1D4',
    skin: '#E9B48C',
    hair: '#2B2522',
    clothes: '#2BB6B0',
    behind: curls,
    front: fringe,
  }),
  portrait({
    ground: '#DCE6F5',
    skin: '#FFD3B5',
    hair: '#33302E',
    clothes: '#E85D5D',
    front: short,
    extra: cap('#3F7FE0'),
  }),
  portrait({
    ground: '#E7F3D4',
    skin: '#FFDAC2',
    hair: '#A9552F',
    clothes: '#7FB14B',
    behind: long,
    front: parted,
    extra: glasses,
  }),
  portrait({
    ground: '#EFE4DA',
    skin: '#EFBE98',
    hair: '#3C2C25',
    clothes: '#C96F4A',
    front: swept,
    beard: true,
  }),
  portrait({
    ground: '#E9E9F2',
    skin: '#FFE0CF',
    hair: '#D5D7DD',
    clothes: '#B07BD0',
    behind: bob,
    front: swept,
    extra: earrings,
  }),
];

/** Keeps one of the dozen portraits as if its owner had uploaded it, and answers the file's id. */
export async function addPortrait(at: number): Promise<string> {
  // The number wraps for the picture but not for the name: 14 gives portrait14.png with the face
  // at index 2. It has to be a whole number from zero up, since a negative remainder matches no
  // face. The .png ending makes encode() answer a PNG.
  const name = `portrait${at}.png`;
  const { type, body } = await encode(portraits[at % portraits.length] as Picture, name);
  return files.add({ bytes: body, type, name });
}
