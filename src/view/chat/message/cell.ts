import type { MessageViewEntity } from '@/service/im/chatRecords';

/** What the content of a message is drawn from. */
export interface CellProps {
  data: MessageViewEntity;
  /** Opens the bar that copies and deletes. */
  longPress: (item: MessageViewEntity) => void;
}

/** Pictures and cards stand in line with the bodies of the bubbles, past where these have a tail. */
export const besideTail = 8;
