import { crystalBalls } from './crystalBalls';
import { dishes } from './dishes';
import type { Picture } from './draw';
import { lottery } from './lottery';
import { controls, explore, market, mine, placeholders, tabs, talk } from './marks';
import { portraits } from './people';
import { scenes } from './scenes';
import { shopLogo } from './shops';
import { travel } from './travel';

export const groups: Record<string, Picture>[] = [
  controls,
  tabs,
  talk,
  mine,
  market,
  explore,
  placeholders,
  scenes,
  dishes,
  lottery,
  crystalBalls,
  travel,
  { 'user1.jpg': portraits[0] as Picture },
];

/**
 * Every picture by its file name. Areas share them; one that looks different in an area
 * stands there a second time with the area before its name, as `chat/add.png`.
 */
export const pictures: Record<string, Picture> = Object.assign({}, ...groups);

export function findPicture(area: string, name: string): Picture | undefined {
  return pictures[`${area}/${name}`] ?? pictures[name] ?? shopLogo(name);
}

/**
 * A picture that the app carries, as `assets/icons/widget/more.png`. Where it looks different
 * from the host's picture of that name, it stands in the table as `shipped/<area>/<name>`.
 */
export function findShipped(file: string): Picture | undefined {
  const [, area = '', name = ''] = /^assets\/icons\/([^/]+)\/([^/]+)$/.exec(file) ?? [];
  return pictures[`shipped/${area}/${name}`] ?? findPicture(area === 'widget' ? area : '', name);
}
