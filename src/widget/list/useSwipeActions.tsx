/*
 * Builds the props that give a list's rows their action buttons. The caller's function is asked
 * per row, and its answer yields both the buttons and the distance the row opens. The returned ref
 * must reach the list along with the other props, since a press closes the row through it.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme';
import { MenuButton } from './MenuButton';
import type { SwipeListHandle } from './SwipeList';

interface SwipeAction {
  name: string;
  onPress: () => void;
  color?: string;
  width?: number;
}

/**
 * Without a width of its own, a button grows with its name: two characters give 36 + 2 * 14 = 64.
 */
const widthOf = ({ name, width = 36 + name.length * 14 }: SwipeAction) => width;

/**
 * What a swiped row uncovers, from left to right; the row closes when one is pressed.
 *
 *     <ZFlatList {...useSwipeActions((row) => [row.isMine && { name: '编辑', onPress: … }])} />
 */
export function useSwipeActions<Row>(actionsOf: (row: Row) => (SwipeAction | false)[]) {
  const list = useRef<SwipeListHandle>(null);
  const offered = (row: Row) => actionsOf(row).filter((action) => action !== false);
  return {
    ref: list,
    bounceFirstRowOnMount: true,
    preventSwipeRight: true,
    // Adds up the same widths that the buttons are drawn with, so two buttons of 64 open the row
    // by 128.
    maxSwipeDistance: ({ item }: { item: Row }) =>
      offered(item).reduce((sum, action) => sum + widthOf(action), 0),
    // Names serve as keys, so they must differ within one row.
    renderQuickActions: ({ item }: { item: Row }) => (
      <View style={styles.actions}>
        {offered(item).map((action) => (
          <MenuButton
            key={action.name}
            text={action.name}
            style={{ width: widthOf(action), backgroundColor: action.color ?? Colors.button }}
            onPress={() => {
              list.current?._onClose();
              action.onPress();
            }}
          />
        ))}
      </View>
    ),
  };
}

export const deleteAction = (onPress: () => void): SwipeAction => ({
  name: '删除',
  color: Colors.danger,
  onPress,
});

/** Rows that can only be deleted: `<ZFlatList {...useSwipeDelete(remove)} />`. */
export const useSwipeDelete = <Row,>(onDelete: (row: Row) => void) =>
  useSwipeActions((row: Row) => [deleteAction(() => onDelete(row))]);

const styles = StyleSheet.create({
  actions: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
});
