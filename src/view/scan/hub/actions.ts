/*
 * Decides what can be done with a scanned thing, and does it. The page hands each action a
 * Scanned; chooseFunction picks the function bar by kind, topOptions is the same for all kinds,
 * and gotoProductDetailsPage opens the details. Actions that need the thing's ids await visit()
 * first and then ask isInFront(), so that a late answer opens no screen over the one the user has
 * gone to.
 */
import { DevelopmentReturn } from '@/core/config';
import { QuestionType, ScanCodeType } from '@/core/enumerations';
import { toast, withLoading } from '@/core/events';
import { openObjectChatRoom } from '@/navigation/joinChatRoom';
import { NavigationService } from '@/navigation/NavigationService';
import { BookDataSource } from '@/service/OutsideBookSource';
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import type { ScannerCarBrandRespData } from '@/service/ServiceCarBrand';
import type { ResponseCommonBooksDetailData } from '@/service/ServiceCommonBooks';
import type { ResponseScannerData } from '@/service/ServiceMeet';
import { AddToMyCollection } from '@/widget/thing/collect';
import { objectKinds } from '@/widget/thing/objectKinds';
import { fromBookDatabase } from './useOutsideBook';

/** The scanned thing, as far as its page knows it. */
export interface Scanned {
  code: string;
  /**
   * A ScanCodeType value; it also serves as the key into objectKinds.
   */
  scannerType: number;
  /**
   * Missing when the car could not be looked up. Present without a nick_name, it means that nobody
   * has claimed the car.
   */
  carDetail?: ScannerCarBrandRespData;
  /** A book that was found outside during this visit. */
  webBook?: ResponseCommonBooksDetailData;
  /** The thing's ids. Registers the scan if that is still to do, and answers nothing if it fails. */
  visit(): Promise<ResponseScannerData | undefined>;
  /** False once the user has gone elsewhere. */
  isInFront(): boolean;
  showCarInfoDialog(): void;
}

export type Action = (thing: Scanned) => unknown;

const {
  ScanCode_Type_Goods: goods,
  ScanCode_Type_Books: books,
  ScanCode_Type_Medicine: medicine,
  ScanCode_Type_Car_Brand: car,
  ScanCode_Type_Shared_Bicycles: bicycle,
  ScanCode_Type_Train: train,
  ScanCode_Type_Shared__AD: advertisement,
} = ScanCodeType;

/** An action on what hangs on the thing's id. */
export const withObject =
  (act: (objectId: string, thing: Scanned) => unknown): Action =>
  async (thing) => {
    // The ids exist only after the scan is registered. If that fails, the action ends here without
    // a word of its own.
    const visit = await thing.visit();
    if (visit && thing.isInFront()) await act(visit.common_object_id, thing);
  };

/** The record of goods, a book or a medicine; nothing after a failure. */
async function lookUp(thing: Scanned) {
  // Records are found by detail_object_id, whereas withObject passes on common_object_id: the two
  // must not be swapped. A kind without a library gives undefined, and so does a user who has left
  // by the time the record arrives.
  const visit = await thing.visit();
  const library = objectKinds[thing.scannerType]?.library;
  const entry = visit && (await library?.byId(visit.detail_object_id));
  return thing.isInFront() ? entry?.details : undefined;
}

export const canLeaveWord = () => !!DevelopmentReturn(true, '车主留言功能暂未完成');

/**
 * Does not ask for a claimant itself; the 留言 option wraps it in withClaimant for that.
 */
export const leaveWord = withObject((carId) =>
  NavigationService.gotoMessageForCarOwnerPage({ carId }),
);

/**
 * Runs the action only for a claimed car. Otherwise the toast tells a car without a claimant from
 * one whose lookup brought no record.
 */
const withClaimant =
  (act: (carInfo: ScannerCarBrandRespData, thing: Scanned) => unknown): Action =>
  (thing) => {
    if (thing.carDetail?.nick_name) return act(thing.carDetail, thing);
    toast(thing.carDetail ? '还没有车主认领，快去认领' : '没能查到这辆车的车主');
  };

/**
 * The scanner type doubles as the object type: 评论 on goods of kind 1 opens with objectType 1 and
 * questionType 1, 问问 on a car with objectType 2 and questionType 0.
 */
const openThread = (questionType: number) =>
  withObject((objectId, { scannerType: objectType }) =>
    NavigationService.gotoCommentDetails({ objectId, objectType, questionType }),
  );

/**
 * isInFront is passed on detached from its object, so an implementation of Scanned must not rely
 * on "this" in it.
 */
const getChatRoomInfo = withObject((objectId, { scannerType, isInFront }) =>
  openObjectChatRoom(objectId, scannerType, isInFront),
);

interface Option {
  label: string;
  /** The `ScanCodeType`s that have it. */
  kinds: number[];
  /**
   * Asked each time the bar is chosen; an option without it is offered to all its kinds.
   */
  isOffered?: () => boolean;
  act: Action;
}

