import type { MessageViewEntity } from '@/service/im/chatRecords';
import { ScreenDimensions } from '@/widget/theme';

/** What the content of a message is drawn from. */
export interface CellProps {
  data: MessageViewEntity;
  /** Opens the bar that copies and deletes. */
  longPress: (item: MessageViewEntity) => void;
}

/** The side of pictures and maps. */
export const squareSize = (ScreenDimensions().width - 50) / 2;

/** Pictures and cards stand in line with the bodies of the bubbles, past where these have a tail. */
export const besideTail = 8;
