/*
 * Joins three sources into one page about a scanned code: the visit with the people met there, the
 * car's claimant, and a book looked up outside when the server has no title for it. The claimant's
 * card leads the strip and is filtered out of the people behind it. Most taps go through `run`,
 * which guards against double taps and hands the action a `thing` with all that is known of the
 * object. Actions can wait through it for a visit that has not loaded yet.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FriendSourceType, ScanCodeType } from '@/core/enumerations';
import { EventNames, ServiceEvents, toast, withLoading } from '@/core/events';
import { isOutcomeUnknown } from '@/core/records';
import { chatWithCarOwner, chatWithMeetUser } from '@/navigation/meetChat';
import { NavigationService } from '@/navigation/NavigationService';
import type { ExploreGoodsListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceAppMoveCar } from '@/service/ServiceAppMoveCar';
import { ScannerCarBrandRespData, ServiceCarBrand } from '@/service/ServiceCarBrand';
import { ServiceMeet, type UserMeetSimplePersonalInfo } from '@/service/ServiceMeet';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { submitOnce } from '@/widget/form/submitOnce';
import { ImageButton } from '@/widget/ImageButton';
import { LoadFailure } from '@/widget/list/ListNotice';
import { RefreshState } from '@/widget/list/RefreshState';
import { usePagedList } from '@/widget/list/usePagedList';
import { useHeader } from '@/widget/page/useHeader';
import { explorePicture } from '@/widget/picture/servedPictures';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors } from '@/widget/theme';
import { FunctionButton, GuardSwitch, HubHeader, MoreButton } from '@/widget/thing/HubHeader';
import { objectKinds } from '@/widget/thing/objectKinds';
import { type BarName, buttonsBottom as bottom, SlidingBars } from '@/widget/thing/SlidingBar';
import { useAppEvent } from '@/widget/useAppEvent';
import { useSingleTap } from '@/widget/useSingleTap';
import { AddCarInfoModal } from './hub/AddCarInfoModal';
import {
  type Action,
  canLeaveWord,
  chooseFunction,
  gotoProductDetailsPage,
  leaveWord,
  type Scanned,
  topOptions,
  withObject,
} from './hub/actions';
import { CardStrip } from './hub/CardStrip';
import { OwnerCard, PersonCard } from './hub/cards';
import { meetingAt } from './hub/Meeting';
import { useOutsideBook } from './hub/useOutsideBook';

/** The claimant has the card at the head of the strip. A name alone may be anybody's. */
const isClaimant = (card: UserMeetSimplePersonalInfo, car?: ScannerCarBrandRespData) =>
  card.nick_name === car?.nick_name && card.head_image_id === car.head_image_id;

/** The scanned car with its claimant; nothing of another thing, or when it could not be looked up. */
function useCar({ code = '', scannerType, carDetail }: ExploreGoodsListParam) {
  const isCar = scannerType === ScanCodeType.ScanCode_Type_Car_Brand;
  // The car that came with the route serves the first load alone; a ref lets it be used up without
  // a new render.
  const given = useRef(carDetail);
  const lookUp = async () => {
    if (!isCar) return undefined;
    const reply = await new ServiceCarBrand().callGetCarBrandDetailByCodeId({ car_brand: code });
    // A plate that the server refuses to know has no claimant.
    const isUnknown = !reply.success && !isOutcomeUnknown(reply);
    // A refusal becomes an empty record that carries the plate, so the page treats the car as
    // unclaimed. When the outcome is unknown the reply goes through as it is, and the claimant is
    // not wrongly denied.
    return isUnknown ? { ...new ScannerCarBrandRespData(), car_brand: code } : reply;
  };
  const car = useLoaded(
    async () => {
      const known = given.current;
      // Emptied before use, so a reload after a correction or claim asks the server and does not
      // repeat the old record.
      given.current = undefined;
      return known ?? lookUp();
    },
    // Whoever has corrected or claimed the car shall find it so.
    { events: [EventNames.meetDataRefresh, EventNames.claimListRefresh] },
  );
  // The route's car fills in until the load has brought data.
  return { isCar, ...car, data: car.data ?? carDetail };
}

