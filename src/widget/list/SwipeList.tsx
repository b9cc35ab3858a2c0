import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { SettlingCell, SettlingRows } from './SettlingRow';
import { SwipeRow } from './SwipeRow';

interface RowInfo<Item> {
  item: Item;
  index: number;
}

export interface SwipeListHandle {
  /** Closes the row that is swiped open. */
  _onClose(): void;
}

export interface SwipeListProps<Item> extends FlatListProps<Item> {
  /** Draws the actions that a row uncovers when it is swiped to the left. */
  renderQuickActions?: (row: RowInfo<Item>) => ReactNode;
  /** How wide a row opens. */
  maxSwipeDistance?: number | ((row: RowInfo<Item>) => number);
  preventSwipeRight?: boolean;
  preventSwipeLeft?: boolean;
  bounceFirstRowOnMount?: boolean;
  onOpen?: () => void;
  onClose?: (row: RowInfo<Item>) => void;
  ref?: Ref<SwipeListHandle>;
}

/** A list whose rows can be swiped open, one at a time. */
export function SwipeList<Item>({
  renderItem,
  renderQuickActions,
  maxSwipeDistance = 180,
  preventSwipeRight,
  preventSwipeLeft,
  bounceFirstRowOnMount,
  onOpen,
  onClose,
  ref,
  ...list
}: SwipeListProps<Item>) {
  const closeOpenRow = useRef<(() => void) | undefined>(undefined);
  useImperativeHandle(ref, () => ({ _onClose: () => closeOpenRow.current?.() }), []);

  const renderRow: typeof renderItem = (info) => {
    const row = { item: info.item, index: info.index };
    const distance =
      typeof maxSwipeDistance === 'function' ? maxSwipeDistance(row) : maxSwipeDistance;
    return (
      <SwipeRow
        renderActions={() => renderQuickActions?.(row)}
        maxSwipeDistance={distance}
        preventSwipeRight={preventSwipeRight}
        preventSwipeLeft={preventSwipeLeft || distance === 0}
        bounces={bounceFirstRowOnMount && row.index === 0 && distance > 0}
        onOpen={(close) => {
          closeOpenRow.current?.();
          closeOpenRow.current = close;
          onOpen?.();
        }}
        onClose={() => {
          closeOpenRow.current = undefined;
          onClose?.(row);
        }}
      >
        {renderItem?.(info)}
      </SwipeRow>
    );
  };

  return (
    <SettlingRows>
      <FlatList
        // Drawn this far ahead, rows are there before a quick flick reaches them.
        maxToRenderPerBatch={30}
        updateCellsBatchingPeriod={10}
        CellRendererComponent={SettlingCell}
        // Many lists lie below a field: a tap on a row counts while the keyboard is up.
        keyboardShouldPersistTaps="handled"
        {...list}
        renderItem={renderQuickActions ? renderRow : renderItem}
      />
    </SettlingRows>
  );
}
