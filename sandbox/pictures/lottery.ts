/*
 * Draws the pictures of a lottery: a wheel of prizes with its start button and stand, backdrops,
 * round and tabbed controls, and a frame cut into nine pieces. Small functions turn captions and
 * colours into pictures, and the record at the end gathers them under their file names when the
 * module loads. The list of prizes is exported and also feeds the wheel, so its order is the order
 * of the sectors.
 */
import {
  box,
  circle,
  colors,
  downwards,
  gradient,
  icon,
  type Picture,
  path,
  picture,
  text,
} from './draw';
import { button } from './scenes';

const { white, yellow } = colors;

/** The sectors of the wheel, clockwise from the pointer. Each is 45 degrees wide. */
export const wheelPrizes = [
  { name: '咖啡券', icon: 'coffee-fill', color: '#FF8F6B' },
  { name: '茶饮券', icon: 'tea-bag-fill', color: '#FFC75A' },
  { name: '电影票', icon: 'film-slate-fill', color: '#FF7D97' },
  { name: '积分', icon: 'coins-fill', color: '#FFB04D' },
  { name: '蛋糕券', icon: 'cake-fill', color: '#FF8F6B' },
  { name: '谢谢参与', icon: 'smiley-fill', color: '#FFC75A' },
  { name: '图书券', icon: 'book-open-fill', color: '#FF7D97' },
  { name: '神秘礼物', icon: 'gift-fill', color: '#FFB04D' },
];

function wheel(): Picture {
  const sectors = wheelPrizes.map(({ name, icon: mark, color }, at) => {
    // The sector at the top, from 22.5 degrees left to 22.5 right of the pointer. Its corners
    // follow from the radius: 145 - 126 * sin 22.5° = 96.8 and 145 - 126 * cos 22.5° = 28.6.
    // Another number of prizes needs another outline.
    const sector = path('M145 145 96.8 28.6a126 126 0 0 1 96.4 0z', color);
    const label = text(name, 145, 46, { size: 14, weight: 700 }) + icon(mark, white, 34, 128, 54);
    // Sector and label turn together around the centre, so the first prize stays under the
    // pointer. The one at index 3 stands at 135 degrees, and a clockwise turn of 360 - 135 = 225
    // brings it to the top.
    return `<g transform="rotate(${at * 45} 145 145)">${sector}${label}</g>`;
  });
  // 24 steps of 15 degrees close the circle, and the even count keeps the two colours alternating
  // where it closes. The bulbs lie 136 from the centre, on the rim between the sectors at 126 and
  // the edge at 144.
  const bulbs = Array.from({ length: 24 }, (_, at) => {
    const bulb = circle(145, 9, 4, at % 2 ? white : '#FFE27A');
    return `<g transform="rotate(${at * 15} 145 145)">${bulb}</g>`;
  });
  return picture(290, 290, circle(145, 145, 144, '#E84A5F') + sectors.join('') + bulbs.join(''));
}

/**
 * The pointer is drawn before the white disc, which covers its base and leaves the tip showing.
 */
const wheelStart = picture(
  120,
  120,
  gradient('start', '#FFE58A', '#FFB52E', downwards) +
    path(
      'M60 5 76 34H44z',
      '#C2381F',
      `stroke="${white}" stroke-width="4" stroke-linejoin="round"`,
    ) +
    circle(60, 68, 46, white) +
    circle(60, 68, 41, 'url(#start)') +
    text('开始', 60, 66, { size: 24, weight: 700, color: '#C2381F' }) +
    text('抽奖', 60, 88, { size: 15, weight: 700, color: '#C2381F' }),
);

