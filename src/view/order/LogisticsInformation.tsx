/*
 * Finds a parcel's states by loading a tracking page out of sight, running a script in it with the
 * express number, and listening for what it posts back. Tracking waits until it has either a list
 * of states or a failure text, and shows the one or the other, the list taking precedence. A retry
 * gives Tracking a new key, which throws away the hidden page, the timer and both results and
 * begins again.
 */
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Endpoints, ImageRoots } from '@/core/config';
import { withLoading } from '@/core/events';
import type { LogisticsInformationParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { ListNotice, LoadFailure } from '@/widget/list/ListNotice';
import { goodsProps } from '@/widget/order/goodsLine';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { WebPage } from '@/widget/page/WebPage';
import { desktopUserAgent } from '@/widget/page/webAddress';
import { Block } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { _inputText, type ParcelState, statesIn, unreadable } from './parcelTracking';

const noAnswer = '物流信息查询失败';

/** Where a parcel is, as the carrier's own page tells it. */
export default function LogisticsInformation({
  route,
}: ScreenProps<Partial<LogisticsInformationParam>>) {
  const { expressNumber, unitPrice, count } = route.params;
  const [tries, setTries] = useState(0);
  useHeader({ title: '物流信息' });
  return (
    <PageContainer isGrey>
      <ScrollView contentContainerStyle={styles.page}>
        <OrderGoodsItem {...goodsProps(route.params)} unitPrice={unitPrice} count={count} />
        {expressNumber ? (
          <Tracking key={tries} number={expressNumber} retry={() => setTries(tries + 1)} />
        ) : (
          <ListNotice>该订单没有物流信息</ListNotice>
        )}
      </ScrollView>
    </PageContainer>
  );
}

function Tracking({ number, retry }: { number: string; retry: () => void }) {
  const [states, setStates] = useState<ParcelState[]>();
  const [failure, setFailure] = useState('');

  // Derived from the two results, so the effect below starts with the wait and is cleaned up when
  // it ends. Messages that bring no list leave it true and do not restart the timer.
  const isWaiting = !states && !failure;
  useEffect(() => {
    if (!isWaiting) return;
    // Also a page that keeps talking without ever giving a list comes to an end.
    const timer = setTimeout(() => setFailure(noAnswer), Endpoints.requestTimeout);
    // The loading notice is tied to a promise that the cleanup resolves. The empty function keeps
    // the cleanup callable even if the promise has not been made by then.
    let stopWaiting = () => {};
    void withLoading(
      () =>
        new Promise<void>((resolve) => {
          stopWaiting = resolve;
        }),
    );
    // Runs when a result arrives and also when Tracking is unmounted, so the timeout cannot fire
    // afterwards and the promise is not left pending.
    return () => {
      clearTimeout(timer);
      stopWaiting();
    };
  }, [isWaiting]);

  // A text without a list leaves the held states alone, as statesIn then gives nothing to replace
  // them. The hidden page stays mounted after a failure, so a list that comes after the timeout
  // still takes the place of the failure notice.
  function handleMessage(text: string) {
    if (text === unreadable) setFailure('暂时无法读取物流信息');
    else setStates((held) => statesIn(text) ?? held);
  }

  return (
    <>
      <WebPage
        hidden
        title="物流查询"
        address={Endpoints.urlParcelTracking}
        userAgent={desktopUserAgent}
        script={_inputText(number)}
        onMessage={handleMessage}
        onFail={() => setFailure(noAnswer)}
      />
      {states ? <StateList states={states} /> : null}
      {failure && !states ? <LoadFailure text={failure} onRetry={retry} /> : null}
    </>
  );
}

/**
 * The first state is treated as the latest and gets its own colour. The line under a mark leads to
 * the next one, so with three states the first two have a line and the last has none.
 */
const StateList = ({ states }: { states: ParcelState[] }) => (
  <Block style={styles.list}>
    {states.map(({ time, data }, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list is only ever replaced
      <View key={at} role="listitem" style={styles.state}>
        <ZText style={styles.time}>{time}</ZText>
        <View style={styles.track}>
          <Image source={mark} accessible={false} style={styles.mark} />
          {at < states.length - 1 ? <View style={styles.line} /> : null}
        </View>
        <ZText style={[styles.text, at === 0 && styles.latest]}>{data}</ZText>
      </View>
    ))}
  </Block>
);

const mark = { uri: `${ImageRoots.MINE_ICON}shipped0.png` };

/**
 * line has flex 1 inside track, so it stretches with the height of its row, and the minHeight of
 * text keeps it visible beside a short entry.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  list: { paddingTop: 20, paddingBottom: 0 },
  state: { flexDirection: 'row', columnGap: 12 },
  time: { ...TextStyles.note, width: 72, lineHeight: 18, textAlign: 'right' },
  track: { alignItems: 'center' },
  mark: { width: 22, height: 22 },
  line: { flex: 1, width: 1, backgroundColor: Colors.disabled },
  text: { ...TextStyles.detail, flex: 1, minHeight: 62, lineHeight: 21, paddingBottom: 20 },
  latest: { color: Colors.text },
});