function useMeeting({ code = '', scannerType = 0, carDetail }: ExploreGoodsListParam) {
  // The initialiser runs once per mount, so visit and list survive later renders. Its filter
  // therefore knows just the car that came with the route.
  const [{ visit, cards }] = useState(() =>
    meetingAt(code, scannerType, (card) => !isClaimant(card, carDetail)),
  );
  // Draws the page again when the visit's held state changes.
  const held = useSyncExternalStore(visit.subscribe, () => visit.held);
  const { rows, list, reload } = usePagedList({
    ...cards,
    events: [EventNames.meetDataRefresh],
  });
  // An address that arrives late gives a visit without data another try, but not while one is
  // already loading.
  useAppEvent(ServiceEvents.getDetailAddressSuccess, () => {
    if (!held.data && !held.isLoading) void reload();
  });
  // Whoever was alone here when they came has nobody to talk to on this visit.
  const [isSelf, setIsSelf] = useState(false);
  // Set while rendering, which is fine because the guard stops it after one time. A first page
  // without ids sets it, a page not loaded yet does not, and people who turn up later do not undo
  // it.
  if (!isSelf && rows[0]?.ids.length === 0) setIsSelf(true);
  const people = rows.map(({ card }) => card);
  return { visit, held, people, list, reload, isSelf };
}

