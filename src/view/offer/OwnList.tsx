import type { ReactElement } from 'react';

import { usePagedList } from '@/widget/list/usePagedList';
import { useSwipeDelete } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { changeEvents } from './changes';

interface OwnListProps<Row> {
  load: (request: { timestamp: number }) => Promise<{ success: boolean; data: Row[] }>;
  idOf: (row: Row) => string;
  draw: (row: Row) => ReactElement;
  /** Behind the button that a swipe uncovers. */
  remove: (row: Row) => unknown;
}

/** The user's own offers or orders, loaded anew whenever one of either changes. */
export function OwnList<Row extends { timestamp: number }>(props: OwnListProps<Row>) {
  const { load, idOf, draw, remove } = props;
  const { list } = usePagedList<Row>({
    load: (timestamp) => load({ timestamp }),
    cursor: (last) => last?.timestamp ?? 0,
    idOf,
    events: changeEvents,
    // What has lapsed meanwhile is told to nobody.
    reloadsOnReturn: true,
  });
  return (
    <ZFlatList
      {...list}
      {...useSwipeDelete(remove)}
      bounceFirstRowOnMount={false}
      renderItem={({ item }) => draw(item)}
      ItemSeparatorComponent={SeparatorBar}
    />
  );
}
