/*
 * Draws the app's stock pictures as vector markup and lists them by file name in one table. Small
 * helpers return strings of SVG, larger ones join such strings into a whole picture, and the order
 * of joining is the paint order: what comes later covers what came before. Everything is computed
 * once while the module loads, from top to bottom, so a helper held in a constant must stand above
 * the first picture that calls it. Positions are plain numbers in each picture's own coordinates,
 * so moving one shape usually means moving those centred on it.
 */
import { encode } from 'uqr';
import {
  box,
  circle,
  colors,
  downwards,
  gradient,
  icon,
  mix,
  type Picture,
  path,
  picture,
  stroke,
  text,
} from './draw';

const { white, blue, deepBlue, teal, green, yellow, orange, red, pink, purple, dark, grey, light } =
  colors;

/**
 * Defines a gradient under the id "ground" and fills the whole picture with it. A picture that
 * needs a second gradient must give that one another id, as the member card does with "card", or
 * both fills would point at the same name.
 */
const ground = (width: number, height: number, from: string, to: string, direction?: string) =>
  gradient('ground', from, to, direction) + box(0, 0, width, height, { fill: 'url(#ground)' });

/**
 * The shape is drawn in a space 100 wide and then scaled, so size 64 means a factor of 0.64. The x
 * and y place the corner of that space, not the edge of the cloud.
 */
