import {
  type CSSProperties,
  Fragment,
  memo,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { hour } from '@/core/durations';
import type * as phone from './MessageList';
import { type MessageListProps, nearNewest, nearOldest } from './messageListProps';
import { type ChatRow, keyOf } from './messageRows';
import { useShownAgain } from './useShownAgain';

/** In milliseconds: the rows of such a time share a block. */
const blockTime = hour;

/** The rows from the oldest to the newest, as a browser reads them. */
function toBlocks(rows: ChatRow[]): [time: number, rows: ChatRow[]][] {
  const blocks = new Map<number, ChatRow[]>();
  for (const row of rows.toReversed()) {
    const time = Math.floor(row.timestamp / blockTime);
    const block = blocks.get(time);
    if (block) block.push(row);
    else blocks.set(time, [row]);
  }
  return [...blocks];
}

interface BlockProps extends Pick<MessageListProps, 'rows' | 'renderRow'> {
  /** The browser need not lay out the block while it is out of sight. */
  maySkip: boolean;
}

/** Drawn anew only when one of its rows has changed. */
const Block = memo(
  ({ rows, renderRow, maySkip }: BlockProps) => (
    <div style={maySkip ? styles.skipped : styles.block}>
      {rows.map((row) => (
        <Fragment key={keyOf(row)}>{renderRow(row)}</Fragment>
      ))}
    </div>
  ),
  (one, other) =>
    one.renderRow === other.renderRow &&
    one.maySkip === other.maySkip &&
    one.rows.length === other.rows.length &&
    one.rows.every((row, at) => row === other.rows[at]),
);

/**
 * Browsers scroll such a list by themselves: it stands on its lower end, from where it counts, and
 * keeps what is being read in place while rows come at either end.
 */
export const MessageList: typeof phone.MessageList = (props) => {
  const { rows, renderRow, onOldestNear, header, ref } = props;
  const scroller = useRef<HTMLDivElement>(null);
  const isNearNewest = useRef(true);
  /** From the upper end of the list to the lower edge of what the reader sees. */
  const place = useRef(0);
  const [isLong, setLong] = useState(false);

  useImperativeHandle(ref, () => ({
    showNewest: () => {
      isNearNewest.current = true;
      scroller.current?.scrollTo({ top: 0, behavior: 'smooth' });
    },
  }));

  const onScroll = () => {
    if (!scroller.current) return;
    const { scrollTop, scrollHeight, clientHeight } = scroller.current;
    // A list under another screen has no size.
    if (clientHeight === 0) return;
    place.current = scrollHeight + scrollTop;
    isNearNewest.current = scrollTop > -nearNewest;
    if (scrollHeight > clientHeight) setLong(true);
    if (scrollHeight - clientHeight + scrollTop < nearOldest) onOldestNear();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows change where the reader is
  useLayoutEffect(() => {
    if (isNearNewest.current) scroller.current?.scrollTo({ top: 0 });
    onScroll();
  }, [rows]);

  useShownAgain(scroller, () => {
    const { scrollHeight = 0 } = scroller.current ?? {};
    scroller.current?.scrollTo({ top: isNearNewest.current ? 0 : place.current - scrollHeight });
  });

  const blocks = toBlocks(rows);
  return (
    <div ref={scroller} role="log" aria-label="消息" onScroll={onScroll} style={styles.list}>
      <div style={{ flex: isLong ? 'none' : '1 0 auto' }}>
        <div style={styles.header}>{header}</div>
        {blocks.map(([time, block], at) => (
          // The newest one grows. Were it to do so only when it is scrolled to, the way would be too short.
          <Block
            key={time}
            rows={block}
            renderRow={renderRow}
            maySkip={isLong && at < blocks.length - 1}
          />
        ))}
      </div>
    </div>
  );
};

const styles = {
  list: {
    flex: '1 1 0',
    minHeight: 0,
    display: 'flex',
    flexDirection: 'column-reverse',
    overflowY: 'auto',
    overflowX: 'hidden',
  },
  // The corners of a turning spinner would make the list longer than the screen.
  header: { overflow: 'hidden' },
  block: { containIntrinsicSize: 'auto 500px' },
  skipped: { contentVisibility: 'auto', containIntrinsicSize: 'auto 500px' },
} satisfies Record<string, CSSProperties>;
