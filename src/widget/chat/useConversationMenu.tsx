/*
 * Supplies a swipe list with the menu under its rows and the state behind it. The answer carries
 * the list's ref, through which the buttons and a timer close the open row. The first tap on
 * delete widens that button over the whole menu; the second closes the row and hands it to
 * `onDelete`. Mute and pin close the row too and leave the rest to `saveFlags`.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { ChatObject } from '@/service/im/chatRecords';
import { TIMDefines } from '@/service/im/TIMDefines';
import { MenuButton } from '../list/MenuButton';
import type { SwipeListHandle } from '../list/SwipeList';
import { Colors } from '../theme';
import { saveFlags } from './useConversationFlags';

interface ConversationMenuOptions {
  /** What the delete button says when it asks for the second tap. */
  confirmText: string;
  /** The second tap; the row is closing by then. */
  onDelete: (row: ChatObject) => void;
}

type Row = { item: ChatObject };

const { C2C, GROUP } = TIMDefines.TIMConversationType;
const buttonWidth = 50;
/** For "取消" before the word. */
const longButtonWidth = 70;
/**
 * In milliseconds, counted from the opening of a row; a tap on delete does not extend it.
 */
const openTime = 5000;

const widthOf = (isSet: boolean) => (isSet ? longButtonWidth : buttonWidth);
const canDelete = ({ conversation: { type } }: ChatObject) => type === C2C || type === GROUP;
/**
 * A pinned C2C row that is not muted gets 50 + 70 + 50 = 170.
 */
const menuWidth = (row: ChatObject) =>
  widthOf(row.isShield) + widthOf(row.isTop) + (canDelete(row) ? buttonWidth : 0);

/**
 * The actions under the rows of a conversation list: mute, pin, and delete with a second tap.
 * Hand the answer on to the list as it is.
 */
export function useConversationMenu({ confirmText, onDelete }: ConversationMenuOptions) {
  const list = useRef<SwipeListHandle>(null);
  const closeTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // One row is open at a time, so one button serves them all.
  const [isAsking, setIsAsking] = useState(false);
  const [deleteWidth] = useState(() => new Animated.Value(buttonWidth));

  useEffect(() => () => clearTimeout(closeTimer.current), []);

  const _renderDeleteSure = (row: ChatObject) => {
    // `isAsking` is still the state before this change: false widens to the whole menu, true goes
    // back to 50.
    const toValue = isAsking ? buttonWidth : menuWidth(row);
    // The native driver cannot animate a width.
    Animated.timing(deleteWidth, { toValue, duration: 500, useNativeDriver: false }).start();
    setIsAsking(!isAsking);
  };

  const change = (...flags: Parameters<typeof saveFlags>) => {
    list.current?._onClose();
    void saveFlags(...flags);
  };

  const pressDelete = (row: ChatObject) => {
    if (!isAsking) return _renderDeleteSure(row);
    list.current?._onClose();
    onDelete(row);
  };

  return {
    ref: list,
    bounceFirstRowOnMount: false,
    preventSwipeRight: true,
    // The row slides as far as its buttons are wide, so both must use the same widths.
    maxSwipeDistance: ({ item }: Row) => menuWidth(item),
    onOpen: () => {
      // The timer of a row opened before would otherwise close this one early.
      clearTimeout(closeTimer.current);
      closeTimer.current = setTimeout(() => list.current?._onClose(), openTime);
      setIsAsking(false);
      // Set without animation, which also stops one still running from the row before.
      deleteWidth.setValue(buttonWidth);
    },
    onClose: ({ item }: Row) => {
      clearTimeout(closeTimer.current);
      // A row that closes after the first tap takes the question back, so the next delete asks
      // again.
      if (isAsking) _renderDeleteSure(item);
    },
    renderQuickActions: ({ item }: Row) => {
      const { isTop, isShield } = item;
      return (
        <View style={styles.menu}>
          <MenuButton
            text={isShield ? '取消静音' : '静音'}
            style={{
              width: widthOf(isShield),
              backgroundColor: isShield ? Colors.amber : Colors.disabled,
            }}
            onPress={() => change(item, { isShield: !isShield })}
          />
          <MenuButton
            text={isTop ? '取消置顶' : '置顶'}
            style={{ width: widthOf(isTop), backgroundColor: isTop ? '#f80' : '#999' }}
            onPress={() => change(item, { isTop: !isTop })}
          />
          {canDelete(item) ? (
            <MenuButton
              text={isAsking ? confirmText : '删除'}
              style={{ width: deleteWidth, backgroundColor: Colors.red }}
              onPress={() => pressDelete(item)}
            />
          ) : null}
        </View>
      );
    },
  };
}

const styles = StyleSheet.create({
  menu: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    backgroundColor: '#e3e3e3',
  },
});
