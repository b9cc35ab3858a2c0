import { ImageRoots } from '@/core/config';

/** What the back office's sample coupons, activities and advertisements show. */
export const samplePicture = `${ImageRoots.EXPLORE_ICON}shareBike.jpg`;
