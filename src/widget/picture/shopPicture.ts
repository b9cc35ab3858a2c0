import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';

/** The logo of a shop. Those without one take turns between two pictures, by their place in a list. */
export const shopPicture = (name: string, at = 0) =>
  Util.shopImage(name) || `${ImageRoots.HOME_ICON}shop_${(at % 2) + 1}.png`;
