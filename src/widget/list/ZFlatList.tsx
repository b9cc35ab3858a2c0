import { memo, useRef } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '../Button';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { ListNotice, LoadFailure } from './ListNotice';
import { PullRefresh } from './PullRefresh';
import { isRefreshing, RefreshState, type RefreshStateValue } from './RefreshState';
import { SwipeList, type SwipeListProps } from './SwipeList';

interface FooterProps {
  refreshState: RefreshStateValue;
  /** Called when the next page should load. */
  onFooterRefresh?: (state: RefreshStateValue) => void;
  footerRefreshingText?: string;
  footerFailureText?: string;
  footerNoMoreDataText?: string;
  footerEmptyDataText?: string;
  footerContainerStyle?: StyleProp<ViewStyle>;
  footerTextStyle?: StyleProp<TextStyle>;
}

interface ZFlatListProps<Item> extends SwipeListProps<Item>, FooterProps {
  /** Called when a pull asks for the first page. */
  onHeaderRefresh: (state: RefreshStateValue) => void;
  /** Called when a row has been swiped open, and when it has closed. */
  open?: () => void;
  close?: () => void;
}

const { Idle, HeaderRefreshing, FooterRefreshing, NoMoreData, Failure, EmptyData } = RefreshState;

/** Tells where the paging stands, and asks for more where that is possible. */
function Footer({
  refreshState,
  onFooterRefresh,
  footerRefreshingText = '数据加载中…',
  footerFailureText = '点击重新加载',
  footerNoMoreDataText = '已加载全部数据',
  footerEmptyDataText = '暂时没有相关数据',
  footerContainerStyle,
  footerTextStyle,
  standsAlone,
}: FooterProps & { standsAlone: boolean }) {
  const askForMore = () => onFooterRefresh?.(FooterRefreshing);
  if (refreshState === Failure) {
    if (standsAlone) return <LoadFailure retryText={footerFailureText} onRetry={askForMore} />;
    return (
      <Button
        size="medium"
        kind="outline"
        name={footerFailureText}
        onPress={askForMore}
        style={styles.retry}
      />
    );
  }
  if (standsAlone && refreshState === EmptyData) {
    return footerEmptyDataText ? <ListNotice>{footerEmptyDataText}</ListNotice> : null;
  }

  const texts = {
    [Idle]: '点击获取更多',
    [HeaderRefreshing]: undefined,
    [FooterRefreshing]: footerRefreshingText,
    [NoMoreData]: footerNoMoreDataText,
    [EmptyData]: footerEmptyDataText,
  };
  const text = texts[refreshState];
  if (text === undefined) return null;

  const row = (
    <View style={[styles.footer, footerContainerStyle]}>
      {refreshState === FooterRefreshing ? (
        <ActivityIndicator size="small" color={Colors.muted} />
      ) : null}
      <ZText style={refreshState === Idle ? undefined : [styles.footerText, footerTextStyle]}>
        {text}
      </ZText>
    </View>
  );
  if (refreshState !== Idle) return row;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={askForMore}>
      {row}
    </TouchableOpacity>
  );
}

function RefreshList<Item>(props: ZFlatListProps<Item>) {
  const { data, refreshState, onHeaderRefresh, onFooterRefresh, open, close } = props;

  const pull = () => {
    if (!isRefreshing(refreshState)) onHeaderRefresh(HeaderRefreshing);
  };

  const extended = useRef<typeof data>(null);
  const reachEnd = () => {
    if (refreshState !== Idle || !data?.length || extended.current === data) return;
    extended.current = data;
    onFooterRefresh?.(FooterRefreshing);
  };

  // The platform's list reports no end while its rows leave room: nobody can scroll there.
  const heights = useRef({ visible: 0, content: Number.POSITIVE_INFINITY });
  const measure = (known: Partial<typeof heights.current>) => {
    const { visible, content } = Object.assign(heights.current, known);
    if (visible > 0 && content <= visible) reachEnd();
  };

  // Nor does it report an end that is reached before it has counted its new rows.
  const follow: typeof props.onScroll = (event) => {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    if (contentOffset.y > 0 && contentOffset.y + layoutMeasurement.height >= contentSize.height - 1)
      reachEnd();
    props.onScroll?.(event);
  };

  const isEmpty = !data?.length;
  // A list's own picture for "no rows" must not stand for "not loaded".
  const ownEmpty = refreshState === EmptyData ? props.ListEmptyComponent : undefined;

  return (
    <SwipeList
      refreshControl={
        <PullRefresh refreshing={refreshState === HeaderRefreshing} onRefresh={pull} />
      }
      ListFooterComponent={ownEmpty ? null : <Footer {...props} standsAlone={isEmpty} />}
      ListFooterComponentStyle={isEmpty && !ownEmpty ? styles.filling : undefined}
      onEndReached={reachEnd}
      onEndReachedThreshold={0.1}
      onLayout={({ nativeEvent }) => measure({ visible: nativeEvent.layout.height })}
      onContentSizeChange={(_width, content) => measure({ content })}
      onOpen={open}
      onClose={close}
      {...props}
      onScroll={follow}
      ListEmptyComponent={ownEmpty}
      contentContainerStyle={[isEmpty && styles.filling, props.contentContainerStyle]}
    />
  );
}

/**
 * The list of nearly every list screen: rows that can be swiped, pull to refresh, and a footer that
 * tells the paging state. The screen owns rows and state, best with `usePagedList`.
 */
export const ZFlatList = memo(RefreshList) as typeof RefreshList;

const styles = StyleSheet.create({
  footer: {
    height: 44,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
  },
  footerText: TextStyles.detail,
  retry: { alignSelf: 'center', marginVertical: 12 },
  filling: { flexGrow: 1 },
});
