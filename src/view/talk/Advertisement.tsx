/*
 * Draws the page that belongs to a scanned code: crystal balls floating over a sky of bubbles,
 * with menus for adding information or talking about the object. `useLoaded` brings the record
 * with the balls already opened, while `useDraws` tracks the balls tapped here and the outcome of
 * a draw. Both sources together decide whether a ball is still shown. Menu entries pass through
 * one single-tap guard, and those that need the object's id wait until it is known.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { DataSourceType, QuestionType } from '@/core/enumerations';
import { EventNames, withLoading } from '@/core/events';
import { openObjectChatRoom } from '@/navigation/joinChatRoom';
import { NavigationService } from '@/navigation/NavigationService';
import type { AdvertisementParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceLottery } from '@/service/ServiceLottery';
import { Button } from '@/widget/Button';
import { ImageButton } from '@/widget/ImageButton';
import { ListNotice } from '@/widget/list/ListNotice';
import { useHeader } from '@/widget/page/useHeader';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors, ScreenDimensions } from '@/widget/theme';
import { FunctionButton, HubHeader, MoreButton } from '@/widget/thing/HubHeader';
import { type BarName, buttonsBottom as bottom, SlidingBars } from '@/widget/thing/SlidingBar';
import { useSingleTap } from '@/widget/useSingleTap';
import { OutcomeDialog } from './balls/OutcomeDialog';
import { useDraws } from './balls/useDraws';

/**
 * What `act` returns is left open, so that plain navigation and async work both fit.
 */
interface Option {
  label: string;
  act: () => unknown;
}

/** Where each ball floats: `top` in shares of the window's height, the rest of its width. */
const balls = [
  { top: 0.08, right: 0.16, side: 0.22, burst: ExploreImages.explodeGif1 },
  { top: 0.16, left: 0.13, side: 0.28, burst: ExploreImages.explodeGif2 },
  { top: 0.28, right: 0.25, side: 0.3, burst: ExploreImages.explodeGif3 },
  { top: 0.36, left: -0.15, side: 0.3, burst: ExploreImages.explodeGif4 },
  { top: 0.49, right: 0.06, side: 0.33, burst: ExploreImages.explodeGif5 },
  { top: 0.57, left: 0.12, side: 0.38, burst: ExploreImages.explodeGif6 },
];

/** Bubbles behind them, as shares of the width and the sky's height. They too drift in from the sides. */
const bubbles = [
  { left: 0.78, top: 0.36, side: 0.34 },
  { left: -0.12, top: 0.02, side: 0.3 },
  { left: 0.42, top: 0.04, side: 0.12 },
  { left: 0.3, top: 0.52, side: 0.1 },
  { left: -0.18, top: 0.84, side: 0.42 },
  { left: 0.62, top: 0.82, side: 0.16 },
];

