import type { ReactElement, Ref } from 'react';
import type { ChatRow } from './messageRows';

export interface MessageListHandle {
  showNewest(): void;
}

export interface MessageListProps {
  /** The newest first. */
  rows: ChatRow[];
  /** The same function each time, or all rows are drawn anew. */
  renderRow: (row: ChatRow) => ReactElement;
  /** Called when the reader comes near the oldest row. */
  onOldestNear: () => void;
  /** Stands above the oldest row. */
  header: ReactElement | null;
  ref?: Ref<MessageListHandle>;
}

/** How far from the oldest row more history is fetched. */
export const nearOldest = 100;
/** Who is so close to the newest row sees the next one come; others keep their place. */
export const nearNewest = 60;