/** What the wheel stands on, with prizes around it. Its foot is left clear for the buttons. */
const stand = picture(
  380,
  380,
  path('M150 240h80l34 52H116z', '#B93449') +
    box(40, 288, 300, 14, { fill: '#FFD765', radius: 7 }) +
    icon('gift-fill', white, 58, 42, 236) +
    icon('coins-fill', '#FFE27A', 52, 284, 243) +
    icon('sparkle-fill', '#FFE27A', 26, 40, 46) +
    icon('star-fill', white, 14, 34, 204) +
    icon('sparkle-fill', white, 20, 326, 206) +
    icon('star-fill', '#FFE27A', 18, 320, 54),
);

function backdrop(from: string, to: string): Picture {
  // Twelve wedges that share the point 195, 190, turned by 30 degrees from one to the next. They
  // carry no fill of their own; the group around them makes them white and faint.
  const rays = Array.from(
    { length: 12 },
    (_, at) => `<path d="M195 190 150-460h90z" transform="rotate(${at * 30} 195 190)"/>`,
  );
  return picture(
    390,
    844,
    gradient('backdrop', from, to, downwards) +
      box(0, 0, 390, 844, { fill: 'url(#backdrop)' }) +
      `<g fill="#fff" opacity=".09">${rays.join('')}</g>`,
  );
}

/**
 * The gradient's id has to match the `url(#start)` below. The white disc is 5 wider in radius than
 * the coloured one and shows as a rim.
 */
const boardStart = (caption: string, line: string, from: string, to: string) =>
  picture(
    100,
    100,
    gradient('start', from, to, downwards) +
      circle(50, 50, 49, white) +
      circle(50, 50, 44, 'url(#start)') +
      text(caption, 50, 53, { size: 23, weight: 700 }) +
      text(line, 50, 71, { size: 12, more: 'opacity=".92"' }),
  );

/**
 * The paler inner disc leaves a rim of 23 - 19 = 4 in the full colours. No number is drawn.
 */
const counter = (from: string, to: string) =>
  picture(
    48,
    48,
    gradient('counter', from, to) +
      circle(24, 24, 23, 'url(#counter)') +
      circle(24, 24, 19, white, 0.22),
  );

/**
 * Pressing swaps the two colours and nothing else, so the caption stays in place when one picture
 * replaces the other. The radius is half the height of 46, which rounds the ends fully.
 */
const tab = (caption: string, pressed: boolean) =>
  picture(
    110,
    58,
    box(1, 6, 108, 46, { fill: pressed ? '#E84A5F' : '#FFE3DC', radius: 23 }) +
      text(caption, 55, 35.5, { size: 18, weight: 700, color: pressed ? white : '#E84A5F' }),
  );

/** A frame cut into pieces, so that its middle grows with what it holds. */
const rim = '#FF7A6B';
const paper = '#FFFAF3';
/**
 * The sheet is laid over the outline, and what it leaves uncovered is the border.
 */
const piece = (width: number, height: number, outline: string, sheet: string) =>
  picture(width, height, path(outline, rim) + path(sheet, paper));

/**
 * The border is 7 wide throughout: straight sheets stop at 7 or 17 of 24, and the corners have an
 * outer radius of 18 and an inner one of 18 - 7 = 11. Change these together, or the pieces no
 * longer meet. The straight pieces look the same along their whole length, so they can be
 * stretched or repeated.
 */
const frame: Record<string, Picture> = {
  'leftTop.png': piece(
    24,
    24,
    'M0 24V18A18 18 0 0 1 18 0h6v24z',
    'M7 24v-6A11 11 0 0 1 18 7h6v17z',
  ),
  'top.png': piece(24, 24, 'M0 0h24v24H0z', 'M0 7h24v17H0z'),
  'rightTop.png': piece(
    24,
    24,
    'M24 24V18A18 18 0 0 0 6 0H0v24z',
    'M17 24v-6A11 11 0 0 0 6 7H0v17z',
  ),
  'left.png': piece(24, 24, 'M0 0h24v24H0z', 'M7 0h17v24H7z'),
  'middle.png': picture(24, 24, box(0, 0, 24, 24, { fill: paper })),
  'bargain/right.png': piece(24, 24, 'M0 0h24v24H0z', 'M0 0h17v24H0z'),
  'leftBottom.png': piece(24, 24, 'M0 0v6a18 18 0 0 0 18 18h6V0z', 'M7 0v6a11 11 0 0 0 11 11h6V0z'),
  'bottomMiddle.png': piece(24, 24, 'M0 0h24v24H0z', 'M0 0h24v17H0z'),
  'rightBottom.png': piece(
    24,
    24,
    'M24 0v6A18 18 0 0 1 6 24H0V0z',
    'M17 0v6A11 11 0 0 1 6 17H0V0z',
  ),
};