/** What a code opens that has no page of its own: six crystal balls, and the ways to talk of it. */
export default function Advertisement({ route }: ScreenProps<Partial<AdvertisementParam>>) {
  const { code = '', type = 0 } = route.params;
  const navigation = useNavigation();
  // Unlike `navigation.isFocused()`, which is asked at the moment of a call, this hook renders the
  // page again when focus changes, which the outcome dialog below depends on.
  const isInFront = useIsFocused();
  useHeader({ headerShown: false, headerTintColor: Colors.text });

  // The code and type identify the record. A `meetDataRefresh` event is registered as a reason to
  // load it again.
  const { data, isLoading, isFailed, reload } = useLoaded(
    () => new ServiceLottery().callGetUserLotteryData({ code, scan_type: type }),
    { events: [EventNames.meetDataRefresh] },
  );
  const { bursting, burst, outcome, _getRandomActivity, dismissDialog } = useDraws(code);
  // Names the bar that is open; undefined means that none is, so two bars cannot be open together.
  const [bar, setBar] = useState<BarName>();
  const tap = useSingleTap();

  /** What was written without the thing's id would never be found at this code again. */
  const withObject = (act: (objectId: string) => unknown) => async () => {
    // Uses the id at hand and otherwise loads the record again behind a loading sign. `||` rather
    // than `??` makes an empty id count as missing too.
    const objectId = data?.common_object_id || (await withLoading(reload))?.common_object_id;
    // The reload may take a while, and the user may have left by then; without the focus check the
    // action would open a page over whatever they went to. If there is still no id, nothing
    // happens.
    if (objectId && navigation.isFocused()) await act(objectId);
  };
  const dataSourceType = DataSourceType.DataSourceType_From_UserUpdate;
  const topOptions: Option[] = [
    {
      label: '自定义',
      // Needs no object id, since it works from the code itself, and so is not wrapped in
      // `withObject`.
      act: () => NavigationService.gotoAddCommonGoodsInfo({ id: code, type, dataSourceType }),
    },
  ];
  const functions = [
    {
      label: '问问',
      act: withObject((objectId) =>
        NavigationService.gotoCommentDetails({
          objectId,
          objectType: type,
          questionType: QuestionType.question,
        }),
      ),
    },
    {
      label: '活动',
      act: withObject((objectId) =>
        NavigationService.gotoActivityPage({ objectId, objectType: type }),
      ),
    },
    {
      label: '聊天室',
      act: withObject((id) => openObjectChatRoom(id, type, () => navigation.isFocused())),
    },
  ];

  const { width, height } = ScreenDimensions();
  const renderBall = (
    { top, left, right, side, burst: gif }: (typeof balls)[number],
    at: number,
  ) => {
    // A ball is gone if it was tapped here or the record lists it. Before the record arrives the
    // second test gives undefined, which counts as not gone.
    const isGone = burst.includes(at) || data?.already_open.includes(at);
    // The ball that is bursting stays although it counts as gone, or its animation would never be
    // seen.
    if (isGone && at !== bursting) return null;
    // The side is a share of the width in both directions, which keeps the ball square. In a
    // window 400 wide and 800 high the first ball is 88 by 88, 64 from the top and 64 from the
    // right.
    const size = { width: side * width, height: side * width };
    // A ball names either left or right; `&&` passes the missing one on as undefined, so it places
    // nothing. The fourth ball's left of -0.15 becomes -60 at width 400, which puts part of it
    // beyond the edge, where the page clips it.
    const place = { top: top * height, left: left && left * width, right: right && right * width };
    return (
      <View key={at} style={[styles.ball, place]}>
        {at === bursting ? (
          <Image source={gif} accessibilityLabel="水晶球破裂" style={size} />
        ) : (
          <ImageButton
            source={ExploreImages.advertisement[at] ?? gif}
            label={`水晶球${at + 1}`}
            style={size}
            onPress={() => _getRandomActivity(at)}
          />
        )}
      </View>
    );
  };

  // Half the side as radius makes a circle: 0.34 of a width of 400 gives a side of 136 and a
  // radius of 68. The top serves as key, so no two bubbles may share one.
  const renderBubble = ({ left, top, side }: (typeof bubbles)[number]) => {
    const size = side * width;
    const place = { left: left * width, top: top * height, width: size, height: size };
    return <View key={top} style={[styles.bubble, place, { borderRadius: size / 2 }]} />;
  };

  // The spinner is for the first load alone. Once there is data, a later reload leaves the balls
  // on screen.
  const isOpening = !data && isLoading;
  // Tests the same two sources as `renderBall`, so the notice needs all six indexes to be found in
  // one or the other.
  const isAllOpen = balls.every((_, at) => burst.includes(at) || data?.already_open.includes(at));
  return (
    <View style={styles.page}>
      <HubHeader name={data?.title || '魔幻水晶'}>
        <MoreButton onPress={() => setBar('top')} />
      </HubHeader>
      <View style={styles.sky}>
        {bubbles.map(renderBubble)}
        {isOpening ? <ActivityIndicator /> : balls.map(renderBall)}
        {isAllOpen ? <ListNotice>水晶球都已打开</ListNotice> : null}
      </View>
      {isFailed && !data ? (
        <View style={styles.retry}>
          <Button kind="outline" size="medium" name="点击重新加载" onPress={reload} />
        </View>
      ) : null}
      <View style={styles.corner}>
        <FunctionButton onPress={() => setBar('function')} />
      </View>
      <SlidingBars
        bar={bar}
        close={() => setBar(undefined)}
        topOptions={topOptions}
        functions={functions}
        onChoose={({ act }) => tap(act)}
      />
      {outcome && isInFront ? (
        <OutcomeDialog outcome={outcome} dismissDialog={dismissDialog} />
      ) : null}
    </View>
  );
}

/**
 * Balls and bubbles are placed absolutely and some reach past the sides; `overflow: 'hidden'` cuts
 * them off at the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.brandTint },
  sky: { flex: 1, justifyContent: 'center' },
  ball: { position: 'absolute' },
  bubble: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.55)' },
  retry: { position: 'absolute', alignSelf: 'center', bottom: bottom + 8 },
  corner: { position: 'absolute', right: 15, bottom },
});