const cloud = (x: number, y: number, size: number, opacity = 0.9) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})" opacity="${opacity}">${path(
    'M22 60a22 22 0 0 1 2-44 30 30 0 0 1 56-2 24 24 0 0 1 0 46z',
    white,
  )}</g>`;

/** Large pale circles that keep a plain colour from looking empty. */
const bubbles = (...places: [x: number, y: number, radius: number][]) =>
  places.map(([x, y, radius]) => circle(x, y, radius, white, 0.1)).join('');

// ---------------------------------------------------------------- the app itself

const letter = (color: string, spark: string) =>
  stroke('M33 26v40a8 8 0 0 0 8 8h26', color, 15) + circle(66, 36, 10.5, spark);

/**
 * Shares the gradient id "logo" with the launcher icon. That works because ids need to be unique
 * only within one SVG.
 */
export const logo = picture(
  100,
  100,
  gradient('logo', '#6FCBFF', '#3A78F2') +
    box(0, 0, 100, 100, { fill: 'url(#logo)', radius: 23 }) +
    letter(white, '#FFD65A'),
);

/** Launchers cut their own shape out of the full square. */
export const appIcon = picture(
  100,
  100,
  gradient('logo', '#6FCBFF', '#3A78F2') +
    box(0, 0, 100, 100, { fill: 'url(#logo)' }) +
    `<g transform="translate(11 11) scale(.78)">${letter(white, '#FFD65A')}</g>`,
);

/** The logo alone, with the room around it that launchers and launch screens cut off. */
export const launchLogo = picture(
  100,
  100,
  `<g transform="translate(19 19) scale(.62)">${letter(white, '#FFD65A')}</g>`,
);

/**
 * Has no ground of its own, so the white letter shows only on a coloured surface.
 */
const logoOnly = picture(100, 100, letter(white, '#FFD65A'));

/**
 * Shared by the single and the group placeholder, so that the two look alike side by side.
 */
const nobody = { ground: '#E4F0FB', figure: '#9CC4E8' };

const person = picture(
  80,
  80,
  box(0, 0, 80, 80, { fill: nobody.ground }) +
    circle(40, 32, 14, nobody.figure) +
    path('M12 80c2-20 14-29 28-29s26 9 28 29z', nobody.figure),
);

const group = picture(
  80,
  80,
  box(0, 0, 80, 80, { fill: nobody.ground }) + icon('users-three-fill', nobody.figure, 56, 12, 14),
);

// ---------------------------------------------------------------- documents to photograph

const lines = (x: number, y: number, widths: number[], color: string, step = 13) =>
  widths.map((width, at) => box(x, y + at * step, width, 5, { fill: color, radius: 2.5 })).join('');

/**
 * Four separate corner marks, each with arms 14 long, set 5 inside the edge. For 200 by 125 the
 * right and bottom lines lie at 195 and 120, so the lower right mark runs from (195, 106) down to
 * (195, 120) and then left to 181.
 */
const corners = (width: number, height: number, color: string) => {
  const [right, bottom] = [width - 5, height - 5];
  return stroke(
    `M5 19V5h14M${right - 14} 5H${right}v14M${right} ${bottom - 14}v14h-14M19 ${bottom}H5v-14`,
    color,
    2.5,
  );
};

/** In the shape of the card that will take its place. */
function documentSample(caption: string, color: string, content: string): Picture {
  // The content is moved 5 to the right, so the tinted panel spans 20 to 170 across and 16 to 94
  // down in the content's own coordinates. Content that goes beyond this runs over the corner
  // marks or the caption, as nothing clips it.
  return picture(
    200,
    125,
    box(0, 0, 200, 125, { fill: '#F4F7FB', radius: 6 }) +
      box(25, 16, 150, 78, { fill: mix(color, white, 0.82), radius: 7 }) +
      `<g transform="translate(5)">${content}</g>` +
      corners(200, 125, color) +
      text(caption, 100, 112, { size: 12, color: grey }),
  );
}

/**
 * The figure is 30 wide in a frame of 34, hence the inset of 2 on either side.
 */
const portrait = (x: number, y: number, color: string) =>
  box(x, y, 34, 42, { fill: mix(color, white, 0.6), radius: 4 }) +
  icon('user-fill', white, 30, x + 2, y + 8);

/**
 * The longest text line ends at 32 + 70 = 102, which leaves a gap of 22 before the portrait at
 * 124. Wider lines would run under the portrait, because it is painted after them.
 */
const cardFront = (caption: string, color = blue) =>
  documentSample(
    caption,
    color,
    lines(32, 30, [60, 44, 70, 52], mix(color, white, 0.45)) + portrait(124, 30, color),
  );

/**
 * Two short lines stand beside the seal. The long one has to start below it: the seal ends at 30 +
 * 34 = 64 and the line lies at 74.
 */
const cardBack = (caption: string, color = blue) =>
  documentSample(
    caption,
    color,
    icon('seal-fill', mix(color, white, 0.45), 34, 32, 30) +
      lines(76, 34, [76, 58], mix(color, white, 0.45)) +
      lines(40, 74, [110], mix(color, white, 0.45)),
  );

const booklet = (caption: string, name: string, color: string) =>
  documentSample(
    caption,
    color,
    icon(name, mix(color, white, 0.3), 44, 30, 33) +
      lines(84, 32, [70, 54, 70, 40], mix(color, white, 0.45)),
  );

/**
 * The white card is painted over the lower right of the figure, so it seems to be held in front.
 * Card and icon share the centre (129, 66): 104 + 50 / 2 across, 50 + 32 / 2 down, and the icon of
 * 22 starts 11 before that on both axes.
 */
const held = (caption: string, name: string, color: string) =>
  documentSample(
    caption,
    color,
    icon('user-fill', mix(color, white, 0.35), 78, 40, 18) +
      box(104, 50, 50, 32, { fill: white, radius: 4, stroke: color, line: 1.5 }) +
      icon(name, color, 22, 118, 55),
  );

// ---------------------------------------------------------------- codes

const barcodeBars = [
  2, 1, 1, 3, 2, 1, 4, 1, 1, 2, 3, 1, 2, 2, 1, 1, 3, 2, 1, 4, 2, 1, 1, 3, 1, 2, 2, 3,
];

/**
 * The widths alternate between bar and gap, beginning with a bar. They only look like a barcode
 * and are not computed from any content.
 */
function barcode(): Picture {
  // The widths are relative. They add up to 53, so one unit is 176 / 53, about 3.32, and the
  // pattern fills 12 to 188 however the list is changed.
  const unit = 176 / barcodeBars.reduce((sum, bar) => sum + bar, 0);
  let x = 12;
  const bars = barcodeBars.map((bar, at) => {
    // Even positions are dark, odd ones are gaps that draw nothing. The running x must advance for
    // both, and the bars must be visited in order, or later bars would land in the wrong place.
    const drawn = at % 2 === 0 ? box(x, 8, bar * unit, 64, { fill: dark }) : '';
    x += bar * unit;
    return drawn;
  });
  return picture(200, 80, box(0, 0, 200, 80, { fill: white }) + bars.join(''));
}

/**
 * Unlike the barcode, this is a real code that holds the given content.
 */
function qrCode(content: string): Picture {
  // This is the QR encoder of uqr, not the picture encoder of the same name in render.ts. The
  // border keeps two light modules around the code, which scanners need to find its edge.
  const { data, size } = encode(content, { border: 2 });
  const cells = data.flatMap((row, y) => row.map((on, x) => (on ? `M${x} ${y}h1v1h-1z` : '')));
  // One module is one unit of the inner viewBox, which stretches any code size to 100. Dark
  // modules are joined into a single path, and crispEdges keeps smoothing from drawing pale seams
  // between neighbouring squares.
  const code = `<svg width="100" height="100" viewBox="0 0 ${size} ${size}" shape-rendering="crispEdges">${path(cells.join(''), dark)}</svg>`;
  return picture(100, 100, box(0, 0, 100, 100, { fill: white }) + code);
}

// ---------------------------------------------------------------- rights

const memberCard = picture(
  100,
  100,
  ground(100, 100, '#FFF6E8', '#FFE9CC') +
    gradient('card', '#FFB45C', '#FF8A3C') +
    box(13, 27, 74, 46, { fill: 'url(#card)', radius: 7 }) +
    icon('crown-simple-fill', white, 20, 20, 33) +
    box(21, 60, 30, 4, { fill: white, radius: 2, opacity: 0.85 }) +
    circle(78, 36, 16, white, 0.16),
);

/**
 * Both arcs of radius 7 bend inwards, which bites the ticket's notches out of its sides between y
 * 43 and 57. The tear line at x 60 parts the two texts.
 */
const coupon = picture(
  100,
  100,
  ground(100, 100, '#FFF0F1', '#FFDFE2') +
    path('M13 31h74v12a7 7 0 0 0 0 14v12H13V57a7 7 0 0 0 0-14z', red) +
    stroke('M60 37v26', white, 2, 'stroke-dasharray="0.1 5"') +
    text('券', 37, 58, { size: 22, weight: 700 }) +
    text('¥', 73, 56, { size: 17, weight: 700 }),
);

// ---------------------------------------------------------------- pictures that fill a place

const street = picture(
  360,
  270,
  ground(360, 270, '#9BDCFF', '#E9F8FF', downwards) +
    circle(292, 54, 24, '#FFE08A') +
    cloud(40, 34, 64) +
    cloud(170, 18, 46, 0.7) +
    box(18, 96, 52, 110, { fill: '#B9D7F2' }) +
    box(76, 70, 44, 136, { fill: '#A6C9EC' }) +
    box(262, 84, 60, 122, { fill: '#B9D7F2' }) +
    path('M0 196q60-44 130-18t120-10 110 8v94H0z', '#9ADBA8') +
    path('M0 222q180-26 360 0v48H0z', '#DDE5EC') +
    stroke('M10 250h340', white, 4, 'stroke-dasharray="26 22"') +
    icon('bicycle-fill', orange, 132, 112, 122),
);

/**
 * The table top begins at y 196, and the boxes of both icons end below that, at 210 and 206. So
 * cup and cake seem to stand on it rather than float behind its edge.
 */
const table = picture(
  360,
  270,
  ground(360, 270, '#FFE9CF', '#FFD3A8') +
    circle(300, 40, 70, white, 0.25) +
    box(0, 196, 360, 74, { fill: '#D99A66' }) +
    box(0, 196, 360, 6, { fill: '#E9B283' }) +
    icon('coffee-fill', white, 118, 60, 92) +
    icon('cake-fill', '#FF8AA0', 104, 192, 102),
);

/**
 * The wave and the lower circles follow the height: at 200 the wave starts at y 156, at 220 at
 * 171.6. It runs from x -10 to 400, past both edges of the 390 width, so its ends never show.
 */
const wall = (from: string, to: string, height = 200) =>
  picture(
    390,
    height,
    ground(390, height, from, to) +
      bubbles([340, 20, 90], [60, height, 110], [230, height + 30, 70]) +
      stroke(`M-10 ${height * 0.78}q90-34 190-8t220-22`, white, 1.5, 'opacity=".25"'),
  );

/** A narrow phone cuts off its sides, so nothing stands near them. */
function banner(title: string, line: string, from: string, to: string, name: string): Picture {
  // Text starts at 48 and the icon ends at 254 + 92 = 346, leaving at least 44 free on either
  // side. The line has 206 to fill before it meets the icon: 14 full-width characters of size 14
  // take about 196, so a longer line needs a smaller size.
  return picture(
    390,
    140,
    ground(390, 140, from, to) +
      bubbles([318, 70, 92], [30, 130, 60]) +
      text(title, 48, 66, { size: 26, weight: 700, anchor: 'start' }) +
      text(line, 48, 94, { size: 14, anchor: 'start', more: 'opacity=".9"' }) +
      icon(name, white, 92, 254, 24),
  );
}

/**
 * The dotted trail ends at (250, 66), inside the box of the plane. The plane is painted after it,
 * so the trail seems to come out from behind.
 */
const sky = picture(
  390,
  180,
  ground(390, 180, '#4FA8F7', '#BFE6FF') +
    cloud(20, 92, 90) +
    cloud(280, 110, 76, 0.8) +
    cloud(150, 20, 44, 0.6) +
    stroke('M52 150Q160 130 250 66', white, 2, 'stroke-dasharray="2 8" opacity=".9"') +
    icon('airplane-tilt-fill', white, 76, 236, 14),
);

const gathering = picture(
  360,
  200,
  ground(360, 200, '#EAF5FF', '#CFE7FF') +
    icon('users-three-fill', blue, 112, 124, 52) +
    icon('confetti-fill', yellow, 52, 248, 30) +
    icon('balloon-fill', pink, 52, 60, 36),
);

/**
 * The pale circles are white with low opacity on no ground, so they need a coloured surface behind
 * the picture. The orange badge comes after the car to lie over its corner, and its phone of 34 is
 * centred on it: 215 + 17 = 232 and 49 + 17 = 66.
 */
const moveCar = picture(
  307,
  283,
  circle(153, 138, 118, white, 0.16) +
    circle(153, 138, 88, white, 0.2) +
    icon('car-fill', white, 150, 78, 64) +
    circle(232, 66, 30, orange) +
    icon('phone-call-fill', white, 34, 215, 49) +
    box(60, 222, 187, 8, { fill: white, radius: 4, opacity: 0.35 }),
);

/**
 * The inner frame has no fill, so the blue shows through and only the white outline is drawn.
 */
const plate = picture(
  66,
  30,
  box(1, 1, 64, 28, { fill: deepBlue, radius: 5 }) +
    box(4, 4, 58, 22, { fill: 'none', radius: 3, stroke: white, line: 1.2 }) +
    icon('car-profile-fill', white, 20, 23, 5),
);

/**
 * The caption is part of the drawing, so a new text means a new picture. The shadow is painted
 * before the disc, which overlaps it slightly: the disc ends at y 126 and the shadow starts at
 * 124. The icon of 60 at (70, 46) shares the disc's centre, (100, 76).
 */
function emptyState(name: string, caption: string, color: string): Picture {
  return picture(
    200,
    170,
    `<ellipse cx="100" cy="132" rx="66" ry="8" fill="#EEF2F7"/>` +
      circle(100, 76, 50, mix(color, white, 0.88)) +
      icon(name, color, 60, 70, 46) +
      circle(40, 50, 4, yellow) +
      circle(164, 40, 5, mix(color, white, 0.5)) +
      text(caption, 100, 160, { size: 13, color: grey }),
  );
}

/**
 * The car comes after the shield and the ground line so that it stands in front of both. Its box
 * starts at y 98, while the shield's ends at 116.
 */
const guardedCar = picture(
  240,
  180,
  circle(120, 90, 84, mix(blue, white, 0.88)) +
    icon('shield-check-fill', blue, 104, 68, 12) +
    box(28, 164, 184, 6, { fill: mix(blue, white, 0.7), radius: 3 }) +
    icon('car-profile-fill', deepBlue, 84, 78, 98) +
    circle(30, 50, 4, yellow) +
    circle(214, 40, 6, mix(blue, white, 0.5)),
);

const noCode = picture(
  312,
  273,
  box(0, 0, 312, 273, { fill: '#F7F9FB', radius: 8 }) +
    icon('qr-code', light, 120, 96, 56) +
    text('还没有会员卡号', 156, 214, { size: 15, color: grey }),
);

/**
 * The icons keep to the two upper corners, which leaves the middle and the lower part free.
 */
const pointsBox = picture(
  270,
  180,
  gradient('box', '#FFFDF7', '#FFE9BF', downwards) +
    box(0, 0, 270, 180, { fill: 'url(#box)', radius: 12 }) +
    icon('confetti-fill', '#FFD27A', 62, 14, 10) +
    icon('coins-fill', '#FFC23D', 62, 196, 10),
);

/**
 * The lower edge is a curve whose control point lies 40 below its ends at y 88. A quadratic curve
 * reaches half of that, so its lowest point is 108, just inside the height of 110. A deeper bend
 * would be cut off.
 */
const claimed = picture(
  270,
  110,
  gradient('box', '#6FCBFF', '#3F8EF5') +
    path('M0 12A12 12 0 0 1 12 0h246a12 12 0 0 1 12 12v76q-135 40-270 0z', 'url(#box)') +
    bubbles([240, 10, 50], [20, 90, 40]) +
    icon('gift-fill', white, 62, 104, 18),
);

// ---------------------------------------------------------------- how to explore

const phone = (content: string) =>
  picture(
    100,
    100,
    circle(50, 50, 48, '#EAF5FF') +
      box(28, 12, 44, 76, { fill: white, radius: 7, stroke: blue, line: 2.5 }) +
      box(44, 17, 12, 2.5, { fill: light, radius: 1 }) +
      content,
  );

/**
 * Drawings passed to phone() have to fit its screen, which spans 28 to 72 across and 12 to 88
 * down, with the speaker slot at the top. The codes do without the phone because four icons of 32
 * in two columns, at 18 and 51, are wider than that screen.
 */
const steps = {
  scan: phone(icon('scan-bold', blue, 32, 34, 34)),
  codes: picture(
    100,
    100,
    circle(50, 50, 48, '#EAF5FF') +
      icon('barcode-bold', deepBlue, 32, 18, 20) +
      icon('qr-code-bold', orange, 32, 51, 20) +
      icon('car-fill', green, 32, 18, 52) +
      icon('book-open-fill', pink, 32, 51, 52),
  ),
  page: phone(
    box(33, 25, 34, 22, { fill: '#BFE0FF', radius: 3 }) +
      lines(33, 52, [34, 24], '#D5E4F3', 9) +
      circle(39, 75, 5, orange) +
      circle(51, 75, 5, green) +
      circle(63, 75, 5, pink),
  ),
  met: phone(
    icon('chat-circle-dots-fill', green, 26, 37, 26) + icon('thumbs-up-fill', orange, 22, 39, 56),
  ),
};

const arrow = (name: string) => picture(40, 40, icon(name, '#A9CFF2', 40));

/**
 * Everything but the width follows the height: 46 gives round ends of radius 23, a caption of size
 * 18.4 and its baseline at 29.9. The caption is not measured against the width, so a long one
 * needs a wider button.
 */
export const button = (caption: string, from: string, to: string, width = 160, height = 46) =>
  picture(
    width,
    height,
    gradient('button', from, to) +
      box(0, 0, width, height, { fill: 'url(#button)', radius: height / 2 }) +
      text(caption, width / 2, height * 0.65, { size: height * 0.4, weight: 700 }),
  );

// ---------------------------------------------------------------- first run

interface Guide {
  title: string;
  line: string;
  /**
   * The gradient runs downwards from this colour to the next one.
   */
  from: string;
  to: string;
  /**
   * Name of the middle icon. It is painted in the lower gradient colour, so that colour has to
   * stand out on white.
   */
  center: string;
  /**
   * Spread evenly around the ring in this order, clockwise from the top, whatever their number.
   */
  around: [name: string, color: string][];
}

/** The app draws its own button 120 above the lower edge. */
function guidePage({ title, line, from, to, center, around }: Guide): Picture {
  const marks = around.map(([name, color], at) => {
    // The -90 turns the start from the right to the top, and because y grows downwards the marks
    // go round clockwise. With five marks the second one has 72 - 90 = -18 degrees, which puts it
    // at about (316.7, 384.4).
    const angle = ((at / around.length) * 360 - 90) * (Math.PI / 180);
    // Centre and radius repeat those of the dashed circle below. Change both together, or the
    // marks leave the ring.
    const [x, y] = [195 + Math.cos(angle) * 128, 424 + Math.sin(angle) * 128];
    // Half of 36 is taken off on both axes, since an icon is placed by its corner and a circle by
    // its centre.
    return circle(x, y, 31, white) + icon(name, color, 36, x - 18, y - 18);
  });
  // The marks are joined last so that their white discs cover the dashed line. No disc can reach
  // below 424 + 128 + 31 = 583, well above the place of the button at about 724.
  return picture(
    390,
    844,
    ground(390, 844, from, to, downwards) +
      bubbles([330, 90, 130], [20, 620, 150], [380, 760, 90]) +
      text(title, 195, 178, { size: 32, weight: 700 }) +
      text(line, 195, 214, { size: 16, more: 'opacity=".92"' }) +
      `<circle cx="195" cy="424" r="128" fill="none" stroke="#fff" stroke-width="1.5" stroke-dasharray="4 7" opacity=".6"/>` +
      circle(195, 424, 74, white, 0.2) +
      circle(195, 424, 60, white) +
      icon(center, to, 68, 161, 390) +
      marks.join(''),
  );
}

/**
 * Each page is drawn once and listed under two names in the table. With "as const" the list has a
 * fixed length, so the compiler knows that indexes 0 to 2 hold a picture.
 */
const guides = [
  guidePage({
    title: '权益都在身边',
    line: '会员卡、优惠券，一个卡包全带上',
    from: '#62B8FF',
    to: '#3D7FF0',
    center: 'cardholder-fill',
    around: [
      ['coffee-fill', orange],
      ['shopping-bag-fill', red],
      ['fork-knife-fill', pink],
      ['film-slate-fill', purple],
      ['storefront-fill', green],
    ],
  }),
  guidePage({
    title: '扫一扫，遇见同好',
    line: '一本书、一件商品，背后都有聊得来的人',
    from: '#4AD3C4',
    to: '#2A9FD8',
    center: 'scan-bold',
    around: [
      ['book-open-fill', green],
      ['car-fill', deepBlue],
      ['bicycle-fill', orange],
      ['pill-fill', red],
      ['train-fill', purple],
    ],
  }),
  guidePage({
    title: '守护在乎的人',
    line: '家人、爱车和健康，随时放心',
    from: '#FFB25E',
    to: '#F9736B',
    center: 'shield-check-fill',
    around: [
      ['heartbeat-fill', red],
      ['users-three-fill', green],
      ['siren-fill', deepBlue],
      ['paw-print-fill', pink],
      ['house-fill', orange],
    ],
  }),
] as const;

// ---------------------------------------------------------------- voice messages

const waves = ['M9 13a5 5 0 0 1 0 6', 'M13.5 9.5a10 10 0 0 1 0 13', 'M18 6a15 15 0 0 1 0 20'];

/**
 * All three waves are drawn in every frame, and those not yet reached are only faint, so nothing
 * jumps when frames follow each other. With shown at 1, the innermost wave is solid and two are
 * pale. Mirroring flips x to 32 - x, which moves the dot from 5 to 27 and opens the waves to the
 * left.
 */
const voiceFrame = (shown: number, color: string, mirrored: boolean) =>
  picture(
    32,
    32,
    `<g ${mirrored ? 'transform="translate(32 0) scale(-1 1)"' : 'transform="translate(2 0)"'}>${
      circle(5, 16, 2, color) +
      waves.map((wave, at) => stroke(wave, color, 2.6, at < shown ? '' : 'opacity=".2"')).join('')
    }</g>`,
  );

/**
 * Expects a level from 0 to 4: at 0 all bars are pale, and from 4 on all are solid.
 */
const loudness = (level: number) =>
  picture(
    96,
    96,
    icon('microphone-fill', white, 72, 0, 12) +
      [0, 1, 2, 3]
        .map((step) => {
          // Steps count from the bottom, so level 2 lights steps 0 and 1.
          const opacity = step < level ? 1 : 0.25;
          // Each bar lies 14 higher and is 5 wider than the one below. The top one is at y 30 and
          // ends at 68 + 25 = 93, inside the 96.
          return box(68, 72 - step * 14, 10 + step * 5, 7, { fill: white, radius: 3.5, opacity });
        })
        .join(''),
  );

/**
 * The keys are complete file names, with spelling and capitals as they are looked up. The ending
 * matters too: encode() in render.ts makes a PNG only for .png and a JPEG for the rest. JPEG has
 * no transparency, so the pictures under .jpg and .jpeg names all fill their whole area. Several
 * names share one picture object, such as the four that show the single person, so a change to it
 * shows under each of them.
 */
export const scenes: Record<string, Picture> = {
  'LumoICon1.png': logo,
  'logowhite.png': logoOnly,
  'header.png': person,
  'defaultHeader.png': person,
  'defaultHand.jpeg': person,
  'defaultChatHeaderImage.png': person,
  'groupHeader.png': group,

  'idCardFrontV2.png': cardFront('身份证人像面'),
  'idCardBackV2.png': cardBack('身份证国徽面'),
  'idCardWithHand.png': held('手持身份证', 'identification-card-fill', blue),
  'vehicleLicenseV2.png': booklet('行驶证', 'car-profile-fill', deepBlue),
  'driveLicenseV2.png': cardFront('驾驶证', deepBlue),
  'houseCertification.png': booklet('房产证', 'house-fill', red),
  'companyCertification.png': booklet('营业执照', 'buildings-fill', orange),
  'selfieWithCertification.png': held('手持证件', 'certificate-fill', orange),
  'CardFront.png': cardFront('证件正面'),
  'CardBack.png': cardBack('证件反面'),
  'idcardup.png': cardFront('点击上传证件'),
  'xingshiz.png': booklet('点击识别行驶证', 'car-profile-fill', deepBlue),
  'jiashizheng.png': cardFront('点击识别驾驶证', deepBlue),
  'shenfenzhengshibie.png': cardFront('点击识别身份证'),
  'Positive.png': picture(
    80,
    80,
    box(0, 0, 80, 80, { fill: '#F4F7FB' }) + icon('identification-card-duotone', blue, 48, 16, 16),
  ),

  'txm.jpg': barcode(),
  'ewm.jpg': qrCode('LUMO'),
  'card.png': memberCard,
  'ticket.png': coupon,
  'noQRcode.png': noCode,

  'shareBike.jpg': street,
  'order.jpg': table,
  'demo.jpg': table,
  'mineBG.png': wall('#6CBFFF', '#4A93F5', 220),
  'accountBgImage.png': wall('#5FB3FF', '#4B7CF3'),
  'linear_blue.png': picture(390, 844, ground(390, 844, '#7CC4FF', '#3D86F0', downwards)),
  'banner1.jpg': banner('随机购', '一次抽取，一份惊喜', '#FF8F6B', '#FF5F7E', 'gift-fill'),
  'banner2.jpg': banner(
    '心愿空间',
    '写下心愿，让好友一起助力',
    '#9B86FF',
    '#6A7DF7',
    'shooting-star-fill',
  ),
  'banner3.jpg': banner(
    '好物推荐',
    '扫一扫，把喜欢的商品放进转盘',
    '#4FCBB8',
    '#3BA6E8',
    'package-fill',
  ),
  'explore/ticket.png': sky,
  'defaultActivity.png': gathering,
  'movecarlogo.png': moveCar,
  'licenseplateBlue.png': plate,
  'guardedCar.png': guardedCar,
  'noneFamilyInfo.png': emptyState('users-three-fill', '还没有添加家人', green),
  'noneHealtyfileInfo.png': emptyState('clipboard-text-fill', '还没有健康资料', blue),
  'popupWindowsBgimg.png': pointsBox,
  'bgTop.png': claimed,

  'explainFirstStep.png': steps.scan,
  'explainSecondStep.png': steps.codes,
  'explainThirdStep.png': steps.page,
  'explainFouthStep.png': steps.met,
  'explainFiveStep.png': button('我知道了', '#6FC0FF', '#4A97F7'),
  'arrowOne.png': arrow('arrow-right-bold'),
  'arrowTwo.png': arrow('arrow-down-bold'),
  'arrowThree.png': arrow('arrow-left-bold'),

  'promptPageNew1.jpg': guides[0],
  'promptPageNew2.jpg': guides[1],
  'promptPageNew3.png': guides[2],
  'promptPageIOS1.png': guides[0],
  'promptPageIOS2.png': guides[1],
  'promptPageIOS3.png': guides[2],

  'icoVoice01.png': voiceFrame(1, '#7A8594', false),
  'icoVoice02.png': voiceFrame(2, '#7A8594', false),
  'icoVoice03.png': voiceFrame(3, '#7A8594', false),
  'icoVoiceRight01.png': voiceFrame(1, white, true),
  'icoVoiceRight02.png': voiceFrame(2, white, true),
  'icoVoiceRight03.png': voiceFrame(3, white, true),
  'icoVoiceStrength01.png': loudness(1),
  'icoVoiceStrength02.png': loudness(2),
  'icoVoiceStrength03.png': loudness(3),
  'icoVoiceStrength04.png': loudness(4),
  'text.jpeg': picture(
    100,
    100,
    ground(100, 100, '#DDF0FF', '#9FD0FA') + icon('circle-notch', teal, 110, -5, -5),
  ),
};
