/*
 * Builds the list props for rows with a single delete button, which closes the open row through
 * the shared ref and then hands the row's item to the caller.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme';
import type { SwipeListHandle } from './SwipeList';
import { MenuButton } from './useConversationMenu';

/**
 * Serves as both the button's width and the swipe distance, so an open row uncovers exactly the
 * button.
 */
const width = 50;

/** Rows that can be deleted once they are swiped: `<ZFlatList {...useSwipeDelete(remove)} />`. */
export function useSwipeDelete<Row>(onDelete: (row: Row) => void) {
  const list = useRef<SwipeListHandle>(null);
  return {
    ref: list,
    bounceFirstRowOnMount: true,
    preventSwipeRight: true,
    maxSwipeDistance: width,
    renderQuickActions: ({ item }: { item: Row }) => (
      <View style={styles.action}>
        <MenuButton
          text="删除"
          style={{ width, backgroundColor: Colors.red }}
          onPress={() => {
            list.current?._onClose();
            onDelete(item);
          }}
        />
      </View>
    ),
  };
}

const styles = StyleSheet.create({
  action: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
});
