/*
 * Draws five shiny balls as SVG, and the frames in which one of them bursts. A look gives `ball`
 * its colour and icon, and the stills are collected under numbered names at load. `burst` draws
 * its ball anew and then replaces it with shards placed by arithmetic alone, so the same index
 * gives the same frames.
 */
import { circle, colors, icon, mix, type Picture, path, picture } from './draw';

const size = 120;
const middle = size / 2;

const looks = [
  { color: '#3F8EF5', mark: 'gift-fill' },
  { color: '#F0608F', mark: 'heart-fill' },
  { color: '#2FB574', mark: 'clover-fill' },
  { color: '#7A63F0', mark: 'star-fill' },
  { color: '#FF8F3D', mark: 'lightning-fill' },
];

function ball({ color, mark }: (typeof looks)[number]): Picture {
  const shine = `<radialGradient id="ball" cx=".36" cy=".3" r=".8"><stop stop-color="#fff"/><stop offset=".35" stop-color="${mix(color, colors.white, 0.55)}"/><stop offset="1" stop-color="${color}"/></radialGradient>`;
  return picture(
    size,
    size,
    shine +
      circle(middle, middle, 56, 'url(#ball)') +
      icon(mark, colors.white, 52, 34, 36) +
      '<ellipse cx="42" cy="30" rx="16" ry="9" fill="#fff" opacity=".75" transform="rotate(-28 42 30)"/>',
  );
}

export const crystalBalls: Record<string, Picture> = Object.fromEntries(
  looks.map((look, at) => [`ball${at + 1}.png`, ball(look)]),
);

const frames = 18;
const shard = 'M0-9 7 6-6 8z';

/** The frames in which a ball swells, bursts and leaves nothing. */
export function burst(at: number): Picture[] {
  // `at` counts from 0 while the file names count from 1, so `burst(0)` belongs to `ball1.png`. An
  // index past the list gets a blue ball.
  const { color } = looks[at] ?? { color: colors.blue };
  const whole = ball(looks[at] ?? { color, mark: 'gift-fill' });
  const shades = [color, mix(color, colors.white, 0.45), '#FFD65A'];
  return Array.from({ length: frames }, (_, frame) => {
    if (frame < 3) {
      const grown = 0.9 + frame * 0.05;
      // Scaling pulls towards the upper left corner; the shift keeps the middle in place. At 0.9
      // it is 6, and 60 * 0.9 + 6 = 60.
      const place = `translate(${middle * (1 - grown)} ${middle * (1 - grown)}) scale(${grown})`;
      return picture(size, size, `<g transform="${place}">${whole.body}</g>`);
    }
    // Runs from 0 in frame 3 to 14 / 14 = 1 in frame 17, where the shards' scale reaches 0.
    const time = (frame - 3) / (frames - 4);
    const flown = 1 - (1 - time) ** 3;
    const pieces = Array.from({ length: 24 }, (_, piece) => {
      const angle = (piece * 137.5 * Math.PI) / 180;
      const far = 9 * Math.sqrt(piece + 1) * (1 + flown * 0.5);
      const x = middle + Math.cos(angle) * far;
      const y = middle + Math.sin(angle) * far + 26 * time ** 2;
      const scale = (1.5 + (piece % 4) * 0.25) * (1 - time) ** 0.8;
      const place = `translate(${x} ${y}) rotate(${piece * 50 + time * 260}) scale(${scale})`;
      return path(shard, shades[piece % 3] ?? color, `transform="${place}"`);
    });
    const flash = time < 0.2 ? icon('star-four-fill', '#FFF1B8', size, 0, 0) : '';
    return picture(size, size, flash + pieces.join(''));
  });
}
