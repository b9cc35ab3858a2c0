import { useImperativeHandle, useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { type MessageListProps, nearNewest, nearOldest } from './messageListProps';
import { type ChatRow, keyOf } from './messageRows';

/**
 * A list that stands on its newest row, at the bottom. Until its rows fill the screen for the
 * first time they begin at the top.
 */
export function MessageList({ rows, renderRow, onOldestNear, header, ref }: MessageListProps) {
  const list = useRef<FlatList<ChatRow>>(null);
  const [height, setHeight] = useState(0);
  const [isLong, setLong] = useState(false);
  useImperativeHandle(ref, () => ({
    showNewest: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
  }));

  return (
    <FlatList
      ref={list}
      inverted
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      ListFooterComponent={header}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_width, content) => {
        if (height && content > height) setLong(true);
      }}
      onEndReached={onOldestNear}
      onEndReachedThreshold={nearOldest / (height || 1)}
      maintainVisibleContentPosition={{
        minIndexForVisible: 0,
        autoscrollToTopThreshold: nearNewest,
      }}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={isLong ? undefined : styles.short}
    />
  );
}

const styles = StyleSheet.create({
  // The list is upside down: its end is at the top.
  short: { flexGrow: 1, justifyContent: 'flex-end' },
});
