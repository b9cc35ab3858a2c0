import { entries, textEntry } from '@/core/storage';

/** The last commodity card and the last order card that the user sent in any chat, by their ids. */
export const ChatCustomStorage = entries({
  CustomCommontidy: textEntry('commondity'),
  CustomOderInfo: textEntry('oderInfo'),
});
