import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useDrag } from '../gesture/useDrag';
import { PullRefresh } from './PullRefresh';
import { isRefreshing, RefreshState, type RefreshStateValue } from './RefreshState';
import { SwipeList, type SwipeListProps } from './SwipeList';

interface SwipeRefreshListProps<Item> extends SwipeListProps<Item> {
  /** The height of every row, when all are alike. */
  ItemHeight?: number;
  refreshState?: RefreshStateValue;
  onHeaderRefresh?: (state: RefreshStateValue) => void;
  onFooterRefresh?: (state: RefreshStateValue) => void;
  /** The panel that a pull uncovers above the list. */
  topIndicatorView?: () => ReactNode;
  topIndicatorHeight?: number;
  /** How long the panel stays after the latest pull or touch, in milliseconds. */
  showTime?: number;
  /** A pull has uncovered the panel. */
  onPullRelease?: () => void;
  /** Another pull while the panel shows. */
  onHandover?: () => void;
}

const { Idle, HeaderRefreshing, FooterRefreshing } = RefreshState;

/**
 * A list with swipe rows under a panel. The first pull refreshes the list and uncovers the panel;
 * pulls while the panel shows are the panel's own.
 */
export function SwipeRefreshList<Item>({
  ItemHeight,
  topIndicatorView,
  topIndicatorHeight = 0,
  showTime = 0,
  ...props
}: SwipeRefreshListProps<Item>) {
  const { refreshState = Idle, onHeaderRefresh, onFooterRefresh } = props;
  const [panelHeight] = useState(() => new Animated.Value(0));
  // Counted from the one that uncovered the panel; 0 while it is hidden.
  const [pulls, setPulls] = useState(0);
  const [touches, setTouches] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a touch starts the time anew
  useEffect(() => {
    if (pulls === 0) return;
    const resize = (toValue: number) =>
      Animated.timing(panelHeight, { toValue, duration: 200, useNativeDriver: false });
    resize(topIndicatorHeight).start();
    const timer = setTimeout(
      () => resize(0).start(({ finished }) => finished && setPulls(0)),
      showTime,
    );
    return () => clearTimeout(timer);
  }, [pulls, touches, panelHeight, topIndicatorHeight, showTime]);

  const pull = () => {
    if (topIndicatorView) setPulls(pulls + 1);
    if (pulls > 0) {
      props.onHandover?.();
      return;
    }
    props.onPullRelease?.();
    if (!isRefreshing(refreshState)) onHeaderRefresh?.(HeaderRefreshing);
  };

  return (
    <View style={styles.container}>
      {topIndicatorView && pulls > 0 ? (
        <Animated.View
          style={[styles.panel, { height: panelHeight }]}
          onStartShouldSetResponderCapture={() => {
            setTouches(touches + 1);
            return false;
          }}
        >
          <Panel onPull={pull}>{topIndicatorView()}</Panel>
        </Animated.View>
      ) : null}
      <SwipeList
        refreshControl={
          <PullRefresh
            refreshing={!topIndicatorView && refreshState === HeaderRefreshing}
            onRefresh={pull}
          />
        }
        onEndReached={() => onFooterRefresh?.(FooterRefreshing)}
        onEndReachedThreshold={0.1}
        keyExtractor={(_item, index) => String(index)}
        getItemLayout={
          ItemHeight
            ? (_data, index) => ({ length: ItemHeight, offset: ItemHeight * index, index })
            : undefined
        }
        {...props}
      />
    </View>
  );
}

const pullLength = 60;

/** Whoever wants to pull again may well begin on the panel itself. */
function Panel({ onPull, children }: { onPull: () => void; children: ReactNode }) {
  const drag = useDrag({
    claims: (dx, dy) => dy > Math.abs(dx),
    onMove: () => {},
    onEnd: (_dx, dy) => dy >= pullLength && onPull(),
  });
  return <View {...drag}>{children}</View>;
}

const styles = StyleSheet.create({ container: { flex: 1 }, panel: { overflow: 'hidden' } });