/**
 * The darker tails come first and sit 8 lower than the band, so that they seem to fold behind it.
 * Both sides mirror each other around 140.
 */
const congratulations = picture(
  280,
  96,
  gradient('ribbon', '#FF8A6B', '#F0506A') +
    path('M6 34h28v44H6l12-22zM274 34h-28v44h28l-12-22z', '#C93B54') +
    path('M34 26h212v48H34z', 'url(#ribbon)') +
    text('恭喜您', 140, 60, { size: 28, weight: 700 }) +
    icon('confetti-fill', yellow, 34, 40, 2) +
    icon('star-fill', yellow, 22, 129, 2) +
    icon('confetti-fill', yellow, 34, 206, 2),
);

/**
 * Six pieces of the frame appear twice, under numbered names and under their own, as the same
 * objects. The casts are not checked at run time: after renaming a key in `frame`, the numbered
 * entry would hold undefined without a complaint from the compiler.
 */
export const lottery: Record<string, Picture> = {
  'wheel.png': wheel(),
  'wheelStart.png': wheelStart,
  'lotteryBackground2.png': stand,
  'backgroundimage.png': backdrop('#FFB169', '#F2566B'),
  'hundredbgi.png': backdrop('#8E9BFF', '#6B5BE8'),
  'wishbgi.png': backdrop('#5FD3D8', '#3B8DEB'),
  'CommodityBank.png': button('商品库', '#FFD765', '#FFA63D', 234, 48),
  'PrizesList.png': button('奖品列表', '#FF8FA3', '#F2506F', 234, 48),
  'TenThousandPress.png': tab('万人购', true),
  'TenThousandRender.png': tab('万人购', false),
  'HundredThousandPress.png': tab('十万人购', true),
  'HundredThousandRender.png': tab('十万人购', false),
  'WishBuyPress.png': tab('心愿购', true),
  'WishBuyRender.png': tab('心愿购', false),

  'randomOne.png': boardStart('开始', '随机购', '#FF9C6B', '#F4516C'),
  'randomBuy.png': boardStart('购买', '抽一次', '#FF9C6B', '#F4516C'),
  'wishOneCan.png': boardStart('许愿', '抽一次', '#A692FF', '#6C78F5'),
  'wishOneNot.png': boardStart('许愿', '暂未开始', '#C9CFDA', '#A6ADB8'),
  'frequency.png': counter('#FFB169', '#F2566B'),
  'frequencyT.png': counter('#FFB169', '#F2566B'),

  'congratulations.png': congratulations,
  'Congratulations1.png': frame['left.png'] as Picture,
  'Congratulations2.png': frame['middle.png'] as Picture,
  'Congratulations3.png': frame['bargain/right.png'] as Picture,
  'Congratulations4.png': frame['leftBottom.png'] as Picture,
  'Congratulations5.png': frame['bottomMiddle.png'] as Picture,
  'Congratulations6.png': frame['rightBottom.png'] as Picture,
  ...frame,
  'makesure.png': button('确定', '#FF9C6B', '#F4516C', 130, 42),
  'onceMore.png': button('再来一次', '#FFC55A', '#FF9A3D', 130, 42),
  'waitTomorrow.png': button('明天再来', '#C9CFDA', '#A6ADB8', 130, 42),
  'goImmediately.png': button('立即前往', '#FF9C6B', '#F4516C', 130, 42),
};
