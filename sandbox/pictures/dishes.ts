import { colors, missing, mix, type Picture } from './draw';

const dish = (mark: string, color: string) =>
  missing(mark, color, 160, mix(color, colors.white, 0.86));

/** What the sample menu shows, one for each of its categories. */
export const dishes: Record<string, Picture> = {
  'dishHot.png': dish('cooking-pot-duotone', colors.red),
  'dishCold.png': dish('carrot-duotone', colors.green),
  'dishStaple.png': dish('bowl-steam-duotone', colors.orange),
  'dishDrink.png': dish('orange-slice-duotone', colors.teal),
};
