import { files } from '../world/files';
import { box, circle, colors, gradient, icon, mix, path, picture, stroke, text } from './draw';
import { encode } from './render';

const { white, dark } = colors;

/** The picture over an article: an icon on a wide coloured ground. */
const cover = (name: string, color: string) =>
  picture(
    360,
    180,
    gradient('ground', mix(color, white, 0.25), mix(color, dark, 0.1)) +
      box(0, 0, 360, 180, { fill: 'url(#ground)' }) +
      circle(60, 170, 90, white, 0.12) +
      circle(310, 20, 70, white, 0.12) +
      icon(name, white, 84, 138, 32),
  );

/** The picture of a card on sale: the card, with its shop's trade on it. */
const cardFace = (name: string, color: string) =>
  picture(
    200,
    200,
    box(0, 0, 200, 200, { fill: mix(color, white, 0.82) }) +
      gradient('card', mix(color, white, 0.1), mix(color, dark, 0.15)) +
      box(20, 46, 160, 108, { fill: 'url(#card)', radius: 14 }) +
      icon(name, white, 56, 34, 58) +
      circle(152, 74, 12, white, 0.35) +
      circle(138, 74, 12, white, 0.25) +
      box(36, 128, 84, 8, { fill: mix(color, white, 0.6), radius: 4 }),
  );

/** The same for a coupon, with its stub. */
const ticketFace = (name: string, color: string) =>
  picture(
    200,
    200,
    box(0, 0, 200, 200, { fill: mix(color, white, 0.82) }) +
      gradient('ticket', mix(color, white, 0.1), mix(color, dark, 0.15)) +
      path('M18 56h164v33a11 11 0 0 0 0 22v33H18v-33a11 11 0 0 0 0-22z', 'url(#ticket)') +
      icon(name, white, 56, 44, 72) +
      stroke('M116 66v70', white, 3, 'stroke-dasharray="0.1 8"') +
      text('券', 144, 111, { size: 30, weight: 700 }),
  );

/** The head picture of a store. */
const sign = (name: string, color: string) =>
  picture(
    120,
    120,
    gradient('sign', mix(color, white, 0.18), mix(color, dark, 0.06)) +
      box(0, 0, 120, 120, { fill: 'url(#sign)' }) +
      icon(name, white, 72, 24, 24),
  );

const keeping = (draw: typeof cover) => async (name: string, color: string) => {
  const { type, body } = await encode(draw(name, color), 'cover.png');
  return files.add({ bytes: body, type, name: 'cover.png' });
};

/** These keep a picture as if it had been uploaded, and answer the file's id. */
export const addCover = keeping(cover);
export const addCardFace = keeping(cardFace);
export const addTicketFace = keeping(ticketFace);
export const addSign = keeping(sign);