/** Where a scan ends: the thing, the people who scanned it too, and what can be done with it. */
export default function ExploreGoodsList({ route }: ScreenProps<ExploreGoodsListParam>) {
  const { code = '', scannerType = ScanCodeType.ScanCode_Type_Unknown } = route.params;
  const navigation = useNavigation();
  const tap = useSingleTap();
  const meeting = useMeeting(route.params);
  const { data: visit, reason } = meeting.held;
  // Needs a loaded visit with an empty title; while the visit is missing, the comparison with
  // undefined is false and no outside search begins.
  const isUnknownBook = scannerType === ScanCodeType.ScanCode_Type_Books && visit?.title === '';
  const { book: webBook, hiddenPage } = useOutsideBook(code, isUnknownBook);
  // The outside book's name goes before the server's title, and the header falls back to the code
  // when both are lacking.
  const title = webBook?.goods_name ?? visit?.title ?? '';
  const { isCar, data: carDetail, ...car } = useCar(route.params);
  const carInfoDialog = useRef<ModalHandle>(null);
  const [bar, setBar] = useState<BarName>();
  useHeader({ headerShown: false, headerTintColor: Colors.text });

  // Built anew at each render, so an action sees the values from the moment of its tap; later
  // changes reach it through the functions.
  const thing: Scanned = {
    code,
    scannerType,
    carDetail,
    webBook,
    visit: async () => {
      if (!visit) await withLoading(meeting.reload);
      // Read again after the wait, since `visit` above still belongs to the render in which the
      // tap happened.
      const { data, reason } = meeting.visit.held;
      if (!data) toast(reason);
      return data;
    },
    isInFront: () => navigation.isFocused(),
    // Its form sends all that it shows, over what others have told.
    showCarInfoDialog: async () => {
      // The fresh record must be in before the form opens, or sending it could overwrite newer
      // details. A failed reload, or a page left meanwhile, opens nothing.
      if ((await withLoading(car.reload)) && navigation.isFocused()) carInfoDialog.current?.show();
    },
  };
  // Takes any action, also one that ignores `thing`, such as the change of footprint below.
  const run = (action: Action) => void tap(() => action(thing));

  const openProfile = (id: string, sourceType: number) =>
    NavigationService.gotoMeetPersonDetails({ id, sourceType, scanName: code });

  const _sendMoveCarMessage = async (car_brand_id: string) => {
    // The success toast depends on a reply from `submitOnce`; without one this function stays
    // silent.
    const send = () => new ServiceAppMoveCar().callMoveCarByApp({ car_brand_id });
    if (await submitOnce(send)) toast('发送成功');
  };

  /** Hides the user from the others at this code, or shows them again. */
  const changeMyStatus = (is_closed: boolean) =>
    submitOnce(() => new ServiceMeet().callChangeViewStatus({ code_id: code, is_closed }), {
      // The held visit changes after the server has agreed, and the icon and label follow from it.
      // The rest of the visit is kept.
      onSuccess: () => meeting.visit.setData((now) => ({ ...now, is_closed })),
      toast: is_closed
        ? '您已关闭您的足迹，其他人不可以看见你了'
        : '您已开启您的足迹，其他人可以看见你了',
    });

  // Three outcomes: a car with a claimant's name gets the card, a failed lookup without any record
  // gets a retry in its place, and the rest get nothing at the head.
  const ownerCard = carDetail?.nick_name ? (
    <OwnerCard
      key="owner"
      car={carDetail}
      onOpen={() => run(withObject((id) => openProfile(id, FriendSourceType.CarBrand)))}
      onChat={() => run(() => chatWithCarOwner(carDetail.id, title))}
      onLeaveWord={canLeaveWord() ? () => run(leaveWord) : undefined}
      onMoveCar={() => _sendMoveCarMessage(carDetail.id)}
    />
  ) : isCar && !carDetail && car.isFailed ? (
    <LoadFailure key="owner" text="没能查到这辆车的车主" onRetry={car.reload} />
  ) : undefined;
  // Filtered once more, because the claimant may have become known after the list's own filter was
  // fixed.
  const others = meeting.people.filter((card) => !isClaimant(card, carDetail));
  const personCards = others.map((person) => (
    <PersonCard
      key={person.meet_id}
      person={person}
      onOpen={() => openProfile(person.meet_id, FriendSourceType.Meet)}
      onChat={meeting.isSelf ? undefined : () => run(() => chatWithMeetUser(person.meet_id, title))}
    />
  ));
  const { refreshState } = meeting.list;
  // The strip is keyed by its head: when an owner card appears or goes, it is mounted afresh and
  // does not keep its old position.
  const strip = ownerCard ? [ownerCard, ...personCards] : personCards;

  // Cards win over notices: a failure or a spinner shows in the middle only while the strip is
  // empty, so a failed further page does not hide people already found.
  return (
    <View style={styles.page}>
      <HubHeader
        icon={objectKinds[scannerType]?.icon}
        name={title || code}
        onOpen={() => run(gotoProductDetailsPage)}
      >
        {isCar ? <GuardSwitch plate={code} /> : <MoreButton onPress={() => setBar('top')} />}
      </HubHeader>

      <View style={styles.middle}>
        {strip.length > 0 ? (
          <CardStrip
            key={ownerCard?.key}
            cards={strip}
            onEndReached={meeting.list.onFooterRefresh}
          />
        ) : refreshState === RefreshState.Failure ? (
          <LoadFailure text={reason || '没能找到在这里相遇的人'} onRetry={meeting.reload} />
        ) : refreshState === RefreshState.HeaderRefreshing ? (
          <ActivityIndicator />
        ) : null}
      </View>

      <View style={styles.corner}>
        {/* Before the server has told how it stands, a tap meant to hide could show the user. */}
        {visit ? (
          <ImageButton
            source={explorePicture(visit.is_closed ? 'footIconGrey.png' : 'footIcon.png')}
            label={visit.is_closed ? '开启足迹' : '关闭足迹'}
            style={styles.round}
            onPress={() => run(() => changeMyStatus(!visit.is_closed))}
          />
        ) : null}
        <FunctionButton onPress={() => setBar('function')} />
      </View>

      <SlidingBars
        bar={bar}
        close={() => setBar(undefined)}
        topOptions={topOptions}
        functions={chooseFunction(scannerType)}
        onChoose={({ act }) => run(act)}
      />
      {isCar ? <AddCarInfoModal ref={carInfoDialog} carNumber={code} known={carDetail} /> : null}
      {hiddenPage}
    </View>
  );
}

/**
 * The middle ends 52 above the corner's lower edge, the height of the round button, so the cards
 * stay clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.ground },
  middle: { flex: 1, justifyContent: 'center', marginBottom: bottom + 52 },
  corner: { position: 'absolute', right: 15, bottom, flexDirection: 'row', columnGap: 14 },
  round: { width: 52, height: 52 },
});