/** What the function bar can hold, in its order. */
const ExploreFunctionOption: Record<string, Option> = {
  comment: { label: '评论', kinds: [goods, books], act: openThread(QuestionType.comment) },
  question: {
    label: '问问',
    kinds: [goods, books, medicine, car, bicycle, train],
    act: openThread(QuestionType.question),
  },
  activity: {
    label: '活动',
    kinds: [],
    act: withObject((objectId, { scannerType: objectType }) =>
      NavigationService.gotoActivityPage({ objectId, objectType }),
    ),
  },
  invoice: {
    label: '记账',
    kinds: [goods, books, medicine],
    act: () => NavigationService.gotoAddInVoice({ data: null }),
  },
  groupChat: { label: '群聊', kinds: [], act: getChatRoomInfo },
  medIntroduce: {
    label: '说明书',
    kinds: [medicine],
    // Opens nothing if the lookup fails, the user has left or the record has no medicine part.
    act: async (thing) => {
      const medicineDetails = (await lookUp(thing))?.MedicineDetail;
      if (medicineDetails) NavigationService.gotoMedicineIntroduction({ medicineDetails });
    },
  },
  message: {
    label: '留言',
    kinds: [car],
    isOffered: canLeaveWord,
    act: withClaimant((_car, thing) => leaveWord(thing)),
  },
  impression: {
    label: '印象',
    kinds: [car],
    act: withClaimant((carInfo) => NavigationService.gotoImpression({ carInfo })),
  },
  chatRoom: { label: '聊天室', kinds: [train], act: getChatRoomInfo },
  fineTicket: {
    label: '开罚单',
    kinds: [bicycle],
    act: ({ code }) => NavigationService.gotoFineTicketPage(code),
  },
  advertisement: {
    label: '小广告纠察',
    kinds: [bicycle],
    act: ({ code }) => NavigationService.gotoReportAdPage(code),
  },
  claim: {
    label: '认领',
    kinds: [car],
    // Needs no claimant, unlike 留言 and 印象, and passes carDetail on even when it is undefined.
    act: ({ carDetail }) => NavigationService.gotoClaimInfoCarCode({ carInfo: carDetail }),
  },
  modifyCarInfo: { label: '纠错', kinds: [car], act: (thing) => thing.showCarInfoDialog() },
  gotoPayForOnther: {
    label: '优惠',
    kinds: [goods, books],
    act: () => NavigationService.gotoAddMarketPaymentDetail(),
  },
};

/**
 * Keeps the order of the table. Kind 25 is listed under 问问 and 聊天室 and gets these two; a kind that
 * no option lists gets an empty bar.
 */
export const chooseFunction = (scannerType: number) =>
  Object.values(ExploreFunctionOption).filter(
    ({ kinds, isOffered = () => true }) => kinds.includes(scannerType) && isOffered(),
  );

/** Opens the form in which users complete what is known of the thing. It loads that by itself. */
const _editInfo: Action = ({ code: id, scannerType: type }) =>
  type !== advertisement && NavigationService.gotoAddCommonGoodsInfo({ id, type });

/**
 * Not filtered by kind: for an advertisement 修正补充 is there too, but its action does nothing.
 */
export const topOptions: Pick<Option, 'label' | 'act'>[] = [
  {
    label: '收藏',
    act: withObject((objectId) =>
      AddToMyCollection(MyRecommendSourceType.MyRecommendSourceType_Explore, objectId, '收藏成功'),
    ),
  },
  { label: '修正补充', act: _editInfo },
];

/** A book that came from elsewhere is brought up to date from the public database. */
async function refreshed(book: ResponseCommonBooksDetailData, code: string) {
  // Such a book needs no request. For others a failed refresh falls back to the stored book, so
  // the details still open.
  if (book.data_source_type === BookDataSource.DouBan) return book;
  return (await withLoading(() => fromBookDatabase(code))) ?? book;
}

/** Opens what is known of the thing, or the form for it when nothing is. */
export const gotoProductDetailsPage: Action = async (thing) => {
  // A car and a book found outside are already in hand, so they open at once without visit(). They
  // must be dealt with before the lookup, which would register the scan and wait for a record.
  const { code, scannerType, carDetail, webBook } = thing;
  if (scannerType === car) {
    return NavigationService.gotoCarDetails({ carDetails: carDetail, carBrandNumber: code });
  }
  if (webBook) return NavigationService.gotoBooksDetails({ booksDetails: webBook });
  const details = objectKinds[scannerType]?.library && (await lookUp(thing));
  // No record means a failed lookup, a user who has left or a kind without a library. None of
  // these says that the thing is unknown, so the form stays closed.
  if (!details) return;
  const { goodsDetail: goodsDetails, MedicineDetail: medicineDetails, dataSourceType } = details;
  const booksDetails = details.BooksDetail && (await refreshed(details.BooksDetail, code));
  // Asked again, because refreshing a book takes time after the check in lookUp.
  if (!thing.isInFront()) return;
  // A record may come without a name, so goods_name decides and not the mere presence of a part.
  // If no part has one, the form opens with the code as its id.
  if (goodsDetails?.goods_name)
    NavigationService.gotoGoodsDetails({ goodsDetails, dataSourceType });
  else if (medicineDetails?.goods_name) NavigationService.gotoMedicineDetails({ medicineDetails });
  else if (booksDetails?.goods_name) NavigationService.gotoBooksDetails({ booksDetails });
  else NavigationService.gotoAddCommonGoodsInfo({ id: code, type: scannerType });
};
